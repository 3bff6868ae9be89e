import { OBP_SOURCE } from '#/analytics/bets';
import { RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RootState } from '#/store/storeTypes';
import type { ObpPageSource } from '../model/obpState';

/** What analytics get while nobody knows where the bet builder was opened. */
const fallbackPageSource: ObpPageSource = {
  tab: 'error parsing tab',
  couponPillActive: 'error parsing coupon pill active',
  pageName: 'error parsing page path',
  pagePath: 'error parsing page',
  source: OBP_SOURCE.KELVORA,
  eventDetails: {
    eventId: 'error parsing event id',
    eventName: 'error parsing event name',
    competition: 'error parsing competition',
  },
};

export const getCurrentPageSource = ({ obp }: RootState): ObpPageSource => obp.currentPageSource ?? fallbackPageSource;

/** Carried by each event of the bet builder's cards. */
export function getBaseAnalyticsPropsFromRoute(state: RootState) {
  const { tab, couponPillActive, eventDetails } = getCurrentPageSource(state);
  return { tab, couponPillActive, ...eventDetails };
}

const pagesNamedByRoute: readonly string[] = [
  RouteNames.HOME,
  RouteNames.EVENT,
  RouteNames.COMPETITION,
  RouteNames.CUSTOM_CMS_PAGE,
  RouteNames.SPORT,
];

export const getPageName = (routeName: string, path: string): string =>
  pagesNamedByRoute.includes(routeName) ? routeName : path.slice(path.lastIndexOf('/') + 1);

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Where the customer is now. */
export function getPageAnalyticsPropsFromRoute(): Omit<ObpPageSource, 'eventDetails'> {
  const { name = '', path = '', params } = getGlobalRouterState()?.route ?? {};
  return {
    tab: textOrNothing(params?.tab),
    couponPillActive: textOrNothing(params?.couponPillActive),
    pageName: getPageName(name, path),
    pagePath: path,
    source: OBP_SOURCE.KELVORA,
  };
}
