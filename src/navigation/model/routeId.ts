import { RouteNames } from '#/config/routes/routeNames';
import type { InnerRouter, RouterState } from '../router/routerTypes';

const distinguishingParams: Record<string, string> = {
  [RouteNames.EVENT]: 'eventName',
  [RouteNames.SPORT]: 'eventTypeName',
  [RouteNames.COMPETITION]: 'competitionName',
  [RouteNames.CUSTOM_CMS_PAGE]: 'customPageId',
};

export function getRouteId({ name, params }: Pick<RouterState, 'name' | 'params'>): string {
  const value = params[distinguishingParams[name] ?? ''];
  return value === undefined ? name : `${name}-${value}`;
}

export function idForCurrentRoute(router: Pick<InnerRouter, 'getState'>): () => string {
  return () => {
    const state = router.getState();
    return state ? getRouteId(state) : 'No Route Starting Up';
  };
}
