import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_SEARCH_STATE: Record<string, unknown> = {};

const searchSlice = createSlice({ name: 'search', initialState: INITIAL_SEARCH_STATE, reducers: {} });

export const searchReducer = searchSlice.reducer;
