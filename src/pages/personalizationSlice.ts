/*
 * Gives the personalization state its starting value; having no cases, the reducer returns that
 * state unchanged for whatever action.
 */
import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_PERSONALIZATION_STATE: { keys: string[]; hasFetchedKeysForSession: boolean } = {
  keys: [],
  hasFetchedKeysForSession: false,
};

const personalizationSlice = createSlice({
  name: 'personalization',
  initialState: INITIAL_PERSONALIZATION_STATE,
  reducers: {},
});

export const personalizationReducer = personalizationSlice.reducer;
