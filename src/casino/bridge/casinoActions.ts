import { CasinoBridgeActionType } from './bridgeNames';
import type { GeolocationData, LoginComplete, WalletUpdate } from './bridgeTypes';

/** What both lobby and game are told. */
export const CasinoActions = {
  showGeocomplyModal: () => ({ type: CasinoBridgeActionType.CASINO_SHOW_GEOCOMPLY_MODAL }),
  hideGeocomplyModal: () => ({ type: CasinoBridgeActionType.CASINO_HIDE_GEOCOMPLY_MODAL }),
  loginFlowComplete: (payload: LoginComplete) => ({ type: CasinoBridgeActionType.CASINO_LOGIN_FLOW_COMPLETE, payload }),
  geolocationTokenUpdated: (payload: { geolocationData: GeolocationData }) => ({
    type: CasinoBridgeActionType.CASINO_GEOLOCATION_TOKEN_UPDATED,
    payload,
  }),
  geolocationInvalidated: (payload: { invalidation: unknown }) => ({
    type: CasinoBridgeActionType.CASINO_ON_INVALIDATE_GEOLOCATION,
    payload,
  }),
  updateCasinoWallet: (payload: WalletUpdate) => ({ type: CasinoBridgeActionType.CASINO_WALLET_UPDATE, payload }),
};
