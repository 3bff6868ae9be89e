import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import type { PageRecord } from '#/navigation/routes/pageRecord';

const ownRoutes: readonly (string | undefined)[] = [
  RouteNames.PASS_THE_LEG_LANDING,
  RouteNames.PASS_THE_LEG_LANDING_CONTENT,
  RouteNames.PASS_THE_LEG,
  RouteNames.PASS_THE_LEG_HOW_IT_WORKS,
];

/** On a phone these screens open over the list of group builds: whoever comes from elsewhere gets there first. */
export const createPassTheLegCanActivateGuard: PageRecord['canActivate'] = (router) => (destination, current, done) => {
  const isAllowed = isWeb || ownRoutes.includes(current?.name);
  if (!isAllowed) router.navigate(RouteNames.PASS_THE_LEG_LANDING, destination.params);
  done();
  return isAllowed;
};
