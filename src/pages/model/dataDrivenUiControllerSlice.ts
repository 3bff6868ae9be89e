import { createSlice } from '@reduxjs/toolkit';

export interface PollingRegistration {
  /** Seconds. */
  interval: number;
  shouldPollImmediately: boolean;
  callback: () => Promise<unknown>;
}

/** Both by the route key of a screen, then by component. */
export interface DataDrivenUiControllerState {
  uiState: Record<string, Record<string, unknown>>;
  pollingRegistry: Record<
    string,
    { registrations: Record<string, PollingRegistration>; isRoutePollingEnabled: boolean }
  >;
}

export const INITIAL_DATA_DRIVEN_UI_STATE: DataDrivenUiControllerState = { uiState: {}, pollingRegistry: {} };

const dataDrivenUiSlice = createSlice({
  name: 'dataDrivenUiController',
  initialState: INITIAL_DATA_DRIVEN_UI_STATE,
  reducers: {},
});

export const dataDrivenUiControllerSliceReducer = dataDrivenUiSlice.reducer;
