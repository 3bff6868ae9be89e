import { useRoute } from '@react-navigation/native';
import { ENTRY_ROUTES } from '#/config/environment/accountWeb';
import { RouteNames } from '#/config/routes/routeNames';
import { useCloseWithSession } from '#/navigation/router/useCloseWithSession';

/** These pages are of no use without a session. */
const closeWebviewOnUnauthenticatedList: readonly string[] = [
  RouteNames.ACCOUNT,
  RouteNames.DEPOSIT,
  RouteNames.VERIFICATION,
  RouteNames.ACCEPT_TERMS,
];

/** Closes the screen when the session ends under a page that needs it. */
export function useWebviewAuthCheck() {
  const { name } = useRoute();
  useCloseWithSession({ isNeeded: closeWebviewOnUnauthenticatedList.includes(name) });
  return { requiresAuthentication: !ENTRY_ROUTES.includes(name) };
}
