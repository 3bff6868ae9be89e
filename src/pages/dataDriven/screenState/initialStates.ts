/*
 * Keeps one starting state for each route that shows page documents, and runs any items that are
 * already there through withList, so that sections are opened and sticky rows found before the
 * first drawing. A route without an entry is an error.
 */
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { withList } from './listData';
import { DDUI_PAGES } from './pageVocabulary';
import type { DataDrivenUiItem, DduiScreenState } from './screenStateTypes';

/**
 * These objects are shared by several pages, so a state must be replaced by a copy and not changed
 * in place.
 */
const noTabs = { tabBarId: '', selectedTabId: '', tabs: [] };
const noPills = { selectedPillId: '', pills: [], selectedPillIndex: 0 };

const empty = (page: DDUI_PAGES) => ({
  page,
  listData: { items: [], estimatedSize: 0, stickyIndices: [] },
  collapsibleData: {},
  pricingData: { events: {}, sportsBookMarkets: {}, competitions: {} },
  interestedPollingData: { eventIds: [], marketIds: [] },
});
const withTabsAndPills = (page: DDUI_PAGES): DduiScreenState => ({
  ...empty(page),
  tabBarData: noTabs,
  pillBarData: noPills,
});

/**
 * Which bars a page has is decided here: the event page has no pillBarData, and the pill actions
 * return such a state unchanged.
 */
const initialStates: Partial<Record<RouteName, DduiScreenState>> = {
  [RouteNames.HOME]: withTabsAndPills(DDUI_PAGES.HOMEPAGE),
  [RouteNames.PASS_THE_LEG]: withTabsAndPills(DDUI_PAGES.PASS_THE_LEG),
  [RouteNames.LIVE]: withTabsAndPills(DDUI_PAGES.LIVENOW),
  [RouteNames.CUSTOM_CMS_PAGE]: withTabsAndPills(DDUI_PAGES.COMPETITION),
  [RouteNames.EVENT]: { ...empty(DDUI_PAGES.EVENTPAGE), tabBarData: noTabs },
  [RouteNames.SPORT]: {
    ...empty(DDUI_PAGES.SPORTPAGE),
    topLevelTabBarData: { ...noTabs, index: 0 },
    subLevelTabBarData: noTabs,
    pillBarData: noPills,
  },
};

/**
 * An empty list still goes through withList; just a missing one leaves the page as it was.
 */
export const globalInitializer = (items: readonly DataDrivenUiItem[] | undefined, pageState: DduiScreenState) =>
  items ? withList(pageState, items) : pageState;

/** What a page starts with, before its document has come. */
export function initializeScreenState(routeName: RouteName, items?: readonly DataDrivenUiItem[]): DduiScreenState {
  const pageState = initialStates[routeName];
  if (!pageState) throw new Error(`No page documents are shown on "${routeName}".`);
  return globalInitializer(items, pageState);
}
