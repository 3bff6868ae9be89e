import axios from 'axios';
import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isInBackground } from '#/config/session/sessionSelectors';
import { appStateActions, ConnectionStatus } from '../model/appStateSlice';
import { usePollingAPIBase } from '#/services/http/hooks/usePollingAPI';
import { hasAnsweredSince, isAnswerDue } from '#/services/http/lastAnswer';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { networkMonitoring } from '#/shell/device/networkMonitoring';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

const INTERVAL_IN_MS = 5_000;
/** In a tunnel no answer ever comes, and no refusal either. The service that is asked answers at once. */
const LONGEST_CHECK_IN_MS = 5_000;
/** So many intervals without any answer are no chance. */
const SILENT_INTERVALS = 4;

const networkIs = (isConnected: boolean) =>
  appStateActions.updateNetworkStatus(isConnected ? ConnectionStatus.ONLINE : ConnectionStatus.OFFLINE);

/**
 * The shell tells whether there is a network, not whether it lets anything through. Where nothing that is asked gets an
 * answer, the customer learns that odds and scores stand still.
 */
function useNoticeSilence(isEnabled: boolean) {
  const { methods, store } = useDependencies();
  useEffect(() => {
    if (!isEnabled) return undefined;
    // Counted, not measured: a phone that was away has had no answer for hours.
    let silentIntervals = 0;
    let isCheckLost = false;
    let lookedAt = performance.now();
    function tell() {
      const { networkStatus } = store.getState().appState;
      const status = silentIntervals < SILENT_INTERVALS ? ConnectionStatus.ONLINE : ConnectionStatus.SILENT;
      if (networkStatus === ConnectionStatus.OFFLINE || networkStatus === status) return;
      store.dispatch(appStateActions.updateNetworkStatus(status));
    }
    function look() {
      const state = store.getState();
      const isKnownToBeLost = state.appState.networkStatus === ConnectionStatus.OFFLINE;
      const isSilent = !isKnownToBeLost && !isInBackground(state) && isAnswerDue() && !hasAnsweredSince(lookedAt);
      silentIntervals = isSilent ? silentIntervals + 1 : 0;
      const checkedAt = performance.now();
      lookedAt = checkedAt;
      tell();
      if (!isSilent && !isCheckLost) return;
      // What was asked may have been dropped, or its service be slow: this one answers at once.
      const check = methods[HostType.STATUS].getNetworkStatusCheck.fetch();
      withTimeLimit(check, LONGEST_CHECK_IN_MS).then(
        () => {
          if (isCheckLost) networkMonitoring.tellReturn();
          isCheckLost = false;
          silentIntervals = 0;
          tell();
        },
        () => {
          isCheckLost ||= !hasAnsweredSince(checkedAt);
        },
      );
    }
    const timer = setInterval(look, INTERVAL_IN_MS);
    return () => clearInterval(timer);
  }, [isEnabled, methods, store]);
}

/** The shell tells of the network; on one that doesn't, a service is asked: two failures in a row mean offline, unless others answer. */
export function useMonitorNetworkStatus() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const isToldByShell = useFeatureFlag(Flag.FERNOS_ENABLE_NETWORK_STATUS_NATIVE);
  const lastFailureAt = useRef<number>(undefined);

  function check() {
    const askedAt = performance.now();
    const request = methods[HostType.STATUS].getNetworkStatusCheck.fetch();
    const promise = withTimeLimit(request, LONGEST_CHECK_IN_MS);
    promise.then(
      () => {
        if (lastFailureAt.current !== undefined) networkMonitoring.tellReturn();
        lastFailureAt.current = undefined;
        dispatch(networkIs(true));
      },
      (error: unknown) => {
        if (axios.isCancel(error)) return;
        // Where others have answered meanwhile, only the service that was asked is slow or down.
        const isThere = hasAnsweredSince(lastFailureAt.current ?? askedAt);
        if (isThere || lastFailureAt.current !== undefined) dispatch(networkIs(isThere));
        lastFailureAt.current = performance.now();
      },
    );
    return { ...request, promise };
  }
  // A browser lets its hidden tabs go on. Who comes back to one has it asked at once.
  const isAway = useStateSelector(isInBackground);
  usePollingAPIBase(check, INTERVAL_IN_MS, !isToldByShell && !isAway);

  useEffect(() => {
    if (!isToldByShell) return undefined;
    const subscription = networkMonitoring.addListener(({ isConnected }) => {
      dispatch(networkIs(isConnected));
    });
    return () => subscription.remove();
  }, [isToldByShell, dispatch]);
  useNoticeSilence(isToldByShell);
}

export function MonitorNetworkStatusOrchestration() {
  useMonitorNetworkStatus();
  return null;
}
