import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStateSelector } from '#/store/useStateSelector';
import { QVAppStateStatus } from '../model/appStateSlice';
import { useServerTimeUpdater } from './useServerTimeUpdater';

const REFRESH_EVERY_MS = 60_000;

/** Gives the function that asks the shell's account module or, by default, the account service. */
function useRefresh(asksAccountModule: boolean) {
  const { accountManager } = useDependencies();
  const updateServerTime = useServerTimeUpdater();
  return asksAccountModule ? accountManager.updateServerTime : updateServerTime;
}

/** Asks for the server's time once a minute. */
export function useServerTimeRefresh(asksAccountModule: boolean) {
  const refresh = useRefresh(asksAccountModule);

  useEffect(() => {
    const timer = setInterval(refresh, REFRESH_EVERY_MS);
    return () => clearInterval(timer);
  }, [refresh]);
}

/** Asks as soon as the app comes back into view: its clock has stood still. */
export function useVisibilityServerTimeUpdate(asksAccountModule: boolean) {
  const refresh = useRefresh(asksAccountModule);
  const isActive = useStateSelector(({ appState }) => appState.status === QVAppStateStatus.ACTIVE);
  const wasActive = useRef(isActive);

  useEffect(() => {
    const hasComeBack = isActive && !wasActive.current;
    wasActive.current = isActive;
    if (hasComeBack) refresh();
  }, [isActive, refresh]);
}
