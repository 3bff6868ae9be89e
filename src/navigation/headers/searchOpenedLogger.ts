import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { AnalyticsSearchTypes } from '#/search/model/searchConstants';

export const searchOpenedLogger = (
  analytics: Pick<Analytics, 'log'>,
  searchType: AnalyticsSearchTypes = AnalyticsSearchTypes.SEARCH,
) => analytics.log(EventNames.SEARCH_OPENED, { searchType });
