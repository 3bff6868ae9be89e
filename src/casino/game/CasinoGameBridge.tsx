import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useAlert } from '#/navigation/dialogs/useAlerts';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import type { RootState } from '#/store/storeTypes';
import { selectGeolocationData, selectSessionRecord } from '../bridge/bridgeRecords';
import type { CasinoViewEvent } from '../bridge/bridgeTypes';
import { CasinoActions } from '../bridge/casinoActions';
import {
  casinoGameBridgeHandler as tellGame,
  CasinoGameNativeBridgeContainer,
  onExit,
  onPause,
  onResume,
  onTokensRefresh,
} from '../bridge/casinoGameBridge';
import { useCasinoRequests } from '../bridge/useCasinoRequests';
import { useCasinoWalletUpdate } from '../bridge/useCasinoWalletUpdate';
import { useHandleShowHideGeoModalBridge } from '../bridge/useHandleShowHideGeoModalBridge';
import { useTellWhenChanged } from '../bridge/useTellWhenChanged';
import { initCasinoNativeUM } from './initializeCasinoInRegion';
import { useCasinoGameOrientation } from './useCasinoGameOrientation';
import { useLaunchGameOnLocationVerified } from './useLaunchGameOnLocationVerified';

const selectStatus = ({ appState }: RootState) => appState.status;

/** The game hears that it is over as soon as it is, and only once, whichever way the customer leaves. */
function useExitNotice() {
  const isGiven = useRef(false);
  function notifyOnExitGame() {
    if (!isGiven.current) tellGame(onExit());
    isGiven.current = true;
  }
  const notifyAtEnd = useEffectEvent(notifyOnExitGame);
  useEffect(() => () => notifyAtEnd(), []);
  return notifyOnExitGame;
}

/** The shell's view of the game, kept in step with the app. */
export function CasinoGameBridge({ onExitGame }: { onExitGame(): void }) {
  const { featureFlags } = useDependencies();
  const notifyOnExitGame = useExitNotice();
  const answer = useCasinoRequests();

  useEffect(() => initCasinoNativeUM(featureFlags), [featureFlags]);
  useTellWhenChanged(selectSessionRecord, (session) => tellGame(onTokensRefresh(session)));
  useTellWhenChanged(selectGeolocationData, (geolocationData) =>
    tellGame(CasinoActions.geolocationTokenUpdated({ geolocationData })),
  );
  useTellWhenChanged(selectStatus, (status) => {
    if (status === QVAppStateStatus.BACKGROUND) tellGame(onPause());
    if (status === QVAppStateStatus.ACTIVE) tellGame(onResume());
  });
  useCasinoWalletUpdate(tellGame);
  useHandleShowHideGeoModalBridge(tellGame);
  useCasinoGameOrientation();
  useLaunchGameOnLocationVerified();

  useAlert(DialogConstants.DIALOG_ID_SESSION_TIMEOUT, 'neutral', () => {
    if (featureFlags.get(Flag.PLIM_CLOSE_CASINO_GAME_ON_SESSION_TIMEOUT_ALERT_DISMISS)) onExitGame();
  });

  function handleEvent(event: CasinoViewEvent) {
    if (event.type !== 'CASINO_ON_EXIT_FROM_NATIVE') return answer(event);
    notifyOnExitGame();
    onExitGame();
  }
  return (
    <CasinoGameNativeBridgeContainer
      style={{ flex: 1 }}
      onDispatchToApp={({ nativeEvent }) => handleEvent(nativeEvent)}
    />
  );
}
