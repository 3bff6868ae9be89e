import { createSlice } from '@reduxjs/toolkit';
import type { PageEntry } from './pageContentSlices';

export const SPORT_CMP_CONTENT_KEY = 'sportCMPContent';

const sportCMPContentSlice = createSlice({
  name: SPORT_CMP_CONTENT_KEY,
  /** By event type id. */
  initialState: {} as Record<string, PageEntry>,
  reducers: {},
});

export const sportCMPContentReducer = sportCMPContentSlice.reducer;
