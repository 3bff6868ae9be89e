import type { RouteParams } from '#/navigation/router/routerTypes';
import { CASINO_GAME_INFO_NATIVE_VIEW, CasinoBridgeActionType } from './bridgeNames';
import type { CasinoGameInfoEvent } from './bridgeTypes';
import { createBridgeHandler } from './createBridgeHandler';
import { createNativeBridgeContainer } from './createNativeBridgeContainer';

export const casinoGameInfoBridgeHandler = createBridgeHandler(CASINO_GAME_INFO_NATIVE_VIEW);
export const CasinoGameInfoNativeBridgeContainer =
  createNativeBridgeContainer<CasinoGameInfoEvent>(CASINO_GAME_INFO_NATIVE_VIEW);

export const onOpenGameInfo = (payload: RouteParams) => ({
  type: CasinoBridgeActionType.CASINO_OPEN_GAME_INFO_VIEW,
  payload,
});
