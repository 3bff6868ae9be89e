import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useScreenRouteKey } from './screenRoute';

/** Runs when the caller goes, whichever way the customer leaves. A resized window may only show its screen elsewhere. */
export function useWhenLeft(run: () => void) {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  const leave = useEffectEvent(run);
  useEffect(() => {
    const place = router.findPlace(routeKey);
    return () => {
      const isMoved = ![undefined, place].includes(router.findPlace(routeKey));
      if (!isMoved) leave();
    };
  }, [router, routeKey]);
}
