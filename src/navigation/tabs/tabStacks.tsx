import type { ComponentType } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { getRoutes } from '../routes/pageTable';
import type { TabStacks } from '../router/containerAction';
import { NativeStackBase } from '../stacks/NativeStackBase';
import type { TabEntry } from './tabRoutes';

export const getFirstScreen = ({ childRouteName, initialRouteName = childRouteName }: TabEntry) => initialRouteName;

/**
 * The home page leaves all sports to the tab of that name, if the bar has it. On the web site every page that begins a
 * tab opens there: going back in the browser finds it again, whatever was opened since in the tab that it was left from.
 */
function isLeftToItsTab(page: RouteName, tab: TabEntry, bar: readonly TabEntry[]): boolean {
  const firstScreen = getFirstScreen(tab);
  const isLeft = isWeb ? page !== firstScreen : page === RouteNames.ALL_SPORTS && firstScreen === RouteNames.HOME;
  return isLeft && bar.some((other) => !other.tabPressOverride && getFirstScreen(other) === page);
}

/** What a tab's stack can show, its first page first. A press on some tabs opens a page over the tabs: they never show one. */
function getScreens(tab: TabEntry, bar: readonly TabEntry[]): RouteName[] {
  if (tab.tabPressOverride) return [];
  const firstScreen = getFirstScreen(tab);
  return getRoutes()
    .filter((page) => page.tabs?.includes(tab.name) && !isLeftToItsTab(page.name, tab, bar))
    .map(({ name }) => name)
    .toSorted((one, other) => Number(other === firstScreen) - Number(one === firstScreen));
}

/** What a press on each tab shows first. */
export const getFirstScreens = (tabs: readonly TabEntry[]): RouteName[] => tabs.map(getFirstScreen);

/** Each tab with what it shows. */
export function createTabScreens(tabs: readonly TabEntry[]): { tab: TabEntry; component: ComponentType }[] {
  return tabs.map((tab) => {
    const screens = getScreens(tab, tabs);
    const component = screens.length > 0 ? NativeStackBase(getFirstScreen(tab), screens) : () => null;
    return { tab, component };
  });
}

/** The same as names, for the router: it must reach screens of stacks that were never opened. */
export const getTabStacks = (tabs: readonly TabEntry[]): TabStacks =>
  new Map(tabs.map((tab) => [tab.name, getScreens(tab, tabs)]));
