import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { describeEventPageView, type EventPageView } from './describeEventPageView';

/** Each pill of a game's page counts as a page of its own. The router tells of the first one. */
export const logEventPageViewed = (analytics: Pick<Analytics, 'log'>, view: EventPageView) =>
  analytics.log(EventNames.EVENT_PAGE_VIEWED, () => describeEventPageView(view));
