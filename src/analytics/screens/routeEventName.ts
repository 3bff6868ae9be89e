import { getAppPart } from '#/config/dependencies/appPart';
import type { RouteName } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RootState } from '#/store/storeTypes';
import type { EventParameters } from '../analyticsTypes';
import { type EventName, EventNames } from '../catalogue/eventNames';

/** The page-viewed event of the current route, ready to be spread into `log`. */
export function getRouteEventName(state: RootState): [eventName: EventName, payload: () => EventParameters] {
  const route = getGlobalRouterState()?.route;
  const isUnderMaintenance = Boolean(state.static.maintenance?.maintenanceMode);
  const page = getAppPart('pages')?.[route?.name as RouteName];
  const pageEvent = page?.pageViewedEvent ?? EventNames.CMS_PAGE_VIEWED;
  const tab = route?.params.tab;
  return [
    isUnderMaintenance ? EventNames.MAINTENANCE_PAGE_VIEWED : pageEvent,
    () => ({
      pageName: route?.name,
      ...(tab !== undefined && { tabActive: tab }),
      ...(route && page?.describeView?.(state, route.params)),
    }),
  ];
}
