import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_SAVED_BETS_REVAMP_STATE: Record<string, unknown> = {};

const savedBetsRevampSlice = createSlice({
  name: 'savedBetsRevamp',
  initialState: INITIAL_SAVED_BETS_REVAMP_STATE,
  reducers: {},
});

export const savedBetsRevampReducer = savedBetsRevampSlice.reducer;
