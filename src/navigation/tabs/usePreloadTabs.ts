import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { preloadLater } from '../frame/preloadLater';
import { routeFactory } from '../stacks/routeFactory';
import { getFirstScreens } from './tabStacks';

/** Loads the code of the tabs' screens before they are pressed. */
export function usePreloadTabs() {
  const { nativeAppRouting, nativeBottomTabs } = useDependencies();
  useEffect(() => {
    const { getComponentFor } = routeFactory(nativeAppRouting);
    return preloadLater(getFirstScreens(nativeBottomTabs).map((name) => getComponentFor(name)));
  }, [nativeAppRouting, nativeBottomTabs]);
}
