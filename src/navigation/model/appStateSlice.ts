import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Product } from '#/config/environment/product';
import { isWeb } from '#/config/platform/platformChecks';
import type { AppThunk, RootState } from '#/store/storeTypes';

/** The platform's own names, and ours for an app whose window or region has gone: it asks, sends and tells nothing more. */
export const QVAppStateStatus = {
  ACTIVE: 'active',
  BACKGROUND: 'background',
  INACTIVE: 'inactive',
  ENDED: 'ended',
} as const;
export type QVAppStateStatus = (typeof QVAppStateStatus)[keyof typeof QVAppStateStatus];

export const ConnectionStatus = {
  ONLINE: 'ONLINE',
  OFFLINE: 'OFFLINE',
  /** The phone has a network that lets nothing through: a tunnel, a full stadium. What is sent may still arrive. */
  SILENT: 'SILENT',
} as const;
export type ConnectionStatus = (typeof ConnectionStatus)[keyof typeof ConnectionStatus];

export const Rotation = { PORTRAIT: 'PORTRAIT', FREE: 'FREE', LANDSCAPE_ONLY: 'LANDSCAPE_ONLY' } as const;
export type Rotation = (typeof Rotation)[keyof typeof Rotation];

/** By the name that the platform reports. */
export const Orientation = {
  PORTRAIT: 'PORTRAIT',
  'PORTRAIT-UPSIDEDOWN': 'PORTRAIT',
  'LANDSCAPE-LEFT': 'LANDSCAPE',
  'LANDSCAPE-RIGHT': 'LANDSCAPE',
} as const;
export type Orientation = (typeof Orientation)[keyof typeof Orientation];

/** Parts of the screen frame that a feature has taken away. */
export interface UIConfig {
  hideTabBar: boolean;
  /** The join banner, too. */
  hideAlertBanner?: boolean;
  /** The betslip's panel makes room for it. */
  eventPageFullscreenVideoVisible?: boolean;
}

interface AppState {
  /** Until the first page shows what it is about: what can wait would only hold it up. */
  isStarting: boolean;
  status: QVAppStateStatus;
  networkStatus: ConnectionStatus;
  currentProduct: Product;
  screenRotation?: Rotation;
  /** Wins over `screenRotation` whenever it is set. */
  screenRotationOverride?: Rotation | null;
  currentOrientation: Orientation;
  uiConfig: UIConfig;
}

const initialState: AppState = {
  isStarting: true,
  status: QVAppStateStatus.ACTIVE,
  networkStatus: ConnectionStatus.ONLINE,
  currentProduct: Product.SB,
  screenRotation: Rotation.PORTRAIT,
  currentOrientation: 'PORTRAIT',
  uiConfig: { hideTabBar: false },
};

const appStateSlice = createSlice({
  name: 'appState',
  initialState,
  reducers: {
    startEnded: (state) => {
      state.isStarting = false;
    },
    updateAppState: (state, { payload }: PayloadAction<QVAppStateStatus>) => {
      state.status = payload;
    },
    updateNetworkStatus: (state, { payload }: PayloadAction<ConnectionStatus>) => {
      state.networkStatus = payload;
    },
    setCurrentProduct: (state, { payload }: PayloadAction<Product>) => {
      state.currentProduct = payload;
    },
    setScreenRotation: (state, { payload }: PayloadAction<Rotation>) => {
      state.screenRotation = payload;
    },
    setScreenRotationOverride: (state, { payload }: PayloadAction<Rotation | null>) => {
      state.screenRotationOverride = payload;
    },
    setCurrentOrientation: (state, { payload }: PayloadAction<Orientation>) => {
      state.currentOrientation = payload;
    },
    setUIConfig: (state, { payload }: PayloadAction<UIConfig>) => {
      state.uiConfig = payload;
    },
  },
});

export const appStateActions = appStateSlice.actions;
/** Whoever shows the first page says so; the first word counts. */
export const endStart = (): AppThunk => (dispatch, getState) => {
  if (getState().appState.isStarting) dispatch(appStateActions.startEnded());
};
/** On the web the store only knows that a service doesn't answer; that must not keep anything from another one. */
export const hasNetwork = ({ appState }: RootState) =>
  isWeb ? globalThis.navigator?.onLine !== false : appState.networkStatus !== ConnectionStatus.OFFLINE;
/** What is on screen may be old, and the customer reads so. */
export const seemsOffline = ({ appState: { networkStatus } }: RootState) =>
  networkStatus === ConnectionStatus.OFFLINE || networkStatus === ConnectionStatus.SILENT;
export const hasEnded = ({ appState }: RootState) => appState.status === QVAppStateStatus.ENDED;
export const isStarting = ({ appState }: RootState) => appState.isStarting;
export const appStateReducer = appStateSlice.reducer;
