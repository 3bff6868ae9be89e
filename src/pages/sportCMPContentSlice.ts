/*
 * Creates the store slice for sport pages, which starts as an empty map, and exports its reducer.
 */
import { createSlice } from '@reduxjs/toolkit';

/** Sport pages by sport. */
export const INITIAL_SPORT_CONTENT_STATE: Record<string, unknown> = {};

const sportCMPContentSlice = createSlice({
  name: 'sportCMPContent',
  initialState: INITIAL_SPORT_CONTENT_STATE,
  reducers: {},
});

export const sportCMPContentReducer = sportCMPContentSlice.reducer;
