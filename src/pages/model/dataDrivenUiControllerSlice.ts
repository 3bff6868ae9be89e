import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';

export interface PollingRegistration {
  /** Seconds. */
  interval: number;
  /** The first time at once, not after the first interval. */
  shouldPollImmediately: boolean;
  /** Asks for the data and puts it on the screen. */
  callback: (failuresInARow?: number) => Promise<unknown>;
}

export interface RoutePolling {
  /** By component: one that registers again takes its own place. */
  registrations: Record<string, PollingRegistration>;
  isRoutePollingEnabled: boolean;
}

/** Both by the route key of a screen, then by component. */
export interface DataDrivenUiControllerState {
  uiState: Record<string, Record<string, unknown>>;
  pollingRegistry: Record<string, RoutePolling>;
}

export const INITIAL_DATA_DRIVEN_UI_STATE: DataDrivenUiControllerState = { uiState: {}, pollingRegistry: {} };

interface OfScreen {
  dataDrivenUiKey: string;
}
interface OfComponent extends OfScreen {
  key: string;
}

const pollingOf = (state: Draft<DataDrivenUiControllerState>, key: string) =>
  (state.pollingRegistry[key] ??= { registrations: {}, isRoutePollingEnabled: false });

const dataDrivenUiSlice = createSlice({
  name: 'dataDrivenUiController',
  initialState: INITIAL_DATA_DRIVEN_UI_STATE,
  reducers: {
    setDataDrivenUiSharedState(state, { payload }: PayloadAction<OfComponent & { value: unknown }>) {
      (state.uiState[payload.dataDrivenUiKey] ??= {})[payload.key] = payload.value;
    },
    clearDataDrivenSharedState(state, { payload }: PayloadAction<OfScreen>) {
      delete state.uiState[payload.dataDrivenUiKey];
    },
    registerPolling(state, { payload }: PayloadAction<OfComponent & PollingRegistration>) {
      const { dataDrivenUiKey, key, ...registration } = payload;
      pollingOf(state, dataDrivenUiKey).registrations[key] = registration;
    },
    registerRoutePolling(state, { payload }: PayloadAction<OfScreen>) {
      pollingOf(state, payload.dataDrivenUiKey).isRoutePollingEnabled = true;
    },
    /** What is registered stays, to go on when the customer comes back. */
    cancelRoutePolling(state, { payload }: PayloadAction<OfScreen>) {
      const polling = state.pollingRegistry[payload.dataDrivenUiKey];
      if (polling) polling.isRoutePollingEnabled = false;
    },
    /** The screen has gone for good. */
    forgetScreen(state, { payload }: PayloadAction<OfScreen>) {
      delete state.uiState[payload.dataDrivenUiKey];
      delete state.pollingRegistry[payload.dataDrivenUiKey];
    },
  },
});

export const dataDrivenUiControllerSliceActions = dataDrivenUiSlice.actions;
export const dataDrivenUiControllerSliceReducer = dataDrivenUiSlice.reducer;

/** What a component of the screen has left for the others. */
export const getDataDrivenUiStoredState = (dataDrivenUiKey: string, key: string) => (state: RootState) =>
  state.dataDrivenUiController.uiState[dataDrivenUiKey]?.[key];

export const getPollingRegistryRoute =
  (dataDrivenUiKey: string) =>
  (state: RootState): RoutePolling | undefined =>
    state.dataDrivenUiController.pollingRegistry[dataDrivenUiKey];
