import { type RouteName, RouteNames } from '#/config/routes/routeNames';

interface StateLike {
  index?: number;
  routes: readonly RouteLike[];
}

interface RouteLike {
  name: string;
  state?: StateLike;
}

const tabsWithFastBet: readonly string[] = [
  RouteNames.HOME_TAB,
  RouteNames.H2_0_TAB,
  RouteNames.LIVE_NOW_TAB,
  RouteNames.EXPLORE_TAB,
  RouteNames.ALL_SPORTS_TAB,
  RouteNames.MY_BETS_TAB,
  RouteNames.REFER_TAB,
] satisfies RouteName[];

/** What opens over the list of group bets has a betslip of its own and takes the whole screen, within its tab. */
function isOverGroupBets({ name, state }: RouteLike): boolean {
  const focused = state?.index === undefined ? undefined : state.routes[state.index];
  if (!focused) return false;
  if (name === RouteNames.PASS_THE_LEG_LANDING) return focused.name !== RouteNames.PASS_THE_LEG_LANDING_CONTENT;
  return isOverGroupBets(focused);
}

interface TabConfig {
  /** The panel above the tab bar shows the betslip. */
  hasFastBet: boolean;
  isTabBarCovered: boolean;
}

/** What stands at the foot of the tab in front. */
export function getTabConfig(state: StateLike): TabConfig {
  const focused = state.routes[state.index ?? 0];
  const isTabBarCovered = focused !== undefined && isOverGroupBets(focused);
  return {
    hasFastBet: focused !== undefined && tabsWithFastBet.includes(focused.name) && !isTabBarCovered,
    isTabBarCovered,
  };
}
