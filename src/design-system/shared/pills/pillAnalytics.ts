import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { EventCategories } from '#/analytics/catalogue/vocabulary';

export function setTaggingAnalytics(analytics: Pick<Analytics, 'log'>, eventLabel: string) {
  analytics.log(EventNames.PILL_SELECTED, { eventCategory: EventCategories.SPORTSBOOK, eventLabel, module: 'pills' });
}

/** Later events of that route carry the value; without a route there is nothing to carry it. */
export function setAnalyticsScreenParam(
  analytics: Pick<Analytics, 'setScreenParams'>,
  key: string,
  value: unknown,
  routeId: string | undefined,
) {
  if (routeId) analytics.setScreenParams(key, value, routeId);
}
