import type { Dependencies } from '#/app/dependencies';
import type { RouteName } from '#/config/routes/routeNames';
import type { InnerRouter, RouteParams, RouterState } from '../router/routerTypes';

/** Asked before a navigation; anything but true refuses it. */
export type RouteGuard = (
  destination: RouterState,
  current: RouterState | undefined,
  done: () => void,
) => boolean | Promise<unknown> | void;

export interface RouteRecord {
  name: RouteName;
  /** "/sports/:eventTypeName": reachable by address. Without one the route is addressed by its name. */
  path?: string;
  /** What every navigation to the route starts from. */
  params?: RouteParams;
  canActivate?: (router: InnerRouter, dependencies: Dependencies) => RouteGuard;
}
