/*
 * Shows the tabs below a sport page's selected group as filter buttons and keeps the pressed one
 * fresh. The tabs come from subLevelTabBarData in the screen's state, and what is fetched goes
 * back there. A new tabBarId has the tabs without content fetched together; a press selects its
 * tab at once and registers a polling callback that brings the details.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FilterButton } from '#/content-components/chips/FilterButton';
import { Box } from '#/design-system/talvora';
import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import type { ListPlace } from '../components/componentEntry';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import { ComponentKeys } from '../screenState/pageVocabulary';
import type { TabRecord } from '../screenState/screenStateTypes';
import { countPress, watchTab } from './pressCounts';
import { type DrawTab, TabStrip } from './TabStrip';
import { useSportTabs } from './useSportTabs';

/** The first one begins where the page's texts do. */
const drawFilterOf =
  (tabs: readonly TabRecord[]): DrawTab =>
  (tab, press, isSelected) => (
    <Box ml={tab.id === tabs[0]?.id ? 'space3' : 'space0'} px="space1" py="space2">
      <FilterButton label={tab.label} selected={isSelected} onPress={press} />
    </Box>
  );

interface SportPageSubLevelTabBarProps extends ListPlace {
  /** Seconds. */
  pollingInterval: number;
}

/** The tabs of the selected group, as filters. */
export function SportPageSubLevelTabBar({
  index,
  dispatch,
  dataDrivenUiKey,
  pollingInterval,
}: SportPageSubLevelTabBarProps) {
  const { state, dispatch: screenDispatch } = useDduiScreenContext();
  const { getTab } = useSportTabs();
  const tabBarData = state.subLevelTabBarData;
  const isShown = useRef(true);

  const loadOthers = useEffectEvent(async () => {
    const others = tabBarData?.tabs.filter(({ id, content }) => id !== tabBarData.selectedTabId && !content?.length);
    const loaded = await Promise.all((others ?? []).map(getTab));
    // Leaves out tabs that couldn't be had or came empty: from [undefined, { id: 'a', content: [x]
    // }] only the pair for 'a' is left.
    const tabs = loaded.flatMap((tab) => (tab?.content?.length ? [[tab.id, tab] as const] : []));
    if (tabs.length === 0 || !isShown.current) return;
    screenDispatch({
      type: 'sportPageReceiveSubLevelTabBarDataAction',
      payload: { additionalTabsData: Object.fromEntries(tabs) },
    });
  });
  // Depends on the id and not on the data, because loadOthers changes the data itself and would
  // start again, asking anew for the tabs that came empty. The ref is set to true here since the
  // cleanup of the run before has set it to false.
  useEffect(() => {
    isShown.current = true;
    void loadOthers();
    return () => {
      isShown.current = false;
    };
  }, [tabBarData?.tabBarId]);

  const show = (selectedTabId: string, tabDetails?: TabRecord) =>
    screenDispatch({
      type: 'sportPageSubLevelTabBarClickAction',
      payload: { selectedTabId, tabBarIndex: index, tabDetails },
    });

  function press(selectedTabId: string) {
    const tab = tabBarData?.tabs.find(({ id }) => id === selectedTabId);
    if (!tab || selectedTabId === tabBarData?.selectedTabId) return;
    countPress(dataDrivenUiKey);
    show(selectedTabId);
    // The refresh of the groups is registered under the same key, so this one takes its place.
    dispatch(
      dataDrivenUiControllerSliceActions.registerPolling({
        dataDrivenUiKey,
        key: ComponentKeys.TAB_BAR,
        interval: pollingInterval,
        shouldPollImmediately: true,
        callback: async () => {
          const isSameTab = watchTab(dataDrivenUiKey);
          const details = await getTab(tab);
          // The rejection is how the polling loop learns of the failure.
          if (!details) throw new Error('The tab could not be had.');
          // An empty list passes this check and is shown; an answer without the field changes
          // nothing.
          if (details.content && isSameTab()) show(selectedTabId, details);
        },
      }),
    );
  }
  if (!tabBarData?.tabs.length) return null;
  return (
    <TabStrip
      // The filters of each group begin with the first.
      key={tabBarData.tabBarId}
      keepsPlace={false}
      tabBarData={tabBarData}
      draw={drawFilterOf(tabBarData.tabs)}
      onPress={press}
      testID="sport-page-sub-level-tab-bar"
    />
  );
}
