import type { RouteParams } from '#/navigation/router/routerTypes';
import { CASINO_LOBBY_NATIVE_VIEW, CasinoBridgeActionType } from './bridgeNames';
import type { CasinoViewEvent, LobbyLaunch, SessionRecord, SessionTimes } from './bridgeTypes';
import { createBridgeHandler } from './createBridgeHandler';
import { createNativeBridgeContainer } from './createNativeBridgeContainer';

export const casinoLobbyBridgeHandler = createBridgeHandler(CASINO_LOBBY_NATIVE_VIEW);
export const CasinoLobbyNativeBridgeContainer = createNativeBridgeContainer<CasinoViewEvent>(CASINO_LOBBY_NATIVE_VIEW);

export const launchCasinoInRegion = (payload: LobbyLaunch) => ({
  type: CasinoBridgeActionType.CASINO_LAUNCH_CASINO_IN_REGION,
  payload,
});
export const updateCasinoLobby = (payload: { routeParams: RouteParams }) => ({
  type: CasinoBridgeActionType.CASINO_UPDATE_CASINO_LOBBY,
  payload,
});
export const authUpdated = (payload: SessionRecord) => ({
  type: CasinoBridgeActionType.CASINO_AUTH_DETAILS_UPDATED,
  payload,
});
export const serverTimeUpdated = (payload: SessionTimes) => ({
  type: CasinoBridgeActionType.CASINO_SERVER_TIME_UPDATED,
  payload,
});
export const loginCancelled = () => ({ type: CasinoBridgeActionType.CASINO_LOGIN_CANCELLED });
export const lobbyLostFocus = () => ({ type: CasinoBridgeActionType.CASINO_LOBBY_LOST_FOCUS });
export const lobbyGainedFocus = () => ({ type: CasinoBridgeActionType.CASINO_LOBBY_GAINED_FOCUS });
export const casinoExit = () => ({ type: CasinoBridgeActionType.CASINO_CASINO_EXIT });
