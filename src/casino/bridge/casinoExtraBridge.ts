import { CASINO_EXTRA_NATIVE_VIEW, CasinoBridgeActionType } from './bridgeNames';
import type { CasinoExtraEvent, ExtraLaunch } from './bridgeTypes';
import { createBridgeHandler } from './createBridgeHandler';
import { createNativeBridgeContainer } from './createNativeBridgeContainer';

export const casinoExtraBridgeHandler = createBridgeHandler(CASINO_EXTRA_NATIVE_VIEW);
export const CasinoExtraNativeBridgeContainer = createNativeBridgeContainer<CasinoExtraEvent>(CASINO_EXTRA_NATIVE_VIEW);

export const onLaunchCasinoExtra = (payload: ExtraLaunch) => ({
  type: CasinoBridgeActionType.CASINO_EXTRA_ON_LAUNCH,
  payload,
});
export const onExit = () => ({ type: CasinoBridgeActionType.CASINO_EXTRA_ON_EXIT });
