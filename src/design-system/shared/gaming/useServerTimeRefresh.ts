import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { QVAppStateStatus } from '#/navigation/appState/appStateSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useServerTimeUpdater } from './useServerTimeUpdater';

const REFRESH_EVERY_MS = 60_000;

/** Asks for the server's time once a minute: the shell's account module or, by default, the account service. */
export function useServerTimeRefresh(asksAccountModule: boolean) {
  const { accountManager } = useDependencies();
  const updateServerTime = useServerTimeUpdater();

  useEffect(() => {
    const refresh = () => (asksAccountModule ? accountManager.updateServerTime() : updateServerTime());
    const timer = setInterval(refresh, REFRESH_EVERY_MS);
    return () => clearInterval(timer);
  }, [asksAccountModule, accountManager, updateServerTime]);
}

/** Asks as soon as the app comes back into view: its clock has stood still. */
export function useVisibilityServerTimeUpdate(asksAccountModule: boolean) {
  const { accountManager } = useDependencies();
  const updateServerTime = useServerTimeUpdater();
  const isActive = useStateSelector(({ appState }) => appState.status === QVAppStateStatus.ACTIVE);
  const wasActive = useRef(isActive);

  useEffect(() => {
    const hasComeBack = isActive && !wasActive.current;
    wasActive.current = isActive;
    if (!hasComeBack) return;
    if (asksAccountModule) accountManager.updateServerTime();
    else updateServerTime();
  }, [isActive, asksAccountModule, accountManager, updateServerTime]);
}
