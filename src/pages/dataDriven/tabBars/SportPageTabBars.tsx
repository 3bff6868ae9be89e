/*
 * Draws the two tab bars of a sport's page and keeps them fresh. The upper bar loads the groups
 * into the screen's state; the lower one reads the selected group's tabs from that state, fetches
 * those without content and refreshes the one that is pressed. Both register their polling under
 * the same key, so the refresh of the groups and that of a filter take each other's place. A press
 * is counted with countPress, and a request asks watchTab's function before it stores its answer,
 * so a late one can be dropped.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pill } from '#/content-components/pills/Pill';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { Box } from '#/design-system/talvora';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import { FailedPage } from '../../unavailable/FailedPage';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import { ComponentKeys, ContentRoutes } from '../screenState/pageVocabulary';
import type { TabBarResponse, TabRecord } from '../screenState/screenStateTypes';
import { countPress, watchTab } from './pressCounts';
import type { ListPlace } from '../components/componentEntry';
import { SportPageTabsLoadingSkeleton } from '../components/pageSkeletons';
import { type DrawTab, TabStrip } from './BaseTabBarComponent';

// A sport's page has groups of tabs, and the tabs of the selected group as filters below them.

interface SportBarProps extends ListPlace {
  /** Seconds. */
  pollingInterval: number;
}

/**
 * The two requests fail differently: getTabs rejects and leaves the catching to its caller, while
 * getTab resolves with undefined, so that one missing tab doesn't spoil a Promise.all over many.
 * An empty list of competitionIds is sent as undefined, just like a missing one.
 */
function useSportTabs() {
  const { getDataDrivenContent } = useDependencies().methods[HostType.GATEWAY_BASE_URL];
  return {
    getTabs: (tabBarId: string) =>
      getDataDrivenContent.fetch<TabBarResponse>(ContentRoutes.SPORT_PAGE_TOP_LEVEL_TAB_BAR, undefined, { tabBarId })
        .promise,
    /** Nothing when it can't be had. */
    getTab: ({ id, competitionIds, type }: TabRecord) =>
      getDataDrivenContent
        .fetch<TabRecord>(ContentRoutes.SPORT_PAGE_TAB_DETAILS, undefined, {
          tabId: id,
          competitionIds: competitionIds?.join(',') || undefined,
          tabType: type || undefined,
          includeMarketPrices: 'true',
        })
        .promise.catch(() => undefined),
  };
}

export function SportPageTopLevelTabBar({
  id,
  index,
  dispatch,
  dataDrivenUiKey,
  pollingInterval,
}: SportBarProps & { id: string }) {
  const { state, dispatch: screenDispatch } = useDduiScreenContext();
  const { getTabs } = useSportTabs();
  const [hasFailed, setHasFailed] = useState(false);
  const { tab: deepLinkId } = useScreenRouteParams<{ tab?: string }>();
  async function load() {
    // Has to come before the request, so that a press made while it is under way is noticed.
    const isSameTab = watchTab(dataDrivenUiKey);
    const answer = await getTabs(id).catch(() => undefined);
    // An answer without tabs counts as a failure. This is set before the check for a press, so
    // even an answer that is then dropped puts an end to an earlier failure.
    setHasFailed(!answer?.tabs?.length);
    if (!answer?.tabs?.length || !isSameTab()) return;
    const linked = deepLinkId ? answer.tabs.find((tab) => tab.deepLinkId === deepLinkId) : undefined;
    screenDispatch({
      type: 'sportPageReceiveTopLevelTabBarDataAction',
      payload: { tabs: answer.tabs, tabBarId: id, tabBarIndex: index, linkedTabId: linked?.id },
    });
  }
  // Asks for an immediate poll when there is nothing to show yet. A press on a group passes false,
  // as the groups are there already.
  const keepFresh = (shouldPollImmediately: boolean) =>
    dispatch(
      dataDrivenUiControllerSliceActions.registerPolling({
        dataDrivenUiKey,
        key: ComponentKeys.TAB_BAR,
        interval: pollingInterval,
        shouldPollImmediately,
        callback: load,
      }),
    );

  const tabBarData = state.topLevelTabBarData;
  const isMissing = !tabBarData?.tabs.length;
  // A list that recycles its rows draws the bar anew: what the customer has chosen since stays, and stays fresh.
  const begin = useEffectEvent(() => void (isMissing && keepFresh(true)));
  // The effect runs on mounting and for a new key, not when the tabs arrive; begin still reads
  // isMissing from the latest render.
  useEffect(() => begin(), [dataDrivenUiKey]);
  if (isMissing) {
    if (!hasFailed) return <SportPageTabsLoadingSkeleton />;
    return (
      <Box minHeight={400} justifyContent="center">
        <FailedPage
          onRetry={() => {
            // Puts the skeleton back while load runs. A failed request is caught inside load, so
            // its promise can be left alone.
            setHasFailed(false);
            void load();
          }}
        />
      </Box>
    );
  }
  return (
    <TabStrip
      tabBarData={tabBarData}
      testID="sport-page-top-level-tab-bar"
      onPress={(selectedTabId) => {
        // A press on the open group must not count, or an answer under way would be dropped for
        // nothing.
        if (selectedTabId === tabBarData.selectedTabId) return;
        countPress(dataDrivenUiKey);
        screenDispatch({
          type: 'sportPageTopLevelTabBarClickAction',
          payload: { selectedTabId, tabBarIndex: index },
        });
        // In the place of the refresh of a filter that the customer has left with its group.
        keepFresh(false);
      }}
    />
  );
}

export const SimpleTabBarComponent = (props: SportBarProps & { id: string }) =>
  props.routeName === RouteNames.SPORT ? <SportPageTopLevelTabBar {...props} /> : null;

/** The first one begins where the page's texts do. */
const drawFilterOf =
  (tabs: readonly TabRecord[]): DrawTab =>
  (tab, press, isSelected) => (
    <Box ml={tab.id === tabs[0]?.id ? 'space3' : 'space0'} px="space1" py="space2">
      <Pill label={tab.label} isActive={isSelected} onPress={press} />
    </Box>
  );

export function SportPageSubLevelTabBar({ index, dispatch, dataDrivenUiKey, pollingInterval }: SportBarProps) {
  const { state, dispatch: screenDispatch } = useDduiScreenContext();
  const { getTab } = useSportTabs();
  const tabBarData = state.subLevelTabBarData;
  // A ref, because loadOthers must see after its await whether the bar has gone in the meantime.
  const isShown = useRef(true);

  const loadOthers = useEffectEvent(async () => {
    const others = tabBarData?.tabs.filter(({ id, content }) => id !== tabBarData.selectedTabId && !content?.length);
    const loaded = await Promise.all((others ?? []).map(getTab));
    // Keeps only tabs that came with content, as pairs for Object.fromEntries. If three are asked
    // for, one fails and one is empty, a single pair is left.
    const tabs = loaded.flatMap((tab) => (tab?.content?.length ? [[tab.id, tab] as const] : []));
    if (tabs.length === 0 || !isShown.current) return;
    screenDispatch({
      type: 'sportPageReceiveSubLevelTabBarDataAction',
      payload: { additionalTabsData: Object.fromEntries(tabs) },
    });
  });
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
    // Without this, a press on the open filter would register its polling again and fetch at once.
    if (!tab || selectedTabId === tabBarData?.selectedTabId) return;
    countPress(dataDrivenUiKey);
    // Selects the filter before anything is fetched, so the press shows at once; the details
    // follow with the first poll.
    show(selectedTabId);
    dispatch(
      dataDrivenUiControllerSliceActions.registerPolling({
        dataDrivenUiKey,
        key: ComponentKeys.TAB_BAR,
        interval: pollingInterval,
        shouldPollImmediately: true,
        callback: async () => {
          // Taken anew at each poll, so an answer is measured against the presses made since its
          // own request.
          const isSameTab = watchTab(dataDrivenUiKey);
          const details = await getTab(tab);
          if (!details) throw new Error('The tab could not be had.');
          // An empty answer leaves the filter as it is, while a failed one has thrown above, which
          // tells the polling loop.
          if (details.content?.length && isSameTab()) show(selectedTabId, details);
        },
      }),
    );
  }
  if (!tabBarData?.tabs.length) return null;
  return (
    <TabStrip
      tabBarData={tabBarData}
      draw={drawFilterOf(tabBarData.tabs)}
      onPress={press}
      testID="sport-page-sub-level-tab-bar"
    />
  );
}
