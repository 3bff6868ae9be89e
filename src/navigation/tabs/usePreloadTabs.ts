import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { runWhenIdle } from '../frame/runWhenIdle';
import { routeFactory } from '../stacks/routeFactory';
import { getFirstScreens } from './tabStacks';

/** The page that the app opens on has the device and the network to itself at first. */
const FIRST_PAGE_TIME_IN_MS = 1000;

/** Loads the code of the tabs' screens before they are pressed, one at a time. */
export function usePreloadTabs() {
  const { nativeAppRouting, nativeBottomTabs } = useDependencies();

  useEffect(() => {
    const { getComponentFor } = routeFactory(nativeAppRouting);
    const screens = getFirstScreens(nativeBottomTabs).map((name) => getComponentFor(name));
    let isMounted = true;

    const preloadNext = () =>
      runWhenIdle(() => {
        const screen = screens.shift();
        if (!isMounted || !screen) return;
        // What fails now is loaded, and its failure shown, when the screen opens.
        Promise.resolve(screen.preload?.()).then(preloadNext, preloadNext);
      });
    const timer = setTimeout(preloadNext, FIRST_PAGE_TIME_IN_MS);
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, [nativeAppRouting, nativeBottomTabs]);
}
