import { useWindowDimensions, View } from 'react-native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isWeb } from '#/config/platform/platformChecks';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import { getSportsbookRegion, isLoggedIn } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListPlace } from '../components/componentEntry';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import { DataDrivenUiControlledContent } from '../screenState/pageVocabulary';
import { LOADING_CONTENT } from '../screenState/tabBarActions';
import { registerTabForPolling } from './registerTabForPolling';
import { loadFirstTab } from './tabBarLoading';
import type { TabBarOptions } from './tabBarOptions';
import { onTabClick } from './tabPresses';
import { TabStrip, type TabStripProps } from './TabStrip';
import { useFollowTabLink } from './useFollowTabLink';

interface TabBarSettings
  extends
    Pick<TabStripProps, 'draw' | 'testID' | 'paddingTop'>,
    Pick<
      TabBarOptions,
      | 'personalizationToken'
      | 'isInPlay'
      | 'shouldEnrichTabBarResponseWithContextualRewardAnnotation'
      | 'shouldFetchAllTabs'
      | 'shouldUseTabDetailsForInitialLoad'
      | 'hasPlacesOfService'
      | 'includeSelectedTabContent'
    > {
  /** Of the bar. */
  id?: string;
  endpoint: string;
  /** Seconds. */
  pollingInterval: number;
  maxRequestRetryAttempts: number;
  retryDelayInMs: number;
  /** What a press does; some pages renew a tab by its details. */
  onPress?: typeof onTabClick;
}

const placeholders = LOADING_CONTENT.map(({ component }) => component);

/** What stands below the bar is the content of its tab, not placeholders for it or the bar's failure. */
function useIsLoaded(index: number) {
  const below = useDduiScreenContext().state.listData?.items[index + 1];
  return below !== undefined && below.onRetry === undefined && !placeholders.includes(below.component);
}

/** Keeps the end of the page out of sight for the moment before the tabs, or the placeholders of late ones, are there. */
function RoomForTabs({ index }: Pick<ListPlace, 'index'>) {
  const { height } = useWindowDimensions();
  const below = useDduiScreenContext().state.listData?.items[index + 1];
  const hasPlaceholders = below?.metadata?.[DataDrivenUiControlledContent.TAB_CONTROLLED];
  return hasPlaceholders ? null : <View style={{ height }} />;
}

/** The tabs of a page. What follows the bar in the list belongs to the selected one. */
export function BaseTabBarComponent({
  id,
  onPress = onTabClick,
  draw,
  testID,
  paddingTop,
  index,
  dispatch,
  dataDrivenUiKey,
  routeName: _routeName,
  ...settings
}: TabBarSettings & ListPlace) {
  const { methods, router } = useDependencies();
  const { state, dispatch: screenContextDispatch, ...instances } = useDduiScreenContext();
  const { isFirstComponentInstance, hasComponentInstance, removeFromComponentInstanceCounts } = instances;
  const region = useStateSelector(getSportsbookRegion);
  const isUserLoggedIn = useStateSelector(isLoggedIn);
  const isLoaded = useIsLoaded(index);
  // A recycling list draws the bar twice while it stays in sight: only one of them asks, and the answer is for both.
  const instanceKey = ['tabBar', settings.endpoint, id, settings.isInPlay].join('-');

  const options: TabBarOptions = {
    ...settings,
    tabBarId: id,
    index,
    dispatch,
    dataDrivenUiKey,
    screenContextDispatch,
    getDataDrivenContent: methods[HostType.GATEWAY_BASE_URL].getDataDrivenContent,
    region,
    isUserLoggedIn,
    isAlive: () => hasComponentInstance(instanceKey),
  };
  const { tabBarData } = state;
  const deepLinkId = useFollowTabLink(
    tabBarData?.tabs,
    (selectedTabId) => tabBarData && onPress(options, { selectedTabId, tabBarData }),
  );
  useWhenShown(instanceKey, (isBack) => {
    if (isFirstComponentInstance(instanceKey)) {
      // Who comes back to the page finds its tab as it was, and then what has changed.
      if (isBack && isLoaded) dispatch(registerTabForPolling(options, tabBarData?.selectedTabId, true));
      // A bar that takes the place of another goes on with its tab.
      else void loadFirstTab(options, { tabId: tabBarData?.selectedTabId, deepLinkId });
    }
    return () => removeFromComponentInstanceCounts(instanceKey);
  });

  if (!tabBarData?.tabs.length) return <RoomForTabs index={index} />;
  function press(selectedTabId: string) {
    onPress(options, { selectedTabId, tabBarData });
    const pressed = tabBarData?.tabs.find((tab) => tab.id === selectedTabId);
    // For the browser's address: a page that is loaded anew comes back to its tab.
    if (isWeb && pressed?.deepLinkId) router.updateTabParam(pressed.deepLinkId);
  }
  return <TabStrip tabBarData={tabBarData} draw={draw} testID={testID} paddingTop={paddingTop} onPress={press} />;
}
