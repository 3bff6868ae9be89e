import type { TabBarData } from '../screenState/screenStateTypes';
import { countPress, watchTabOnScreen } from './pressCounts';
import { registerTabForPolling } from './registerTabForPolling';
import { hasContent, loadData } from './tabBarLoading';
import type { TabBarOptions } from './tabBarOptions';
import { getTabDetails } from './tabBarRequests';

interface TabPress {
  selectedTabId: string;
  tabBarData: TabBarData | undefined;
}

/** The press has drawn the new tab before the work begins; the next press takes its place. */
function afterPress(options: TabBarOptions, work: (isWanted: () => boolean) => Promise<void> | void) {
  countPress(options.dataDrivenUiKey);
  const isWanted = watchTabOnScreen(options);
  setTimeout(() => isWanted() && void work(isWanted), 0);
}

/** Shows a tab that is held and renews it at once; loads another one. */
export function onTabClick(options: TabBarOptions, { selectedTabId, tabBarData }: TabPress) {
  if (tabBarData?.selectedTabId === selectedTabId) return;
  const { screenContextDispatch, index, dispatch } = options;
  afterPress(options, () => {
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
  const { screenContextDispatch, index, dispatch } = options;
  afterPress(options, async (isWanted) => {
    const place = tabBarData?.tabs.findIndex(({ id }) => id === selectedTabId) ?? -1;
    const tab = tabBarData?.tabs[place];
    const reload = (tabId?: string) => loadData(options, { tabId });
    if (!hasContent(tab)) return reload(selectedTabId);

    screenContextDispatch({ type: 'tabBarClickAction', payload: { selectedTabId, tabBarIndex: index } });
    const details = await getTabDetails(options, tab);
    if (!isWanted()) return undefined;
    if (!details) {
      // What the customer sees already stays.
      dispatch(registerTabForPolling(options, selectedTabId, true));
      return undefined;
    }
    if (!hasContent(details)) return reload();
    screenContextDispatch({
      type: 'receiveTabDetailsDataAction',
      payload: {
        tabDetailsData: details,
        tabBarIndex: index,
        tabPosition: options.hasPlacesOfService ? undefined : place,
      },
    });
    dispatch(registerTabForPolling(options, selectedTabId));
    return undefined;
  });
}
