import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { RouteNames } from '#/config/routes/routeNames';
import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import useEnableNavScrollListToTop from '#/navigation/tabs/useEnableNavScrollListToTop';
import { itemRenderer } from './itemRenderer';
import { getRowKey, type ListRow } from './listRows';
import { useListViewModelCreator } from './useListViewModelCreator';

const ownRoutes = [RouteNames.ACCOUNT, RouteNames.ACCOUNT_SUMMARY];

export function AccountList() {
  const list = useRef<FlatList<ListRow>>(null);
  const rows = useListViewModelCreator();
  useEnableNavScrollListToTop(list, ownRoutes);
  return (
    <KeyboardAvoidingList
      listRef={list}
      items={rows}
      itemRenderer={itemRenderer}
      keyExtractor={getRowKey}
      keyboardDismissMode="on-drag"
    />
  );
}
