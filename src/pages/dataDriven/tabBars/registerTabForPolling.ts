import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import { findSelectedTab } from '../screenState/findSelectedItem';
import { ComponentKeys } from '../screenState/pageVocabulary';
import { watchTab } from './pressCounts';
import type { TabBarOptions } from './tabBarOptions';
import { getTabBarContent } from './tabBarRequests';

/** The store's word to keep the tab fresh; it takes the place of the one for the tab before. */
export function registerTabForPolling(
  options: TabBarOptions,
  tabId: string | undefined,
  shouldPollImmediately = false,
) {
  const { dataDrivenUiKey, pollingInterval, screenContextDispatch, index, tabBarId, dispatch } = options;
  // Until the next tab has a word of its own, this one goes on: it may no longer change what is shown.
  const isSameTab = watchTab(dataDrivenUiKey);
  return dataDrivenUiControllerSliceActions.registerPolling({
    dataDrivenUiKey,
    key: ComponentKeys.TAB_BAR,
    interval: pollingInterval,
    shouldPollImmediately,
    callback: async () => {
      const { listOfTabsFromResponse: response, isError } = await getTabBarContent({
        ...options,
        tabId,
        includeSelectedTabContent: undefined,
      });
      // The loop asks again sooner; the list keeps what it shows.
      if (isError || !response.tabs) throw new Error('The tab could not be refreshed.');
      if (!isSameTab()) return;
      const tabBarData = { ...response, ...(tabBarId && { id: tabBarId }) };
      const selectedTabId = findSelectedTab(response.tabs, { tabId });
      screenContextDispatch({
        type: 'receiveTabBarDataAction',
        payload: { tabBarData, selectedTabId, tabBarIndex: index },
      });
      // A tab may end under its reader. Should it come back, they stay where they are by then.
      if (tabId && selectedTabId !== tabId) dispatch(registerTabForPolling(options, selectedTabId, true));
    },
  });
}
