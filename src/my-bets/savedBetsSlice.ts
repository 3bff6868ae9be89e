import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_SAVED_BETS_STATE: Record<string, unknown> = {};

const savedBetsSlice = createSlice({ name: 'savedBets', initialState: INITIAL_SAVED_BETS_STATE, reducers: {} });

export const savedBetsReducer = savedBetsSlice.reducer;
