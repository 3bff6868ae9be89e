import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';

export const searchOpenedLogger = (analytics: Pick<Analytics, 'log'>, searchType = 'search') =>
  analytics.log(EventNames.SEARCH_OPENED, { searchType });
