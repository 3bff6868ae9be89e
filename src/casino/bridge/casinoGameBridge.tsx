import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { CASINO_GAME_NATIVE_VIEW, CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW, CasinoBridgeActionType } from './bridgeNames';
import type { BridgeAction, CasinoViewEvent, GameLaunch, SessionRecord } from './bridgeTypes';
import { createBridgeHandler } from './createBridgeHandler';
import { type BridgeContainerProps, createNativeBridgeContainer } from './createNativeBridgeContainer';

const defaultNativeViewHandler = createBridgeHandler(CASINO_GAME_NATIVE_VIEW);
const launcherUMNativeViewHandler = createBridgeHandler(CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW);
const DefaultGame = createNativeBridgeContainer<CasinoViewEvent>(CASINO_GAME_NATIVE_VIEW);
const LauncherGame = createNativeBridgeContainer<CasinoViewEvent>(CASINO_GAME_UM_LAUNCHER_NATIVE_VIEW);

/** Tells whichever of the two game views is in use. */
export function casinoGameBridgeHandler(action: BridgeAction) {
  const isLauncherUsed = QVFeatureFlags.get(Flag.USE_CASINO_GAME_UM_LAUNCHER_ANDROID);
  (isLauncherUsed ? launcherUMNativeViewHandler : defaultNativeViewHandler)(action);
}

export function CasinoGameNativeBridgeContainer(props: BridgeContainerProps<CasinoViewEvent>) {
  const Game = useFeatureFlag(Flag.USE_CASINO_GAME_UM_LAUNCHER_ANDROID) ? LauncherGame : DefaultGame;
  return <Game {...props} />;
}

export const onLaunchGame = (payload: GameLaunch) => ({ type: CasinoBridgeActionType.CASINO_GAME_ON_LAUNCH, payload });
export const onTokensRefresh = (payload: SessionRecord) => ({
  type: CasinoBridgeActionType.CASINO_GAME_ON_TOKENS_REFRESH,
  payload,
});
export const onPause = () => ({ type: CasinoBridgeActionType.CASINO_GAME_ON_PAUSE });
export const onResume = () => ({ type: CasinoBridgeActionType.CASINO_GAME_ON_RESUME });
export const onExit = () => ({ type: CasinoBridgeActionType.CASINO_GAME_ON_EXIT });
