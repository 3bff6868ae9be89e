import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { RouteNames } from '#/config/routes/routeNames';
import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import useEnableNavScrollListToTop from '#/navigation/tabs/useEnableNavScrollListToTop';
import { AccountListSkeleton } from './AccountListSkeleton';
import { itemRenderer } from './itemRenderer';
import { getRowKey, type ListRow } from './listRows';
import { useAreRewardsAwaited } from './useAreRewardsAwaited';
import { useListViewModelCreator } from './useListViewModelCreator';

const ownRoutes = [RouteNames.ACCOUNT, RouteNames.ACCOUNT_SUMMARY];

export function AccountList() {
  const list = useRef<FlatList<ListRow>>(null);
  const rows = useListViewModelCreator();
  const isWaiting = useAreRewardsAwaited();
  useEnableNavScrollListToTop(list, ownRoutes);
  return (
    <KeyboardAvoidingList
      listRef={list}
      items={isWaiting ? rows.slice(0, 1) : rows}
      footerComponent={isWaiting ? AccountListSkeleton : null}
      itemRenderer={itemRenderer}
      keyExtractor={getRowKey}
      keyboardDismissMode="on-drag"
    />
  );
}
