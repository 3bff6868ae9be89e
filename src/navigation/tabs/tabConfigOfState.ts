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

/** Group bets have a betslip of their own. */
export function isExcludedRoute({ name, state }: RouteLike): boolean {
  if (name === RouteNames.PASS_THE_LEG || name === RouteNames.PASS_THE_LEG_HOW_IT_WORKS) return true;
  const focused = state?.index === undefined ? undefined : state.routes[state.index];
  return focused !== undefined && isExcludedRoute(focused);
}

/** What the panel above the tab bar shows for the tab in front. */
export function getTabConfig(state: StateLike): { hasFastBet: boolean; hideGeoComply: boolean } {
  const focused = state.routes[state.index ?? 0];
  return {
    hasFastBet: focused !== undefined && tabsWithFastBet.includes(focused.name) && !isExcludedRoute(focused),
    hideGeoComply: focused?.name === RouteNames.CASINO_TAB || focused?.name === RouteNames.RACING_TAB,
  };
}
