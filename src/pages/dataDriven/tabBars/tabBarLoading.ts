import { trackNetworkRetryTriggered, trackPageEmptyStateDisplayed } from '#/analytics';
import { pauseUntilOnline } from '#/services/http/pause';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import { emptyState } from '../screenState/emptyContent';
import { findSelectedItem, findSelectedTab } from '../screenState/findSelectedItem';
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

const failureOf = ({ onRetry }: TabBarOptions) =>
  DEFAULT_HOME_PAGE_EMPTY_STATE_CONTENT.map((item) => ({ ...item, onRetry }));

interface Load {
  tabId?: string;
  deepLinkId?: string;
  /** Only the first load tries again by itself and ends in an empty state. */
  isInitialLoad?: boolean;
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

  const { selectedItem: selected } = findSelectedItem(tabs, selectedTabId);
  // Where the list came with that of a tab which can't be used, the first refresh brings it.
  let isContentMissing = isInitialLoad && !selected?.content;
  if (includeSelectedTabContent === false && isInitialLoad) {
    const details = selected && (await getTabDetails(options, selected, true));
    if (!isWanted()) return;
    isContentMissing = !hasContent(details);
    if (hasContent(details)) {
      screenContextDispatch({
        type: 'receiveTabDetailsDataAction',
        payload: { tabDetailsData: details, tabBarIndex: index },
      });
    }
  }
  options.dispatch(registerTabForPolling(options, selectedTabId, isContentMissing));
}

const askForTabs = (options: TabBarOptions, { tabId, deepLinkId, isInitialLoad }: Load) =>
  getTabBarContent({
    ...options,
    tabId: tabId || deepLinkId,
    // Only the first load gets the content by itself afterwards.
    includeSelectedTabContent: isInitialLoad ? options.includeSelectedTabContent : undefined,
  });

/** Whether nothing is left to do: the answer shows, or the customer has gone on. */
async function settle(options: TabBarOptions, load: Load, answer: TabBarResult, isWanted: () => boolean) {
  if (!isWanted()) return true;
  if (answer.isError || !answer.listOfTabsFromResponse.tabs?.length) return false;
  try {
    await showTabs(options, load, answer.listOfTabsFromResponse, isWanted);
    return true;
  } catch (error) {
    // What the service sent can't be shown: that is a failure, too.
    errorReporting.captureException(error);
    return false;
  }
}

/** So long do placeholders stand, however many requests are made meanwhile. */
const LONGEST_WAIT_IN_MS = 30_000;

/** Placeholders, and what takes their place when nothing comes. */
function beginWaiting(options: TabBarOptions, { tabId, deepLinkId }: Load, isWanted: () => boolean) {
  const { screenContextDispatch, index } = options;
  const loadingComponents = tabId || deepLinkId ? LOADING_CONTENT : TAB_BAR_LOADING_CONTENT;
  let isSeen = false;
  function showPlaceholders() {
    if (isSeen) return;
    isSeen = true;
    screenContextDispatch({ type: 'insertLoadingStateAction', payload: { loadingComponents, index, ...ownedByTabs } });
  }
  setTimeout(() => {
    if (!isWanted()) return;
    screenContextDispatch({ type: 'endWaitingAction', payload: { index, emptyStateComponents: failureOf(options) } });
  }, LONGEST_WAIT_IN_MS);
  // Tabs that were asked for ahead are there at once: placeholders would be drawn for nothing.
  const timer = setTimeout(showPlaceholders);
  return { showPlaceholders, callOff: () => clearTimeout(timer) };
}

/** What went wrong, in words: never the request itself, which carries the session. */
const reportOf = ({ region, isUserLoggedIn }: TabBarOptions, { listOfTabsFromResponse }: TabBarResult) => ({
  previousResponseFromTabsEndpoint: JSON.stringify(listOfTabsFromResponse),
  ...(region && { region }),
  ...(isUserLoggedIn !== undefined && { isUserLoggedIn }),
});

/** For who asks again: the tab that was asked for may be what failed. */
const defaultTab: Load = { isInitialLoad: true };

/** Several requests have failed by then: the next one gives the service a moment. */
const PAUSE_AFTER_FAILURE_IN_S = 5;

/** The customer reads that there is nothing: that stays until there is something. */
function showFailure(options: TabBarOptions, failure: TabBarResult) {
  const { screenContextDispatch, index, dataDrivenUiKey } = options;
  const emptyStateComponents = failureOf(options);
  screenContextDispatch({ type: 'insertEmptyStateAction', payload: { emptyStateComponents, index, ...ownedByTabs } });
  trackPageEmptyStateDisplayed(PageName.HOME, reportOf(options, failure));
  options.dispatch(
    dataDrivenUiControllerSliceActions.registerPolling({
      dataDrivenUiKey,
      key: ComponentKeys.TAB_BAR,
      interval: PAUSE_AFTER_FAILURE_IN_S,
      shouldPollImmediately: false,
      async callback() {
        const isWanted = watchTabOnScreen(options);
        const answer = await askForTabs(options, defaultTab);
        if (!(await settle(options, defaultTab, answer, isWanted))) throw new Error('The tabs could not be had.');
      },
    }),
  );
}

async function tryAgain(options: TabBarOptions, firstFailure: TabBarResult, isWanted: () => boolean) {
  const { maxRequestRetryAttempts, retryDelayInMs = 0, endpoint } = options;
  if (maxRequestRetryAttempts === undefined) return;
  let failure = firstFailure;
  for (let retryNumber = 1; retryNumber <= maxRequestRetryAttempts; retryNumber += 1) {
    await pauseUntilOnline(retryDelayInMs);
    if (!isWanted()) return;
    trackNetworkRetryTriggered(String(endpoint), { ...reportOf(options, failure), retryNumber });
    failure = await askForTabs(options, defaultTab);
    if (await settle(options, defaultTab, failure, isWanted)) return;
  }
  showFailure(options, failure);
}

/** Loads the tabs and shows one of them: the one that is asked for, else the first. */
export async function loadData(options: TabBarOptions, load: Load = {}): Promise<void> {
  const isWanted = watchTabOnScreen(options);
  const wait = beginWaiting(options, load, isWanted);
  const answer = await askForTabs(options, load);
  wait.callOff();
  if (await settle(options, load, answer, isWanted)) return;
  wait.showPlaceholders();
  if (load.isInitialLoad) await tryAgain(options, answer, isWanted);
  // In place of the former tab's, which the customer has left.
  else options.dispatch(registerTabForPolling(options, load.tabId, true));
}

/** Begins with a tab, and begins anew when the customer asks for it. */
export function loadFirstTab(options: TabBarOptions, load: Pick<Load, 'tabId' | 'deepLinkId'>): Promise<void> {
  const onRetry = () => void loadFirstTab(options, load);
  return loadData({ ...options, onRetry }, { ...load, isInitialLoad: true });
}
