import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { Tab } from '#/content-components/pills/Tab';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { getSportsbookRegion, isLoggedIn } from '#/config/session/sessionSelectors';
import { Box } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import { calculateOffsetPosition, type TabLayout } from '#/navigation/contentTabs/offsetPosition';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useRecovery } from '../../unavailable/useRecovery';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import type { TabBarData, TabRecord } from '../screenState/screenStateTypes';
import { loadData, onTabClick, type TabBarOptions } from './tabBarLoading';
import type { ListPlace } from '../components/componentEntry';
import { mapStringIconToComponent } from '../components/pageIcons';

export interface TabBarSettings extends Pick<
  TabBarOptions,
  | 'personalizationToken'
  | 'isInPlay'
  | 'shouldEnrichTabBarResponseWithContextualRewardAnnotation'
  | 'shouldFetchAllTabs'
  | 'shouldUseTabDetailsForInitialLoad'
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
  draw?: DrawTab;
  testID?: string;
  paddingTop?: BoxProps['pt'];
}

export type DrawTab = (
  tab: TabRecord,
  press: () => void,
  isSelected: boolean,
  /** Leads to another tab of the bar. */
  pressTab: (tabId: string) => void,
) => ReactNode;

export const drawTab: DrawTab = ({ id, label, icon, count }, press, isSelected) => (
  <Tab
    id={id}
    label={label}
    icon={mapStringIconToComponent(icon, 20)}
    count={count}
    selected={isSelected}
    onTabClick={press}
  />
);

interface TabStripProps {
  tabBarData: TabBarData;
  onPress(tabId: string): void;
  draw?: DrawTab;
  testID?: string;
  paddingTop?: BoxProps['pt'];
}

/** The tabs themselves, with the selected one in sight. */
export function TabStrip({ tabBarData, onPress, draw = drawTab, testID, paddingTop }: TabStripProps) {
  const { selectedTabId, tabs } = tabBarData;
  const { setTabBarScrollPos, tabBarScrollPosRef } = useDduiScreenContext().scrollPosTracking;
  const strip = useRef<ScrollView>(null);
  const [layouts, setLayouts] = useState<Readonly<Record<string, TabLayout>>>({});
  const offset = calculateOffsetPosition(selectedTabId, layouts);
  useEffect(() => {
    // The first tab leaves the strip where it is.
    if (offset <= 0) return;
    strip.current?.scrollTo({ x: offset });
    setTabBarScrollPos(offset);
  }, [offset, setTabBarScrollPos]);
  return (
    <Box
      width="100%"
      bg="backgroundSurface"
      pt={paddingTop}
      borderBottomWidth="borderWidthDefault"
      borderColor="borderSubtle"
      testID={testID}
    >
      <ScrollList
        data={tabs}
        scrollRef={strip}
        showsShadow
        onReadyToScroll={() => strip.current?.scrollTo({ x: tabBarScrollPosRef.current, animated: false })}
        dataRenderer={(tab) => (
          <Box
            key={`tab-${tab.id}`}
            testID={`tab-${tab.id}`}
            onLayout={({ nativeEvent: { layout } }) => setLayouts((known) => ({ ...known, [tab.id]: layout }))}
          >
            {draw(tab, () => onPress(tab.id), tab.id === selectedTabId, onPress)}
          </Box>
        )}
      />
    </Box>
  );
}

/** The bar's failure still stands below it. */
const useHasFailed = (index: number) => useDduiScreenContext().state.listData?.items[index + 1]?.onRetry !== undefined;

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
  const { methods } = useDependencies();
  const { state, dispatch: screenContextDispatch, ...instances } = useDduiScreenContext();
  const { isFirstComponentInstance, hasComponentInstance, removeFromComponentInstanceCounts } = instances;
  const region = useStateSelector(getSportsbookRegion);
  const isUserLoggedIn = useStateSelector(isLoggedIn);
  const hasFailed = useHasFailed(index);
  const { tab: deepLinkId } = useScreenRouteParams<{ tab?: string }>();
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
    onRetry: load,
  };
  function load() {
    void loadData(options, { isInitialLoad: true, deepLinkId });
  }
  const loadFirst = useEffectEvent(load);

  useEffect(() => {
    if (isFirstComponentInstance(instanceKey)) loadFirst();
    return () => removeFromComponentInstanceCounts(instanceKey);
  }, [instanceKey, isFirstComponentInstance, removeFromComponentInstanceCounts]);

  useRecovery(hasFailed, load, settings.pollingInterval * 1000);

  const { tabBarData } = state;
  // A link may name a tab of a page that is open already. The first load follows the one that the page was opened by.
  const followedLink = useRef(deepLinkId);
  const followLink = useEffectEvent(() => {
    if (followedLink.current === deepLinkId) return;
    followedLink.current = deepLinkId;
    const linked = deepLinkId && tabBarData?.tabs.find((tab) => tab.deepLinkId === deepLinkId);
    if (linked) onPress(options, { selectedTabId: linked.id, tabBarData });
  });
  useEffect(() => followLink(), [deepLinkId]);

  if (!tabBarData?.tabs.length) return null;
  return (
    <TabStrip
      tabBarData={tabBarData}
      draw={draw}
      testID={testID}
      paddingTop={paddingTop}
      onPress={(selectedTabId) => onPress(options, { selectedTabId, tabBarData })}
    />
  );
}
