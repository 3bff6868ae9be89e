import type { RouteName } from '#/config/routes/routeNames';
import { updateGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RouteParams } from '#/navigation/router/routerTypes';

/** For tests: the router has come to another route. */
export function goTo(name: RouteName, params: RouteParams = {}) {
  updateGlobalRouterState({
    route: { name, params, path: '', meta: { id: 0, params, options: {}, redirected: false } },
  });
}
