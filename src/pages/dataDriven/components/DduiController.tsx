import { type ReactElement, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useStore } from 'react-redux';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useListColumnWidth } from '#/design-system/sportsbook/display/listColumn';
import { List } from '#/design-system/sportsbook/lists/List';
import { ListEmptyComponent } from '#/markets/list/ListEmptyComponent';
import { useIsStarting } from '#/navigation/appState/useIsStarting';
import useEnableNavScrollListToTop from '#/navigation/tabs/useEnableNavScrollListToTop';
import { RewardsSheet } from '#/rewards/sheet/RewardsSheet';
import { DduiControllerOrchestration } from '../DduiControllerOrchestration';
import { useRewardsSheetController } from '../rewards/useRewardsSheetController';
import { useIdsInView } from '../useIdsInView';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import type { DataDrivenUiItem } from '../screenState/screenStateTypes';
import { type TabbedList, useTabsBeginAtTop } from '../tabBars/useTabsBeginAtTop';
import { PageRow } from './PageRow';
import { getItemType, getKey, renderComponent } from './renderComponent';
import { renderMap } from './renderMap';

interface DduiControllerProps {
  items: readonly DataDrivenUiItem[];
  /** Above the page's own rows; scrolls with them. */
  head?: ReactElement;
  /** Placed over the page, not in its list. */
  positionedItems?: readonly DataDrivenUiItem[];
  routeName: RouteName;
  /** Names this instance of the page. */
  dataDrivenUiKey: string;
  /** Pages that may cover this one without stopping its refresh. */
  whitelist?: readonly RouteName[];
  /** What the page adds to an item before it is drawn. */
  transformItem?: (item: DataDrivenUiItem) => DataDrivenUiItem;
}

const asItIs = (item: DataDrivenUiItem) => item;
const noRoutes: readonly RouteName[] = [];

/** The app's start is over with the first odds: what stands below them follows. */
function upToFirstMarket(rows: readonly DataDrivenUiItem[]) {
  const index = rows.findIndex(({ component }) => component === 'MarketLayout');
  return index < 0 ? rows : rows.slice(0, index + 1);
}

/** A page that the gateway lays out: its list, and all that keeps it current. */
export function DduiController({
  items,
  head,
  positionedItems = [],
  routeName,
  dataDrivenUiKey,
  whitelist = noRoutes,
  transformItem = asItIs,
}: DduiControllerProps) {
  const { dispatch } = useStore();
  const { state, firstItems, dispatch: screenDispatch } = useDduiScreenContext();
  useWhenOpened(items, (data) => {
    const payload = { data };
    if (routeName === RouteNames.PASS_THE_LEG) screenDispatch({ type: 'receivePassTheLegDataAction', payload });
    else if (data !== firstItems) screenDispatch({ type: 'receiveDataAction', payload });
  });

  const list = useRef<FlatList<DataDrivenUiItem> & TabbedList>(null);
  useEnableNavScrollListToTop(list, [routeName]);
  useTabsBeginAtTop(list, state);

  const columnWidth = useListColumnWidth();
  const place = { routeName, dispatch, dataDrivenUiKey };
  const { items: allRows = [], stickyIndices: allSticky } = state.listData ?? {};
  const isStarting = useIsStarting();
  const rows = isStarting ? upToFirstMarket(allRows) : allRows;
  const stickyIndices = allSticky?.filter((index) => index < rows.length);
  // The tabs, and what stands above them, go from edge to edge.
  const [tabsIndex = -1] = stickyIndices ?? [];
  const { eventIds, marketIds, followView } = useIdsInView(rows, state.interestedPollingData);
  return (
    <Column fill backgroundColor="screen">
      <List
        items={rows}
        headerComponent={head}
        emptyComponent={items.length === 0 ? ListEmptyComponent : undefined}
        listRef={list}
        keyExtractor={getKey}
        getItemType={getItemType}
        stickyIndices={stickyIndices}
        handleViewableItemsChanged={followView}
        itemRenderer={(item, index) => {
          const row = <PageRow {...place} item={item} index={index} transformItem={transformItem} />;
          if (!columnWidth || index <= tabsIndex) return row;
          return (
            <Column width={columnWidth} alignSelf="center">
              {row}
            </Column>
          );
        }}
        useFlashList
        opensAtOnce={isStarting}
        fill
      />
      {positionedItems.map((item, index) => renderComponent(item, renderMap, {}, `${item.component}-${index}`))}
      <RewardsSheet {...useRewardsSheetController(dataDrivenUiKey)} />
      <DduiControllerOrchestration
        routeName={routeName}
        whitelist={whitelist}
        eventIds={eventIds}
        marketIds={marketIds}
        interestedPollingDataKey={`SDUI_INTERESTED_POLLING_DATA-${dataDrivenUiKey}`}
        dataDrivenUiKey={dataDrivenUiKey}
      />
    </Column>
  );
}
