import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from '#/design-system/talvora';
import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import type { ListPlace } from '../components/componentEntry';
import { SportPageTabsLoadingSkeleton } from '../components/pageSkeletons';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import type { TabRecord } from '../screenState/screenStateTypes';
import { ComponentKeys } from '../screenState/pageVocabulary';
import { countPress, watchTab } from './pressCounts';
import { type DrawTab, drawTab, TabStrip } from './TabStrip';
import { DEFAULT_HOME_PAGE_EMPTY_STATE_CONTENT } from './tabBarLoading';
import { useFollowTabLink } from './useFollowTabLink';
import { useSportTabs } from './useSportTabs';

/** There are only a few: they stand further apart than the tabs of other pages. */
const drawGroup: DrawTab = (tab, ...press) => <Box mx="space3">{drawTab({ ...tab, id: tab.label }, ...press)}</Box>;

interface SportPageTopLevelTabBarProps extends ListPlace {
  id: string;
  /** Seconds. */
  pollingInterval: number;
}

/** The groups of a sport's tabs. */
export function SportPageTopLevelTabBar({
  id,
  index,
  dispatch,
  dataDrivenUiKey,
  pollingInterval,
}: SportPageTopLevelTabBarProps) {
  const { state, dispatch: screenDispatch } = useDduiScreenContext();
  const { getTabs, getTab } = useSportTabs();
  /** In a row; nobody reads of a single one. */
  const [failures, setFailures] = useState(0);
  /** The service may send only the list of groups, or one of them whole. */
  async function loadContent(tabs: readonly TabRecord[], isWanted: () => boolean) {
    const missing = tabs.filter(({ content }) => !content?.length);
    if (missing.length === 0) return;
    const loaded = (await Promise.all(missing.map(getTab))).filter((tab) => tab !== undefined);
    if (loaded.length === 0) throw new Error('The groups have no content.');
    if (!isWanted()) return;
    const additionalTabsData = Object.fromEntries(
      loaded.map((tab) => [tab.id, { ...tab, content: tab.content ?? [] }]),
    );
    screenDispatch({ type: 'sportPageReceiveAdditionalTabsDataAction', payload: { additionalTabsData } });
  }
  async function load(failuresInARow: number) {
    const isSameTab = watchTab(dataDrivenUiKey);
    const { tabs = [] } = await getTabs(id);
    if (tabs.length === 0) throw new Error('The answer has no tabs.');
    if (!isSameTab()) return;
    const linked = deepLinkId ? tabs.find((tab) => tab.deepLinkId === deepLinkId) : undefined;
    const substitute = failuresInARow > 1 ? DEFAULT_HOME_PAGE_EMPTY_STATE_CONTENT : undefined;
    screenDispatch({
      type: 'sportPageReceiveTopLevelTabBarDataAction',
      payload: { tabs, tabBarId: id, tabBarIndex: index, substitute, linkedTabId: linked?.id },
    });
    await loadContent(tabs, isSameTab);
  }
  /** Tabs that can't be shown have failed, too. After a failure the loop asks again sooner. */
  const refresh = (failuresInARow = 0) =>
    load(failuresInARow).then(
      () => setFailures(0),
      (error: unknown) => {
        setFailures((count) => count + 1);
        throw error;
      },
    );
  const keepFresh = (shouldPollImmediately: boolean) =>
    dispatch(
      dataDrivenUiControllerSliceActions.registerPolling({
        dataDrivenUiKey,
        key: ComponentKeys.TAB_BAR,
        interval: pollingInterval,
        shouldPollImmediately,
        callback: refresh,
      }),
    );

  const tabBarData = state.topLevelTabBarData;
  const isMissing = !tabBarData?.tabs.length;
  function press(selectedTabId: string) {
    if (selectedTabId === tabBarData?.selectedTabId) return;
    countPress(dataDrivenUiKey);
    screenDispatch({ type: 'sportPageTopLevelTabBarClickAction', payload: { selectedTabId, tabBarIndex: index } });
    // In the place of the refresh of a filter that the customer has left with its group.
    keepFresh(!tabBarData?.tabs.find((tab) => tab.id === selectedTabId)?.content);
  }
  const deepLinkId = useFollowTabLink(tabBarData?.tabs, press);
  // A list that recycles its rows draws the bar anew: what the customer has chosen since stays, and stays fresh.
  const begin = useEffectEvent(() => void (isMissing && keepFresh(true)));
  useEffect(() => begin(), [dataDrivenUiKey]);
  if (isMissing) {
    if (failures < 2) return <SportPageTabsLoadingSkeleton />;
    return (
      <Box minHeight={400} justifyContent="center">
        <PageFailed
          onRetry={() => {
            setFailures(1);
            refresh().catch(() => undefined);
          }}
        />
      </Box>
    );
  }
  return <TabStrip tabBarData={tabBarData} draw={drawGroup} testID="sport-page-top-level-tab-bar" onPress={press} />;
}
