import { useEffect } from 'react';
import { getAppPart } from '#/config/dependencies/appPart';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { preloadLater } from '../frame/preloadLater';
import { routeFactory } from '../stacks/routeFactory';
import { getFirstScreens } from './tabStacks';

/** What tells how a placement ends must not need the network for itself, nor what opens over it. */
const receipts = [RouteNames.BET_PLACEMENT, RouteNames.OBP_BET_PLACEMENT, RouteNames.SHARE_BET];

/** Loads the code of what customers open next before they press it: a game, its bet, then the tabs. */
export function usePreloadScreens() {
  const { nativeAppRouting, nativeBottomTabs } = useDependencies();
  useEffect(() => {
    const { getComponentFor } = routeFactory(nativeAppRouting);
    const screens = [RouteNames.EVENT, RouteNames.BETSLIP, ...receipts, ...getFirstScreens(nativeBottomTabs)];
    // Whoever logs in is to have a balance and a menu.
    const header = getAppPart('LoggedInAccountHeader') ?? {};
    return preloadLater([...screens.map((name) => getComponentFor(name)), header]);
  }, [nativeAppRouting, nativeBottomTabs]);
}
