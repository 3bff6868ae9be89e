import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getAuthTokenStatus } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useScreenRouteKey } from './screenRoute';

/** For a screen of one customer: it closes when their session ends under it. */
export function useCloseWithSession({ isNeeded }: { isNeeded: boolean } = { isNeeded: true }) {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  const mustClose = useStateSelector((state) => getAuthTokenStatus(state) === 'INVALID') && isNeeded;

  // Another screen may lie on top by now: that one stays.
  useEffect(() => {
    if (mustClose) router.closeScreen(routeKey);
  }, [mustClose, router, routeKey]);
}
