import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { RouteNames } from '#/config/routes/routeNames';
import { SpacerCell } from '#/design-system/shared/lists/SpacerCell';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { List } from '#/design-system/sportsbook/lists/List';
import type { ListProps } from '#/design-system/sportsbook/lists/listProps';
import useEnableNavScrollListToTop from '#/navigation/tabs/useEnableNavScrollListToTop';

const ownRoutes = [RouteNames.MY_BETS];

interface BetRow {
  key: string;
  kind: string;
  /** Absent for rows that belong to no bet. */
  betId?: string;
}
interface BetsListProps<Row> extends Pick<
  ListProps<Row>,
  'items' | 'itemRenderer' | 'footerComponent' | 'onEndReached' | 'testID'
> {
  /** Hears of the bets on screen, the first one first. */
  onSee?: (betIds: readonly string[]) => void;
}

/** A tab's bets. A press on the tab of the app's bar leads back to the first one. */
export function BetsList<Row extends BetRow>({ onSee, ...props }: BetsListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  useEnableNavScrollListToTop(list, ownRoutes);
  return (
    <Box fill backgroundColor="screen">
      <List
        {...props}
        listRef={list}
        keyExtractor={({ key }) => key}
        getItemType={({ kind }) => kind}
        onEndReachedThreshold={1}
        handleViewableItemsChanged={({ viewableItems }) => {
          const betIds = viewableItems.flatMap(({ item }) => (item as Row).betId ?? []);
          // While the list scrolls fast nothing stays in sight for long enough.
          if (betIds.length > 0) onSee?.([...new Set(betIds)]);
        }}
        headerComponent={SpacerCell}
        useFlashList
        fill
      />
    </Box>
  );
}
