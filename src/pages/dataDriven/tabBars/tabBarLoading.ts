import { trackNetworkRetryTriggered, trackPageEmptyStateDisplayed } from '#/analytics';
import { pauseUntilOnline } from '#/services/http/pause';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import { emptyState } from '../screenState/emptyContent';
import { ComponentKeys, ContentRoutes, DataDrivenUiControlledContent, PageName } from '../screenState/pageVocabulary';
import type { AdditionalTabs, DataDrivenUiItem, TabBarResponse, TabRecord } from '../screenState/screenStateTypes';
import { LOADING_CONTENT } from '../screenState/tabBarActions';
import { watchTabOnScreen } from './pressCounts';
import { registerTabForPolling } from './registerTabForPolling';
import type { TabBarOptions } from './tabBarOptions';
import { getTabBarContent, getTabDetails, type TabBarResult } from './tabBarRequests';

const ownedByTabs = { metadataKey: DataDrivenUiControlledContent.TAB_CONTROLLED, metadataValue: true };
const tabControlled = { [DataDrivenUiControlledContent.TAB_CONTROLLED]: true };

/** Before anything is known of the tabs themselves. */
const TAB_BAR_LOADING_CONTENT: readonly DataDrivenUiItem[] = [
  { component: 'TabBarLoadingSkeleton', metadata: tabControlled },
  ...LOADING_CONTENT,
];

export const DEFAULT_HOME_PAGE_EMPTY_STATE_CONTENT = emptyState(
  'emptyState.networkError.networkErrorTitle',
  'emptyState.networkError.networkErrorSubtitle',
);

interface Load {
  tabId?: string;
  deepLinkId?: string;
  /** Only the first load tries again by itself and ends in an empty state. */
  isInitialLoad?: boolean;
  retriesMade?: number;
  /** The customer reads that there is nothing: that stays until there is something. Rejects as long as there isn't. */
  isRecovery?: boolean;
}

/** So long do placeholders stand, however many requests are made meanwhile. */
const LONGEST_WAIT_IN_MS = 30_000;

export function findSelectedTab(
  tabs: readonly TabRecord[],
  { tabId, deepLinkId }: Pick<Load, 'tabId' | 'deepLinkId'>,
): string | undefined {
  if (tabId) return tabId;
  const linked = deepLinkId ? tabs.find((tab) => tab.deepLinkId === deepLinkId && tab.id) : undefined;
  const ordinary = tabs.find(({ metadata }) => !metadata?.conditionalTabComponentToRender);
  return linked?.id || ordinary?.id || tabs[0]?.id;
}

export const hasContent = (tab: TabRecord | undefined): tab is TabRecord => Boolean(tab?.content?.length);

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

async function showTabs(options: TabBarOptions, load: Load, response: TabBarResponse, isWanted: () => boolean) {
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
    if (!isWanted()) return;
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

const failureOf = ({ onRetry }: TabBarOptions) =>
  DEFAULT_HOME_PAGE_EMPTY_STATE_CONTENT.map((item) => ({ ...item, onRetry }));

/** Nothing has come: a first load tries again by itself, then says so. */
async function recoverFrom(result: TabBarResult, options: TabBarOptions, load: Load, isWanted: () => boolean) {
  const { screenContextDispatch, dataDrivenUiKey, index, maxRequestRetryAttempts, retryDelayInMs = 0 } = options;
  const { tabId, deepLinkId, isInitialLoad, isRecovery, retriesMade = 0 } = load;
  if (!isInitialLoad) {
    // In place of the former tab's, which the customer has left.
    options.dispatch(registerTabForPolling(options, tabId, true));
    return;
  }
  if (maxRequestRetryAttempts === undefined) return;
  if (isRecovery) throw new Error('The tabs could not be had.');
  if (retriesMade >= maxRequestRetryAttempts) {
    const emptyStateComponents = failureOf(options);
    screenContextDispatch({ type: 'insertEmptyStateAction', payload: { emptyStateComponents, index, ...ownedByTabs } });
    trackPageEmptyStateDisplayed(PageName.HOME, reportOf(options, result));
    options.dispatch(
      dataDrivenUiControllerSliceActions.registerPolling({
        dataDrivenUiKey,
        key: ComponentKeys.TAB_BAR,
        interval: options.pollingInterval,
        shouldPollImmediately: true,
        callback: () => loadData(options, { tabId, deepLinkId, isInitialLoad, isRecovery: true }),
      }),
    );
    return;
  }
  await pauseUntilOnline(retryDelayInMs);
  if (!isWanted()) return;
  trackNetworkRetryTriggered(String(options.endpoint), { ...reportOf(options, result), retryNumber: retriesMade + 1 });
  // The default tab: the one that was asked for may be what failed.
  await loadData(options, { isInitialLoad, retriesMade: retriesMade + 1 });
}

/** What the service sent can't be shown: that is a failure, too. */
async function tryToShowTabs(...request: Parameters<typeof showTabs>): Promise<boolean> {
  try {
    await showTabs(...request);
    return true;
  } catch (error) {
    errorReporting.captureException(error);
    return false;
  }
}

/** Loads the tabs and shows one of them: the one that is asked for, else the first. */
export async function loadData(options: TabBarOptions, load: Load = {}): Promise<void> {
  const { screenContextDispatch, index } = options;
  const { tabId, deepLinkId, isInitialLoad, isRecovery, retriesMade } = load;
  const isWanted = watchTabOnScreen(options);
  const loadingComponents = tabId || deepLinkId ? LOADING_CONTENT : TAB_BAR_LOADING_CONTENT;
  let isWaitSeen = isRecovery || Boolean(retriesMade);
  function showPlaceholders() {
    if (isWaitSeen) return;
    isWaitSeen = true;
    screenContextDispatch({ type: 'insertLoadingStateAction', payload: { loadingComponents, index, ...ownedByTabs } });
  }
  function endWaiting() {
    if (!isWanted()) return;
    screenContextDispatch({ type: 'endWaitingAction', payload: { index, emptyStateComponents: failureOf(options) } });
  }
  if (!retriesMade) setTimeout(endWaiting, LONGEST_WAIT_IN_MS);
  // Tabs that were asked for ahead are there at once: placeholders would be drawn for nothing.
  const waiting = setTimeout(showPlaceholders);

  const result = await getTabBarContent({
    ...options,
    tabId: tabId || deepLinkId,
    // Only the first load gets the content by itself afterwards.
    includeSelectedTabContent: isInitialLoad ? options.includeSelectedTabContent : undefined,
  });
  clearTimeout(waiting);
  if (!isWanted()) return;
  if (!result.isError && result.listOfTabsFromResponse.tabs?.length) {
    if (await tryToShowTabs(options, load, result.listOfTabsFromResponse, isWanted)) return;
  }
  showPlaceholders();
  await recoverFrom(result, options, load, isWanted);
}

/** Begins with a tab, and begins anew when the customer asks for it. */
export function loadFirstTab(options: TabBarOptions, load: Pick<Load, 'tabId' | 'deepLinkId'>): Promise<void> {
  const onRetry = () => void loadFirstTab(options, load);
  return loadData({ ...options, onRetry }, { ...load, isInitialLoad: true });
}
