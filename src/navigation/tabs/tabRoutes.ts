import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import type { InnerRouter } from '../router/routerTypes';

interface TabPressEvent {
  preventDefault(): void;
}

export interface TabEntry {
  name: RouteName;
  childRouteName: RouteName;
  /** The first page of its stack, where that isn't the child route. */
  initialRouteName?: RouteName;
  /** For tabs that open a screen over the tabs instead of switching to one. */
  tabPressOverride?(router: InnerRouter, event: TabPressEvent): void;
}

const tab = (name: RouteName, childRouteName: RouteName, initialRouteName?: RouteName): TabEntry => ({
  name,
  childRouteName,
  initialRouteName,
});
const opener = (name: RouteName, childRouteName: RouteName): TabEntry => ({
  name,
  childRouteName,
  tabPressOverride(router, event) {
    event.preventDefault();
    router.navigate(childRouteName, {}, { overTabs: true });
  },
});

export const supportedTabRoutes: readonly TabEntry[] = [
  tab(RouteNames.HOME_TAB, RouteNames.HOME),
  tab(RouteNames.ALL_SPORTS_TAB, RouteNames.ALL_SPORTS),
  tab(RouteNames.MY_BETS_TAB, RouteNames.MY_BETS),
  opener(RouteNames.CASINO_TAB, RouteNames.CASINO),
  tab(RouteNames.H2_0_TAB, RouteNames.H2_0),
  tab(RouteNames.ACCOUNT_TAB, RouteNames.ACCOUNT, RouteNames.ACCOUNT_SUMMARY),
  tab(RouteNames.REFER_TAB, RouteNames.REFER),
  tab(RouteNames.EXPLORE_TAB, RouteNames.EXPLORE, RouteNames.HOME),
  opener(RouteNames.RACING_TAB, RouteNames.RACING),
  tab(RouteNames.LIVE_NOW_TAB, RouteNames.LIVE),
  opener(RouteNames.PROMOS_TAB, RouteNames.PROMOTIONS),
];

/** Where the customer browses from a home page. */
export const homeTabs: readonly RouteName[] = [RouteNames.HOME_TAB, RouteNames.EXPLORE_TAB, RouteNames.H2_0_TAB];
/** Where the customer browses sports and games. */
export const browsingTabs: readonly RouteName[] = [...homeTabs, RouteNames.ALL_SPORTS_TAB, RouteNames.LIVE_NOW_TAB];

const defaultNames: RouteName[] = [
  RouteNames.HOME_TAB,
  RouteNames.ALL_SPORTS_TAB,
  RouteNames.MY_BETS_TAB,
  RouteNames.REFER_TAB,
  RouteNames.ACCOUNT_TAB,
];

export function findTab(name: string): TabEntry | undefined {
  return supportedTabRoutes.find((entry) => entry.name === name);
}

export const defaultTabs: readonly TabEntry[] = defaultNames.flatMap((name) => findTab(name) ?? []);
