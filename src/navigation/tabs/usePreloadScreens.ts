import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { preloadLater } from '../frame/preloadLater';
import { routeFactory } from '../stacks/routeFactory';
import { getFirstScreens } from './tabStacks';

/** The web site's next version takes this one's files away: a receipt, and what opens over it, need theirs by then. */
const receipts = isWeb ? [RouteNames.BET_PLACEMENT, RouteNames.OBP_BET_PLACEMENT, RouteNames.SHARE_BET] : [];

/** Loads the code of what customers open next before they press it: a game, then the tabs. */
export function usePreloadScreens() {
  const { nativeAppRouting, nativeBottomTabs } = useDependencies();
  useEffect(() => {
    const { getComponentFor } = routeFactory(nativeAppRouting);
    const screens = [RouteNames.EVENT, ...getFirstScreens(nativeBottomTabs), ...receipts];
    return preloadLater(screens.map((name) => getComponentFor(name)));
  }, [nativeAppRouting, nativeBottomTabs]);
}
