import { useCallback, useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useAPI } from '#/services/http/hooks/useAPI';
import { setServerTime } from '#/store/session/sessionActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { QVAppStateStatus } from '../model/appStateSlice';

/** Gives the function that asks the account service for its time. It stays the same: timers are made with it. */
function useServerTimeUpdater(): () => void {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const { data, makeRequest } = useAPI<{ serverTime?: string }>();

  useEffect(() => {
    // An answer without a date must not wipe out the time that is known.
    if (data?.serverTime) dispatch(setServerTime(data.serverTime));
  }, [data, dispatch]);

  return useCallback(
    () => void makeRequest(() => methods[HostType.ACCOUNT_API].getConnectionInfo.fetch()),
    [makeRequest, methods],
  );
}

const REFRESH_EVERY_MS = 60_000;

/** Gives the function that asks the shell's account module or, by default, the account service. */
function useRefresh() {
  const { accountManager } = useDependencies();
  const asksAccountModule = useFeatureFlag(Flag.FERNOS_NEW_SERVER_TIME);
  const updateServerTime = useServerTimeUpdater();
  return asksAccountModule ? accountManager.updateServerTime : updateServerTime;
}

/** Asks for the server's time once a minute. */
export function useServerTimeRefresh() {
  const refresh = useRefresh();

  useEffect(() => {
    const timer = setInterval(refresh, REFRESH_EVERY_MS);
    return () => clearInterval(timer);
  }, [refresh]);
}

/** Asks as soon as a customer comes back to the app: meanwhile the phone's clock may have been set. */
export function ServerTimeOrchestration() {
  const refresh = useRefresh();
  const hasCustomer = useStateSelector(isLoggedIn);
  const isActive = useStateSelector(({ appState }) => appState.status === QVAppStateStatus.ACTIVE);
  const wasActive = useRef(isActive);

  useEffect(() => {
    const hasComeBack = isActive && !wasActive.current;
    wasActive.current = isActive;
    if (hasComeBack && hasCustomer) refresh();
  }, [isActive, hasCustomer, refresh]);
  return null;
}
