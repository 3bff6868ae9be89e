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
}
type BetsListProps<Row> = Pick<
  ListProps<Row>,
  'items' | 'itemRenderer' | 'footerComponent' | 'onEndReached' | 'testID'
>;

/** A tab's bets. A press on the tab of the app's bar leads back to the first one. */
export function BetsList<Row extends BetRow>(props: BetsListProps<Row>) {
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
        headerComponent={SpacerCell}
        useFlashList
        fill
      />
    </Box>
  );
}
