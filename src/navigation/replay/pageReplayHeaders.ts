import type { EnvironmentFlag } from '#/config/environment/hostTypes';
import { findRouteNameFrom, RouteNames } from '#/config/routes/routeNames';
import { getRecordState, getReplayTimestamp } from '#/services/replay/debugSlice';
import { isReplayAvailable } from '#/services/replay/isReplayAvailable';
import { getReplayHeaders, type ReplayHeaders } from '#/services/replay/replayHeaders';
import type { RootState } from '#/store/storeTypes';
import { getGlobalRouterState } from '../model/globalRouterState';

/** Routes whose tabs are recorded apart. */
export const tabsImplementedFor: readonly string[] = [RouteNames.EVENT];

const appendTab = (path: string, tab: string) => `${path}/${tab}`;

/** For a request that a stream makes, or a component outside its drawing: they belong to the page on screen. */
export function getReplayHeadersForAperture(
  sourceName: string,
  state: RootState,
  environment: EnvironmentFlag,
  tab?: string,
): ReplayHeaders | undefined {
  const route = isReplayAvailable() ? getGlobalRouterState()?.route : undefined;
  if (!route || !findRouteNameFrom(route.name)) return undefined;
  const pageTab = tabsImplementedFor.includes(route.name) ? (tab ?? route.params.tab) : undefined;
  const [pagePath = ''] = route.path.split('?');
  const path = typeof pageTab === 'string' ? appendTab(pagePath, pageTab) : pagePath;
  return getReplayHeaders(sourceName, route.name, path, getReplayTimestamp(state), environment, getRecordState(state));
}
