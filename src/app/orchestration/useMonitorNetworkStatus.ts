/*
 * Keeps the connection status in the store up to date from one of two sources, chosen by a feature
 * flag. With the flag on, a listener passes on what the shell reports; with it off, a status
 * service is polled and its failures are counted in a ref. Both ways end in the same
 * updateNetworkStatus action.
 */
import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { appStateActions, ConnectionStatus } from '#/navigation/appState/appStateSlice';
import { usePollingAPIBase } from '#/services/http/hooks/usePollingAPI';
import { networkMonitoring } from '#/shell/networkMonitoring';
import { useStoreDispatch } from '#/store/useStoreDispatch';

const INTERVAL_IN_MS = 5_000;

/** The shell tells of the network; on one that doesn't, a service is asked: two failures in a row mean offline. */
export function useMonitorNetworkStatus() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const isToldByShell = useFeatureFlag(Flag.FERNOS_ENABLE_NETWORK_STATUS_NATIVE);
  const failures = useRef(0);
  const { getNetworkStatusCheck } = methods[HostType.STATUS];
  const { isSuccess, isErrored, requestCount } = usePollingAPIBase(
    () => getNetworkStatusCheck.fetch(),
    INTERVAL_IN_MS,
    !isToldByShell,
  );

  // The request count is a dependency because a second failure leaves isErrored true, and the
  // effect would otherwise not run again. Failure, failure, success takes the counter through 1, 2
  // and 0: nothing is dispatched at 1, OFFLINE at 2, ONLINE at 0.
  useEffect(() => {
    if (isSuccess) failures.current = 0;
    if (isErrored) failures.current += 1;
    if (isSuccess) dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.ONLINE));
    if (failures.current > 1) dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.OFFLINE));
  }, [requestCount, isSuccess, isErrored, dispatch]);

  useEffect(() => {
    if (!isToldByShell) return undefined;
    const { ONLINE, OFFLINE } = ConnectionStatus;
    const subscription = networkMonitoring.addListener(({ isConnected }) => {
      dispatch(appStateActions.updateNetworkStatus(isConnected ? ONLINE : OFFLINE));
    });
    return () => subscription.remove();
  }, [isToldByShell, dispatch]);
}
