import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import type { TabConfig } from './generateBottomTabs';

const { HOME_TAB, ALL_SPORTS_TAB, LIVE_NOW_TAB, MY_BETS_TAB, ACCOUNT_TAB } = RouteNames;
const { CASINO_TAB, RACING_TAB, EXPLORE_TAB, PROMOS_TAB } = RouteNames;

const bar = (...tabs: RouteName[]) => tabs.map((internalRoute) => ({ internalRoute }));

/** What a region has besides the sportsbook stands in its tab bar, where others have what is on right now. */
export const tabConfig: TabConfig = {
  KY: { default: bar(HOME_TAB, ALL_SPORTS_TAB, RACING_TAB, MY_BETS_TAB, ACCOUNT_TAB) },
  NC: { default: bar(HOME_TAB, ALL_SPORTS_TAB, PROMOS_TAB, MY_BETS_TAB, ACCOUNT_TAB) },
  // Its first tab is home and leads to all sports, too.
  ON: { default: bar(EXPLORE_TAB, LIVE_NOW_TAB, MY_BETS_TAB, ACCOUNT_TAB) },
  PA: { default: bar(HOME_TAB, ALL_SPORTS_TAB, CASINO_TAB, MY_BETS_TAB, ACCOUNT_TAB) },
  fallback: bar(HOME_TAB, ALL_SPORTS_TAB, LIVE_NOW_TAB, MY_BETS_TAB, ACCOUNT_TAB),
};
