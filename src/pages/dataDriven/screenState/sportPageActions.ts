/*
 * Works out the next screen state when the tabs of a sport's page are received, pressed or filled
 * with late content. Each way of selecting a group ends in `showTopLevelTab`, which first puts the
 * group's content under the page's bar and then searches that new list for an inner tab bar. With
 * an inner bar, `showFirstSubTab` opens its first tab; without one, the group's own records and
 * pills are taken. A press on an inner tab changes only what stands below the inner bar. Content
 * always goes into the list before pills are selected, because `withPills` looks for them there.
 */
import { EventNames } from '#/analytics';
import { dduiAnalyticsHandler, PASS_THE_LEG_MODULE } from './dduiAnalytics';
import { contentOf } from './emptyContent';
import { findSelectedItem } from './findSelectedItem';
import { withList } from './listData';
import { ComponentNames } from './pageVocabulary';
import { findPillBar, selectPill } from './pillBar';
import type {
  AdditionalTabs,
  DataDrivenUiItem,
  DduiScreenState,
  PillBarItem,
  ScreenActionHandler,
  ScreenActionServices,
  TabBarItem,
  TabRecord,
} from './screenStateTypes';
import { addToTabs, showTabContent, withPricingOf } from './tabBarActions';

// A sport's page has two tab bars: that of the page, and one inside the content of each of its tabs.

interface TabPress {
  selectedTabId: string;
  tabBarIndex: number;
}

interface ShownTab extends TabPress {
  /** Stays where the content is only renewed. */
  selectedPillId?: string;
  /** In place of a group that isn't there yet. */
  substitute?: readonly DataDrivenUiItem[];
}

/**
 * An undefined tab gives an event without a label instead of an error, so an empty bar can be
 * logged too.
 */
const viewed = (tab: TabRecord | undefined, position: number) => ({
  tab: tab?.label,
  module: 'page_tabs',
  position,
  personalized: false,
});

/** Shows the pill bar of the content, if it has one, on the pill that stays or on the first. */
function withPills(state: DduiScreenState, selectedPillId: string | undefined): DduiScreenState {
  // Searches the list of the state it is given, so the new content has to be in place before this
  // is called.
  const index = findPillBar(state.listData.items);
  if (index < 0) return state;
  const { items: pills = [] } = state.listData.items[index] as PillBarItem;
  return selectPill(state, index, pills, findSelectedItem(pills, selectedPillId).position);
}

/**
 * Finds the inner bar by its component name. The page's own bar is addressed as `SIMPLE_TAB_BAR`,
 * so the two aren't mixed up.
 */
const findSubTabBar = (items: readonly DataDrivenUiItem[]) =>
  items.findIndex(({ component }) => component === ComponentNames.TAB_BAR);

/** Until the content of a group is there. */
const LOADING_GROUP: readonly DataDrivenUiItem[] = [{ component: 'SportPageSubLevelTabBarLoadingSkeleton' }];

/** Below the tab bar inside a group. */
function showFirstSubTab(
  state: DduiScreenState,
  subTabBarIndex: number,
  selectedPillId: string | undefined,
  { analytics }: ScreenActionServices,
): DduiScreenState {
  const { id: tabBarId = '', tabs: received = [] } = state.listData.items[subTabBarIndex] as TabBarItem;
  // Those that came without content keep what was loaded for them.
  const held = new Map(state.subLevelTabBarData?.tabs.map((tab) => [tab.id, tab]));
  // An empty array counts as no content. If a comes with items while b and c come without, and
  // only b is held, the result is the received a, the whole held b and the received c.
  const tabs = received.map((tab) => (tab.content?.length ? tab : (held.get(tab.id) ?? tab)));
  const [first] = tabs;
  // The first tab is the one that opens here, hence the fixed position 0.
  analytics.log(EventNames.PAGE_SUB_TAB_VIEWED, viewed(first, 0));
  const subLevelTabBarData = { tabBarId, selectedTabId: first?.id ?? '', tabs };
  // With no tabs at all, `first` is undefined and so is the content handed on; the selected id is
  // then an empty string.
  const shown = { ...showTabContent(state, subTabBarIndex, first && contentOf(first)), subLevelTabBarData };
  return withPills(withPricingOf(shown, first), selectedPillId);
}

function showTopLevelTab(
  state: DduiScreenState,
  tabs: readonly TabRecord[],
  { selectedTabId, tabBarIndex, selectedPillId, substitute = LOADING_GROUP }: ShownTab,
  services: ScreenActionServices,
): DduiScreenState {
  const { selectedItem: tab, position } = findSelectedItem(tabs, selectedTabId);
  // Undefined means that the content is still to come, while an empty array counts as loaded and
  // goes through `contentOf`.
  const isLoaded = tab?.content !== undefined;
  const content = isLoaded ? contentOf(tab) : substitute;
  // The order of the spread matters: the empty `tabBarId` is only a default for a bar that isn't
  // held yet, while tabs, index and selection replace the held ones.
  const bar = { tabBarId: '', ...state.topLevelTabBarData, tabs, index: tabBarIndex, selectedTabId: tab?.id ?? '' };
  const shown = {
    ...showTabContent(state, tabBarIndex, content, ComponentNames.SIMPLE_TAB_BAR),
    topLevelTabBarData: bar,
  };
  // Nothing is logged for a group that is still loading, and its pricing and pills are left alone.
  // The same function runs again when the content arrives and does the rest then.
  if (!isLoaded) return shown;
  // Before that of the filter, which is to name the group that it stands in.
  dduiAnalyticsHandler({
    eventName: EventNames.PAGE_TAB_VIEWED,
    payload: viewed(tab, position),
    logScreenParamKeys: { tabActive: tab.label },
    ...services,
  });
  // Has to search `shown`, since the list in `state` still has the content of the group before.
  const subTabBarIndex = findSubTabBar(shown.listData.items);
  return subTabBarIndex < 0
    ? withPills(withPricingOf(shown, tab), selectedPillId)
    : showFirstSubTab(shown, subTabBarIndex, selectedPillId, services);
}

/**
 * The payload names no pill, so a press on a group opens its pills from the first, unlike a
 * renewal, which passes on the selected pill.
 */
export const sportPageTopLevelTabBarClickAction: ScreenActionHandler<TabPress> = (state, { payload }, services) =>
  showTopLevelTab(state, state.topLevelTabBarData?.tabs ?? [], payload, services);

interface ReceivedTopLevelTabs extends Pick<ShownTab, 'tabBarIndex' | 'substitute'> {
  tabs: readonly TabRecord[];
  tabBarId?: string;
  /** Opens first. Once there is a selected tab, that one stays. */
  linkedTabId?: string;
}

export const sportPageReceiveTopLevelTabBarDataAction: ScreenActionHandler<ReceivedTopLevelTabs> = (
  state,
  { payload: { tabs, tabBarId = '', tabBarIndex, substitute, linkedTabId = '' } },
  services,
) => {
  if (tabs.length === 0) return state;
  // Before the first load both defaults apply: no current tab and nothing held.
  const { selectedTabId: current = '', tabs: heldTabs = [] } = state.topLevelTabBarData ?? {};
  const contentById = new Map(heldTabs.map((tab) => [tab.id, tab.content]));
  // Only `content` is taken from the held group; label and the rest are the received ones. If
  // nothing is held either, `content` becomes undefined, even where an empty array came, and the
  // substitute is shown.
  const groups = tabs.map((tab) => (tab.content?.length ? tab : { ...tab, content: contentById.get(tab.id) }));
  // An unselected bar has an empty string as its id, which `??` would let through, so `||` is
  // needed. With current empty and link b, b opens; with current a, a stays.
  const shown = {
    tabBarIndex,
    substitute,
    selectedTabId: current || linkedTabId,
    selectedPillId: state.pillBarData?.selectedPillId,
  };
  const next = showTopLevelTab(state, groups, shown, services);
  // `showTopLevelTab` keeps the held bar id, so the received one is written afterwards.
  return next.topLevelTabBarData ? { ...next, topLevelTabBarData: { ...next.topLevelTabBarData, tabBarId } } : next;
};

/**
 * Can run twice for one press: first without `tabDetails`, which may move only the selection, then
 * with them, which draws the content.
 */
export const sportPageSubLevelTabBarClickAction: ScreenActionHandler<TabPress & { tabDetails?: TabRecord }> = (
  state,
  { payload: { selectedTabId, tabBarIndex, tabDetails } },
  services,
) => {
  const { subLevelTabBarData, topLevelTabBarData } = state;
  if (!subLevelTabBarData) return state;
  // The position comes from the held tabs even when `tabDetails` supplies the tab itself.
  const { selectedItem, position } = findSelectedItem(subLevelTabBarData.tabs, selectedTabId);
  const tab = tabDetails ?? selectedItem;
  if (!tab) return state;
  const selected = { ...subLevelTabBarData, selectedTabId: tab.id };
  // Its content is on its way; until then the list stays.
  if (!tabDetails && !tab.content?.length) return { ...state, subLevelTabBarData: selected };

  const { analytics } = services;
  analytics.log(EventNames.PAGE_SUB_TAB_VIEWED, viewed(tab, position));
  // Puts the details into the bar, so that the next press on this tab finds its content without
  // them.
  const tabs = selected.tabs.map((held) => (held.id === tab.id ? tab : held));
  const shown = { ...showTabContent(state, tabBarIndex, contentOf(tab)), subLevelTabBarData: { ...selected, tabs } };
  const next = withPills(withPricingOf(shown, tab), state.pillBarData?.selectedPillId);
  // The filter event is sent only if the new content has a pill bar, and it names the selected
  // group, not the inner tab.
  if (findPillBar(next.listData.items) >= 0) {
    const topLevelTab = topLevelTabBarData?.tabs.find(({ id }) => id === topLevelTabBarData.selectedTabId);
    const payload = { tab: topLevelTab?.label };
    dduiAnalyticsHandler({ eventName: EventNames.MARKET_FILTER_APPLIED, payload, ...services });
  }
  return next;
};

type LoadedTabs = ScreenActionHandler<{ additionalTabsData: AdditionalTabs }>;

/** The content of groups that came without it. */
export const sportPageReceiveAdditionalTabsDataAction: LoadedTabs = (state, { payload }, services) => {
  const { topLevelTabBarData: bar, pillBarData } = state;
  if (!bar) return state;
  const tabs = addToTabs(bar.tabs, payload.additionalTabsData, ['content']);
  // Content for other groups is only stored: the list stays and no view is logged until one of
  // them is pressed.
  if (!payload.additionalTabsData[bar.selectedTabId]) return { ...state, topLevelTabBarData: { ...bar, tabs } };
  // The bar stores its place as `index`, while `showTopLevelTab` expects `tabBarIndex`; the
  // selected id comes along with the spread.
  const shown = { ...bar, tabBarIndex: bar.index, selectedPillId: pillBarData?.selectedPillId };
  return showTopLevelTab(state, tabs, shown, services);
};

/**
 * Stores without drawing, even for the selected tab. The attachments are kept along with the
 * content because `withPricingOf` reads them when the tab is pressed.
 */
export const sportPageReceiveSubLevelTabBarDataAction: LoadedTabs = (state, { payload }) => {
  const { subLevelTabBarData: bar } = state;
  if (!bar) return state;
  const tabs = addToTabs(bar.tabs, payload.additionalTabsData, ['content', 'marketAttachmentsData']);
  return { ...state, subLevelTabBarData: { ...bar, tabs } };
};

export const receivePassTheLegDataAction: ScreenActionHandler<{ data: readonly DataDrivenUiItem[] }> = (
  state,
  { payload },
  { analytics },
) => {
  // The items received are handed to `withList` as the whole list, not placed under a tab bar; the
  // tab data in the state is kept.
  analytics.log(EventNames.PASS_THE_LEG_MODAL_OPENED, PASS_THE_LEG_MODULE);
  return withList(state, payload.data);
};
