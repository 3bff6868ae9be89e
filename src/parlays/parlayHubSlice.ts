import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_PARLAY_HUB_STATE: Record<string, unknown> = {};

const parlayHubSlice = createSlice({ name: 'parlayHub', initialState: INITIAL_PARLAY_HUB_STATE, reducers: {} });

export const parlayHubReducer = parlayHubSlice.reducer;
