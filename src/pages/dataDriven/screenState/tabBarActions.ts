/*
 * Works out the next screen state for a page with one tab bar, and holds the steps that the
 * sport's page shares. Whenever a tab is shown, the path is the same: `showTabContent` exchanges
 * the items under the bar, `createUpdatedState` records tabs and selection and lets
 * `withPricingOf` exchange the records and polled ids, and the pills are set last, from the
 * resulting state. Tabs loaded ahead skip this path: they are merged into the bar's data and are
 * drawn only when pressed.
 */
import { EventNames } from '#/analytics';
import { dduiAnalyticsHandler, generatePageTabViewedAnalytics, PASS_THE_LEG_MODULE, positionOf } from './dduiAnalytics';
import { contentOf } from './emptyContent';
import { findSelectedItem } from './findSelectedItem';
import { findTabBar, replaceControlledItems, withList } from './listData';
import { type ComponentNames, ContentRoutes, DataDrivenUiControlledContent, DDUI_PAGES } from './pageVocabulary';
import { getCarouselAttachments, getPillBarStateUpdate, mergeIds, selectFirstPill } from './pillBar';
import type {
  AdditionalTabs,
  DataDrivenUiItem,
  DduiScreenState,
  ScreenActionHandler,
  ScreenActionServices,
  TabBarResponse,
  TabRecord,
} from './screenStateTypes';

const { TAB_CONTROLLED } = DataDrivenUiControlledContent;

/**
 * Each flag becomes a metadata key set to true. `TAB_CONTROLLED` is the flag that `showTabContent`
 * replaces by, so a placeholder without it wouldn't count as belonging to the tab.
 */
const placeholder = (component: string, ...flags: DataDrivenUiControlledContent[]): DataDrivenUiItem => ({
  component,
  metadata: Object.fromEntries(flags.map((flag) => [flag, true])),
});
/**
 * Market placeholders belong to the pill as well as to the tab, while that of the pill bar itself
 * belongs to the tab alone.
 */
const underPills = [DataDrivenUiControlledContent.PILL_CONTROLLED, TAB_CONTROLLED];

/** Stands under the tabs until the content of one is there. */
export const LOADING_CONTENT: readonly DataDrivenUiItem[] = [
  placeholder('PillBarLoadingSkeleton', TAB_CONTROLLED),
  placeholder('MarketHeaderLoadingSkeleton', ...underPills),
  ...Array.from({ length: 5 }, () => placeholder('MarketLayoutLoadingSkeleton', ...underPills)),
];

/**
 * `bar` tells which kind of bar to look for near the index; the handlers for a page with a single
 * bar leave it out.
 */
export function showTabContent(
  state: DduiScreenState,
  tabBarIndex: number,
  content: readonly DataDrivenUiItem[] | undefined,
  bar?: ComponentNames,
) {
  const { items } = state.listData;
  return withList(state, replaceControlledItems(items, findTabBar(items, tabBarIndex, bar), content, TAB_CONTROLLED));
}

/** What the tab shows is stored and polled; nothing of the tab before it. */
export function withPricingOf(state: DduiScreenState, tab: TabRecord | undefined): DduiScreenState {
  // An undefined tab yields empty records and empty id lists, so the members of `pricingData` are
  // there in either case.
  const { events, competitions, sportsBookMarkets } = tab?.marketAttachmentsData ?? {};
  // The carousel's records are spread last and win for an id that both have: events 1 and 2 with a
  // carousel's 2 and 3 give 1, the carousel's 2, and 3. Its ids are polled only if the tab has an
  // id list of the same kind; otherwise that list is empty.
  const carousel = getCarouselAttachments(tab?.content);
  return {
    ...state,
    pricingData: {
      events: { ...events, ...carousel.events },
      competitions: { ...competitions, ...carousel.competitions },
      sportsBookMarkets: { ...sportsBookMarkets, ...carousel.markets },
    },
    interestedPollingData: {
      eventIds: Array.isArray(tab?.eventIds) ? mergeIds(tab.eventIds, carousel.eventIds) : [],
      marketIds: Array.isArray(tab?.marketIds) ? mergeIds(tab.marketIds, carousel.marketIds) : [],
    },
  };
}

function createUpdatedState(
  shown: DduiScreenState,
  response: TabBarResponse | undefined,
  tabs: readonly TabRecord[],
  selected: TabRecord | undefined,
): DduiScreenState {
  const { tabBarId = '', selectedTabId = '' } = shown.tabBarData ?? {};
  // Callers without a new list pass no response, and the bar keeps its id; an empty id in a
  // response does the same. Without a selected tab the former selection stays, though
  // `withPricingOf` still empties the records.
  const tabBarData = { tabBarId: response?.id || tabBarId, selectedTabId: selected?.id ?? selectedTabId, tabs };
  return withPricingOf({ ...shown, tabBarData }, selected);
}

function handleReceiveTabBarDataAnalytics(
  { page }: DduiScreenState,
  tab: TabRecord | undefined,
  isInitialLoad: boolean | undefined,
  services: ScreenActionServices,
) {
  // On the pass-the-leg page only the first load is logged, so renewals add nothing there. On
  // other pages each list that arrives logs a view of its selected tab.
  if (page !== DDUI_PAGES.PASS_THE_LEG) {
    const event = generatePageTabViewedAnalytics(tab?.label, tab?.metadata, positionOf(tab?.metadata));
    dduiAnalyticsHandler({ ...event, ...services });
  } else if (isInitialLoad) {
    services.analytics.log(EventNames.PASS_THE_LEG_GROUP_BUILD_OPENED, PASS_THE_LEG_MODULE);
  }
}

interface ReceivedTabBar {
  tabBarData?: TabBarResponse;
  selectedTabId?: string;
  tabBarIndex: number;
  isUserLoggedIn?: boolean;
  isInitialLoad?: boolean;
  endpoint?: string;
  includeSelectedTabContent?: boolean;
}

/**
 * The list of tabs has come, first or anew. Only the selected one is renewed: the others keep what they have loaded, but
 * for the figure beside their names.
 */
export const receiveTabBarDataAction: ScreenActionHandler<ReceivedTabBar> = (state, { payload }, services) => {
  const { tabBarData: response, selectedTabId, tabBarIndex, isInitialLoad, isUserLoggedIn, endpoint } = payload;
  const received = response?.tabs ?? [];
  const { selectedItem: selected } = findSelectedItem(received, selectedTabId);
  // With no tabs there is nothing to select: the state is returned as it was, before anything is
  // logged.
  if (!selected) return state;
  // Placeholders are for the first load only; a renewal without content goes through `contentOf`
  // instead. `includeSelectedTabContent` has to be exactly false to count, so leaving it out lets
  // the content decide.
  const isContentOnItsWay =
    isInitialLoad === true && (payload.includeSelectedTabContent === false || !selected.content);
  handleReceiveTabBarDataAnalytics(state, selected, isInitialLoad, services);

  const held = new Map(state.tabBarData?.tabs.map((tab) => [tab.id, tab]));
  // Held members overwrite received ones, except `count`, which is written last. Received b with
  // count 4 over a held b with count 2 and content gives the held content with count 4. The
  // selected tab is recognised by identity and taken as received.
  const tabs = received.map((tab) => (tab === selected ? tab : { ...tab, ...held.get(tab.id), count: tab.count }));
  const shown = showTabContent(state, tabBarIndex, isContentOnItsWay ? LOADING_CONTENT : contentOf(selected));
  const next = createUpdatedState(shown, response, tabs, selected);

  const onRender = response?.analytics?.onRender;
  // All four conditions must hold, so a renewal or a customer who isn't logged in sends no such
  // event.
  if (onRender && isInitialLoad && isUserLoggedIn && endpoint === ContentRoutes.TABS) {
    services.analytics.log(EventNames.HOME_PAGE_CONTENT_LOADED, { [onRender.key]: onRender.props });
  }
  return getPillBarStateUpdate(next, { tab: selected.label, tabPosition: positionOf(selected.metadata) }, services);
};

interface ReceivedTab {
  tabDetailsData: TabRecord;
  tabBarIndex: number;
  tabPosition?: number;
}

/** One tab has come whole. */
export const receiveTabDetailsDataAction: ScreenActionHandler<ReceivedTab> = (state, { payload }, services) => {
  const { tabDetailsData: details, tabBarIndex } = payload;
  const { label, metadata } = details;
  // A position given by the caller wins, even 0. Text such as '3' becomes the number 3; an empty
  // text stays undefined, where `Number` alone would make it 0.
  const tabPosition = payload.tabPosition ?? (metadata?.position ? Number(metadata.position) : undefined);
  dduiAnalyticsHandler({ ...generatePageTabViewedAnalytics(label, metadata, tabPosition), ...services });

  // Before the bar's data exists this gives an empty list, and only the details' content and id
  // are taken over.
  const tabs = state.tabBarData?.tabs.map((tab) => (tab.id === details.id ? details : tab)) ?? [];
  // The details become the selected tab, whichever was selected before.
  const next = createUpdatedState(showTabContent(state, tabBarIndex, details.content), undefined, tabs, details);
  return getPillBarStateUpdate(next, { tab: label, tabPosition }, services);
};

/** Tabs take over what was loaded ahead for them. */
export const addToTabs = (
  tabs: readonly TabRecord[],
  additionalTabs: AdditionalTabs,
  members: readonly ('content' | 'marketAttachmentsData')[],
): TabRecord[] =>
  tabs.map((tab) => {
    const loaded = additionalTabs[tab.id];
    // The named members are overwritten even where the loaded tab lacks them, and others, such as
    // the label, stay the tab's own. A tab for which nothing was loaded is returned as the same
    // object.
    return loaded ? { ...tab, ...Object.fromEntries(members.map((member) => [member, loaded[member]])) } : tab;
  });

export const receiveAdditionalTabsDataAction: ScreenActionHandler<{ additionalTabsData: AdditionalTabs }> = (
  state,
  { payload: { additionalTabsData } },
) => {
  if (!state.tabBarData) return state;
  // The list on screen and the pricing stay as they are, even if the selected tab is among those
  // loaded.
  const tabs = addToTabs(state.tabBarData.tabs, additionalTabsData, ['content', 'marketAttachmentsData']);
  return { ...state, tabBarData: { ...state.tabBarData, tabs } };
};

const GROUP_BUILD = 'Group Build';

/**
 * Tells the group tab from the event tabs by its label alone, so the text has to match exactly.
 */
function logGroupTab(tab: TabRecord | undefined, { analytics }: ScreenActionServices) {
  if (tab?.label === GROUP_BUILD) {
    analytics.log(EventNames.PASS_THE_LEG_GROUP_BUILD_OPENED, PASS_THE_LEG_MODULE);
    return;
  }
  // The tab stands for the first of its events, looked up in the tab's own attachments. Where
  // those are missing, the event is still logged, with undefined id and name.
  const event = tab?.marketAttachmentsData?.events?.[tab.eventIds?.[0] ?? ''];
  analytics.log(EventNames.PASS_THE_LEG_EVENT_SELECTED, {
    ...PASS_THE_LEG_MODULE,
    eventId: event?.eventId,
    eventName: event?.name,
    competitionId: tab?.competitionIds?.[0],
  });
}

/** A press on a tab whose content is here. The view is logged by what follows it: a refresh, or the tab's details. */
export const tabBarClickAction: ScreenActionHandler<{ selectedTabId: string; tabBarIndex: number }> = (
  state,
  { payload: { selectedTabId, tabBarIndex } },
  services,
) => {
  const tabs = state.tabBarData?.tabs ?? [];
  const { selectedItem: selected } = findSelectedItem(tabs, selectedTabId);
  if (state.page === DDUI_PAGES.PASS_THE_LEG) logGroupTab(selected, services);
  // The content is passed on as held, without `contentOf` or placeholders, so loading has to be
  // handled by the caller.
  const shown = showTabContent(state, tabBarIndex, selected?.content);
  // A press names no pill to keep, so the pills start again from the first.
  return selectFirstPill(createUpdatedState(shown, undefined, tabs, selected));
};
