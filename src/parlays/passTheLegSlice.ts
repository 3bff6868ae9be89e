import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_PASS_THE_LEG_STATE: Record<string, unknown> = {};

const passTheLegSlice = createSlice({ name: 'passTheLeg', initialState: INITIAL_PASS_THE_LEG_STATE, reducers: {} });

export const passTheLegReducer = passTheLegSlice.reducer;
