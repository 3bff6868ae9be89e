import type { ComponentType } from 'react';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import type { TabStacks } from '../router/containerAction';
import { NativeStackBase } from '../stacks/NativeStackBase';
import type { TabEntry } from './tabRoutes';

interface TabStack {
  initial: RouteName;
  screens: readonly RouteName[];
}

const browsing: readonly RouteName[] = [
  RouteNames.ALL_SPORTS,
  RouteNames.LIVE,
  RouteNames.EVENT,
  RouteNames.COMPETITION,
  RouteNames.SPORT,
  RouteNames.CUSTOM_CMS_PAGE,
  RouteNames.PARLAY_HUB,
  RouteNames.PROMOTIONS,
  RouteNames.PROMOTION_DETAILS,
];

const stacks: Partial<Record<RouteName, TabStack>> = {
  [RouteNames.ALL_SPORTS_TAB]: { initial: RouteNames.ALL_SPORTS, screens: browsing },
  [RouteNames.MY_BETS_TAB]: {
    initial: RouteNames.MY_BETS,
    screens: [RouteNames.MY_BETS, RouteNames.COMPETITION, RouteNames.EVENT],
  },
  [RouteNames.REFER_TAB]: { initial: RouteNames.REFER, screens: [RouteNames.REFER] },
  [RouteNames.ACCOUNT_TAB]: { initial: RouteNames.ACCOUNT_SUMMARY, screens: [RouteNames.ACCOUNT_SUMMARY] },
  [RouteNames.H2_0_TAB]: {
    initial: RouteNames.H2_0,
    screens: [
      RouteNames.HOME,
      ...browsing,
      RouteNames.H2_0,
      RouteNames.PROMOTIONS_IN_HOME_TAB,
      RouteNames.PASS_THE_LEG_LANDING,
    ],
  },
  [RouteNames.LIVE_NOW_TAB]: { initial: RouteNames.LIVE, screens: browsing },
};

/** Their press opens a screen over the tabs; the tab itself never shows. */
const openers: readonly RouteName[] = [RouteNames.CASINO_TAB, RouteNames.RACING_TAB, RouteNames.PROMOS_TAB];

const hasTab = (tabs: readonly TabEntry[], name: RouteName) => tabs.some((tab) => tab.name === name);

function getHomeScreens(tabs: readonly TabEntry[]): RouteName[] {
  return [
    RouteNames.HOME,
    RouteNames.H2_0,
    RouteNames.LIVE,
    RouteNames.EVENT,
    RouteNames.COMPETITION,
    RouteNames.SPORT,
    RouteNames.CUSTOM_CMS_PAGE,
    RouteNames.PARLAY_HUB,
    RouteNames.PROMOTIONS_IN_HOME_TAB,
    RouteNames.PROMOTIONS,
    RouteNames.PROMOTION_DETAILS,
    RouteNames.PASS_THE_LEG_LANDING,
    ...(hasTab(tabs, RouteNames.ALL_SPORTS_TAB) ? [] : [RouteNames.ALL_SPORTS]),
  ];
}

export function createHomeStack(tabs: readonly TabEntry[], extraScreens: readonly RouteName[] = []): ComponentType {
  return NativeStackBase(RouteNames.HOME, [...getHomeScreens(tabs), ...extraScreens]);
}

/** Each tab with what it shows; the explore tab opens on the home page and has its own page beside it. */
export function createTabScreens(tabs: readonly TabEntry[]): { tab: TabEntry; component: ComponentType }[] {
  const createScreen = ({ name }: TabEntry): ComponentType => {
    if (openers.includes(name)) return () => null;
    const stack = stacks[name];
    if (stack) return NativeStackBase(stack.initial, stack.screens);
    return createHomeStack(tabs, name === RouteNames.EXPLORE_TAB ? [RouteNames.EXPLORE] : []);
  };
  return tabs.map((tab) => ({ tab, component: createScreen(tab) }));
}

/** What a press on each tab shows first. */
export const getFirstScreens = (tabs: readonly TabEntry[]): RouteName[] =>
  tabs.map(({ name, childRouteName }) => stacks[name]?.initial ?? childRouteName);

/** The same as names, for the router: it must reach screens of stacks that were never opened. */
export function getTabStacks(tabs: readonly TabEntry[]): TabStacks {
  const getScreens = ({ name }: TabEntry): readonly RouteName[] => {
    if (openers.includes(name)) return [];
    const explore = name === RouteNames.EXPLORE_TAB ? [RouteNames.EXPLORE] : [];
    return stacks[name]?.screens ?? [...getHomeScreens(tabs), ...explore];
  };
  return new Map(tabs.map((tab) => [tab.name, getScreens(tab)]));
}
