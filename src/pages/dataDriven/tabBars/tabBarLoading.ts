import { trackNetworkRetryTriggered, trackPageEmptyStateDisplayed } from '#/analytics';
import type { AppDispatch } from '#/store/storeTypes';
import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import type { ScreenAction } from '../screenState/actionMap';
import { ComponentKeys, ContentRoutes, DataDrivenUiControlledContent, PageName } from '../screenState/pageVocabulary';
import type {
  AdditionalTabs,
  DataDrivenUiItem,
  TabBarData,
  TabBarResponse,
  TabRecord,
} from '../screenState/screenStateTypes';
import { LOADING_CONTENT } from '../screenState/tabBarActions';
import { countPress, watchTab } from './pressCounts';
import { enrichTab, getTabBarContent, getTabDetails, type TabBarResult, type TabBarSource } from './tabBarRequests';

const ownedByTabs = { metadataKey: DataDrivenUiControlledContent.TAB_CONTROLLED, metadataValue: true };
const tabControlled = { [DataDrivenUiControlledContent.TAB_CONTROLLED]: true };

/** Before anything is known of the tabs themselves. */
const TAB_BAR_LOADING_CONTENT: readonly DataDrivenUiItem[] = [
  { component: 'TabBarLoadingSkeleton', metadata: tabControlled },
  ...LOADING_CONTENT,
];

const emptyState = (title: string, subtitle: string): readonly DataDrivenUiItem[] => [
  { component: 'EmptyState', metadata: tabControlled, emptyStateConfig: { title, subtitle } },
];
export const DEFAULT_EMPTY_STATE_CONTENT = emptyState(
  'emptyState.emptyTabState.title',
  'emptyState.emptyTabState.subtitle',
);
export const DEFAULT_HOME_PAGE_EMPTY_STATE_CONTENT = emptyState(
  'emptyState.networkError.networkErrorTitle',
  'emptyState.networkError.networkErrorSubtitle',
);

/** One tab bar on one screen: where its tabs come from, and where they go. */
export interface TabBarOptions extends TabBarSource {
  screenContextDispatch(action: ScreenAction): void;
  dispatch: AppDispatch;
  /** The bar's place in the list. */
  index: number;
  dataDrivenUiKey: string;
  /** Seconds. */
  pollingInterval: number;
  /** Loads the others, too, so that a press shows them at once. */
  shouldFetchAllTabs?: boolean;
  shouldUseTabDetailsForInitialLoad?: boolean;
  includeSelectedTabContent?: boolean;
  maxRequestRetryAttempts?: number;
  retryDelayInMs?: number;
  region?: string;
  isUserLoggedIn?: boolean;
  /** Begins anew where the tabs could not be had. */
  onRetry?(): void;
  /** False once the screen has gone: nothing is done for it any more. */
  isAlive?(): boolean;
}

interface Load {
  tabId?: string;
  deepLinkId?: string;
  /** Only the first load tries again by itself and ends in an empty state. */
  isInitialLoad?: boolean;
  retriesMade?: number;
}

export function findSelectedTab(
  tabs: readonly TabRecord[],
  { tabId, deepLinkId }: Pick<Load, 'tabId' | 'deepLinkId'>,
): string | undefined {
  if (tabId) return tabId;
  const linked = deepLinkId ? tabs.find((tab) => tab.deepLinkId === deepLinkId && tab.id) : undefined;
  const ordinary = tabs.find(({ metadata }) => !metadata?.conditionalTabComponentToRender);
  return linked?.id || ordinary?.id || tabs[0]?.id;
}

/** The store's word to keep the tab fresh; it takes the place of the one for the tab before. */
export function registerTabForPolling(
  options: TabBarOptions,
  tabId: string | undefined,
  shouldPollImmediately = false,
) {
  const { dataDrivenUiKey, pollingInterval, screenContextDispatch, index, tabBarId } = options;
  return dataDrivenUiControllerSliceActions.registerPolling({
    dataDrivenUiKey,
    key: ComponentKeys.TAB_BAR,
    interval: pollingInterval,
    shouldPollImmediately,
    callback: async () => {
      const isSameTab = watchTab(dataDrivenUiKey);
      const { listOfTabsFromResponse: response, isError } = await getTabBarContent({
        ...options,
        tabId,
        includeSelectedTabContent: undefined,
      });
      // The loop asks again sooner; the list keeps what it shows.
      if (isError || !response.tabs) throw new Error('The tab could not be refreshed.');
      if (!isSameTab()) return;
      const tabBarData = { ...response, ...(tabBarId && { id: tabBarId }) };
      screenContextDispatch({
        type: 'receiveTabBarDataAction',
        payload: { tabBarData, selectedTabId: tabId, tabBarIndex: index },
      });
    },
  });
}

const hasContent = (tab: TabRecord | undefined): tab is TabRecord => Boolean(tab?.content?.length);

/** The tab that the customer sees has the device and the network to itself at first. */
const FIRST_TAB_TIME_IN_MS = 1000;

async function loadAdditionalTabs(options: TabBarOptions, { tabs = [] }: TabBarResponse, selectedId?: string) {
  await new Promise((resolve) => setTimeout(resolve, FIRST_TAB_TIME_IN_MS));
  if (options.isAlive?.() === false) return;
  const others = tabs.filter(({ id }) => id !== (selectedId ?? tabs[0]?.id));
  const loaded = await Promise.all(
    others.map(async (tab) => {
      if (options.shouldUseTabDetailsForInitialLoad) return getTabDetails(options, tab);
      const request = { ...options, tabId: tab.id, includeSelectedTabContent: undefined };
      const { listOfTabsFromResponse: response, isError } = await getTabBarContent(request);
      return isError ? undefined : response.tabs?.find(hasContent);
    }),
  );
  const additionalTabsData: AdditionalTabs = Object.fromEntries(loaded.flatMap((tab) => (tab ? [[tab.id, tab]] : [])));
  if (Object.keys(additionalTabsData).length === 0) return;
  options.screenContextDispatch({ type: 'receiveAdditionalTabsDataAction', payload: { additionalTabsData } });
}

async function showTabs(options: TabBarOptions, load: Load, response: TabBarResponse, isSameTab: () => boolean) {
  const { screenContextDispatch, index, endpoint = ContentRoutes.TABS, includeSelectedTabContent } = options;
  const { isInitialLoad = false } = load;
  const { tabs = [] } = response;
  const selectedTabId = findSelectedTab(tabs, load);
  screenContextDispatch({
    type: 'receiveTabBarDataAction',
    payload: {
      tabBarData: response,
      selectedTabId,
      tabBarIndex: index,
      isUserLoggedIn: options.isUserLoggedIn ?? false,
      isInitialLoad,
      endpoint,
      includeSelectedTabContent,
    },
  });
  if (options.shouldFetchAllTabs) void loadAdditionalTabs(options, response, selectedTabId);

  let isContentMissing = false;
  if (includeSelectedTabContent === false && isInitialLoad) {
    const selected = tabs.find(({ id }) => id === selectedTabId) ?? tabs[0];
    const details = selected && (await getTabDetails(options, selected, true));
    if (!isSameTab() || options.isAlive?.() === false) return;
    if (hasContent(details)) {
      screenContextDispatch({
        type: 'receiveTabDetailsDataAction',
        payload: { tabDetailsData: details, tabBarIndex: index },
      });
    } else isContentMissing = true;
  }
  options.dispatch(registerTabForPolling(options, selectedTabId, isContentMissing));
}

/** What went wrong, in words: never the request itself, which carries the session. */
const reportOf = ({ region, isUserLoggedIn }: TabBarOptions, { listOfTabsFromResponse }: TabBarResult) => ({
  previousResponseFromTabsEndpoint: JSON.stringify(listOfTabsFromResponse),
  ...(region && { region }),
  ...(isUserLoggedIn !== undefined && { isUserLoggedIn }),
});

/** Loads the tabs and shows one of them: the one that is asked for, else the first. */
export async function loadData(options: TabBarOptions, load: Load = {}): Promise<void> {
  const { screenContextDispatch, index, maxRequestRetryAttempts, retryDelayInMs = 0 } = options;
  const { tabId, deepLinkId, isInitialLoad, retriesMade = 0 } = load;
  const isSameTab = watchTab(options.dataDrivenUiKey);
  const loadingComponents = tabId || deepLinkId ? LOADING_CONTENT : TAB_BAR_LOADING_CONTENT;
  const showPlaceholders = () =>
    screenContextDispatch({ type: 'insertLoadingStateAction', payload: { loadingComponents, index, ...ownedByTabs } });
  // Tabs that were asked for ahead are there at once: placeholders would be drawn for nothing.
  const waiting = setTimeout(showPlaceholders);

  const result = await getTabBarContent({
    ...options,
    tabId: tabId || deepLinkId,
    // Only the first load gets the content by itself afterwards.
    includeSelectedTabContent: isInitialLoad ? options.includeSelectedTabContent : undefined,
  });
  clearTimeout(waiting);
  if (!isSameTab() || options.isAlive?.() === false) return;
  if (!result.isError && result.listOfTabsFromResponse.tabs?.length) {
    await showTabs(options, load, result.listOfTabsFromResponse, isSameTab);
    return;
  }
  showPlaceholders();
  if (!isInitialLoad) {
    // In place of the former tab's, which would take the customer back there.
    if (tabId) options.dispatch(registerTabForPolling(options, tabId, true));
    return;
  }
  if (maxRequestRetryAttempts === undefined) return;
  if (retriesMade >= maxRequestRetryAttempts) {
    const { onRetry } = options;
    const emptyStateComponents = DEFAULT_HOME_PAGE_EMPTY_STATE_CONTENT.map((item) => ({ ...item, onRetry }));
    screenContextDispatch({ type: 'insertEmptyStateAction', payload: { emptyStateComponents, index, ...ownedByTabs } });
    trackPageEmptyStateDisplayed(PageName.HOME, reportOf(options, result));
    return;
  }
  await new Promise((resolve) => setTimeout(resolve, retryDelayInMs));
  if (!isSameTab() || options.isAlive?.() === false) return;
  trackNetworkRetryTriggered(String(options.endpoint), { ...reportOf(options, result), retryNumber: retriesMade + 1 });
  // The default tab: the one that was asked for may be what failed.
  await loadData(options, { isInitialLoad, retriesMade: retriesMade + 1 });
}

interface TabPress {
  selectedTabId: string;
  tabBarData: TabBarData | undefined;
}

/** The press has drawn the new tab before the work begins. */
const afterPress = (work: () => Promise<void> | void) => void setTimeout(() => void work(), 0);

/** Shows a tab that is held and renews it at once; loads another one. */
export function onTabClick(options: TabBarOptions, { selectedTabId, tabBarData }: TabPress) {
  if (tabBarData?.selectedTabId === selectedTabId) return;
  countPress(options.dataDrivenUiKey);
  const { screenContextDispatch, index, dispatch } = options;
  afterPress(() => {
    const tab = tabBarData?.tabs.find(({ id }) => id === selectedTabId);
    if (!hasContent(tab)) return loadData(options, { tabId: selectedTabId });
    screenContextDispatch({ type: 'tabBarClickAction', payload: { selectedTabId, tabBarIndex: index } });
    dispatch(registerTabForPolling(options, selectedTabId, true));
    return undefined;
  });
}

/** The same for pages whose tabs have details of their own: those follow what is held. */
export function onTabClickWithDetails(options: TabBarOptions, { selectedTabId, tabBarData }: TabPress) {
  if (tabBarData?.selectedTabId === selectedTabId) return;
  countPress(options.dataDrivenUiKey);
  const { screenContextDispatch, index, dispatch } = options;
  const isSameTab = watchTab(options.dataDrivenUiKey);
  afterPress(async () => {
    const tabPosition = tabBarData?.tabs.findIndex(({ id }) => id === selectedTabId) ?? -1;
    const tab = tabBarData?.tabs[tabPosition];
    const reload = (tabId?: string) => loadData(options, { tabId });
    if (!hasContent(tab)) return reload(selectedTabId);

    screenContextDispatch({ type: 'tabBarClickAction', payload: { selectedTabId, tabBarIndex: index } });
    const details = await getTabDetails(options, tab);
    if (!isSameTab() || options.isAlive?.() === false) return undefined;
    if (!details) {
      // What the customer sees already stays.
      dispatch(registerTabForPolling(options, selectedTabId, true));
      return undefined;
    }
    if (!hasContent(details)) return reload();
    const isEnriched = options.shouldEnrichTabBarResponseWithContextualRewardAnnotation;
    const tabDetailsData = isEnriched ? enrichTab(details, details) : details;
    screenContextDispatch({
      type: 'receiveTabDetailsDataAction',
      payload: { tabDetailsData, tabBarIndex: index, tabPosition },
    });
    dispatch(registerTabForPolling(options, selectedTabId));
    return undefined;
  });
}
