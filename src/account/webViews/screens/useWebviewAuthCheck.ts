import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ENTRY_ROUTES } from '#/config/environment/accountWeb';
import { RouteNames } from '#/config/routes/routeNames';
import { getAuthTokenStatus } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** These pages are of no use without a session. */
const closeWebviewOnUnauthenticatedList: readonly string[] = [
  RouteNames.ACCOUNT,
  RouteNames.DEPOSIT,
  RouteNames.VERIFICATION,
  RouteNames.ACCEPT_TERMS,
];

/** Closes the screen when the session ends under a page that needs it. */
export function useWebviewAuthCheck() {
  const { router } = useDependencies();
  const { name, key } = useRoute();
  const isSessionInvalid = useStateSelector((state) => getAuthTokenStatus(state) === 'INVALID');
  const mustClose = isSessionInvalid && closeWebviewOnUnauthenticatedList.includes(name);

  // Another screen may lie on top by now: that one stays.
  useEffect(() => {
    if (mustClose) router.closeScreen(key);
  }, [mustClose, router, key]);

  return { requiresAuthentication: !ENTRY_ROUTES.includes(name) };
}
