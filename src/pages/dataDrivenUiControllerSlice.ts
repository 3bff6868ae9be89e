import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_DATA_DRIVEN_UI_STATE: Record<string, unknown> = {};

const dataDrivenUiSlice = createSlice({
  name: 'dataDrivenUiController',
  initialState: INITIAL_DATA_DRIVEN_UI_STATE,
  reducers: {},
});

export const dataDrivenUiControllerSliceReducer = dataDrivenUiSlice.reducer;
