import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { preloadLater } from '../frame/preloadLater';
import { routeFactory } from '../stacks/routeFactory';
import { getFirstScreens } from './tabStacks';

/** Loads the code of what customers open next before they press it: a game, then the tabs. */
export function usePreloadScreens() {
  const { nativeAppRouting, nativeBottomTabs } = useDependencies();
  useEffect(() => {
    const { getComponentFor } = routeFactory(nativeAppRouting);
    const screens = [RouteNames.EVENT, ...getFirstScreens(nativeBottomTabs)];
    return preloadLater(screens.map((name) => getComponentFor(name)));
  }, [nativeAppRouting, nativeBottomTabs]);
}
