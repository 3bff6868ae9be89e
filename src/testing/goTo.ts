import { updateGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RouteParams } from '#/navigation/router/routerTypes';

interface Way {
  path?: string;
  /** The route before. */
  from?: string;
}

/** For tests: the router has come to another route. */
export function goTo(name: string, params: RouteParams = {}, { path = '', from }: Way = {}) {
  const meta = { id: 0, params, options: {}, redirected: false } as const;
  updateGlobalRouterState({
    route: { name, params, path, meta },
    previousRoute: from === undefined ? undefined : { name: from, params: {}, path: '', meta },
  });
}
