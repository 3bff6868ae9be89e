import { RouteNames } from '#/config/routes/routeNames';
import type { InnerRouter } from '../router/routerTypes';

const distinguishingParams: Record<string, string> = {
  [RouteNames.EVENT]: 'eventName',
  [RouteNames.SPORT]: 'eventTypeName',
  [RouteNames.COMPETITION]: 'competitionName',
  [RouteNames.CUSTOM_CMS_PAGE]: 'customPageId',
};

export function idForCurrentRoute(router: Pick<InnerRouter, 'getState'>): () => string {
  return () => {
    const state = router.getState();
    if (!state) return 'No Route Starting Up';
    const value = state.params[distinguishingParams[state.name] ?? ''];
    return value === undefined ? state.name : `${state.name}-${value}`;
  };
}
