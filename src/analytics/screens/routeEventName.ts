import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RootState } from '#/store/storeTypes';
import type { EventParameters } from '../analyticsTypes';
import { type EventName, EventNames } from '../catalogue/eventNames';

/** Pages with a page-viewed event of their own; the others count as navigation pages. */
const pageViewedEvents: Partial<Record<RouteName, EventName>> = {
  [RouteNames.HOME]: EventNames.HOME_PAGE_VIEWED,
  [RouteNames.H2_0]: EventNames.HOME_PAGE_VIEWED,
  [RouteNames.SPORT]: EventNames.SPORT_PAGE_VIEWED,
  [RouteNames.COMPETITION]: EventNames.COMPETITION_PAGE_VIEWED,
  [RouteNames.EVENT]: EventNames.EVENT_PAGE_VIEWED,
  [RouteNames.MY_BETS]: EventNames.MY_BETS_PAGE_VIEWED,
  [RouteNames.PLAYER_PROPS]: EventNames.PLAYER_PROPS_PAGE_VIEWED,
};

/** The page-viewed event of the current route, ready to be spread into `log`. */
export function getRouteEventName(
  state: RootState,
  _isTabChange = false,
  tabTitle?: string,
): [eventName: EventName, payload: () => EventParameters] {
  const route = getGlobalRouterState()?.route;
  const isUnderMaintenance = Boolean(state.static.maintenance?.maintenanceMode);
  const pageEvent = pageViewedEvents[route?.name as RouteName] ?? EventNames.CMS_PAGE_VIEWED;
  const tab = tabTitle ?? route?.params.tab;
  return [
    isUnderMaintenance ? EventNames.MAINTENANCE_PAGE_VIEWED : pageEvent,
    () => ({ pageName: route?.name, ...(tab !== undefined && { tabActive: tab }) }),
  ];
}
