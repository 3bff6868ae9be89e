import type { ReactNode } from 'react';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { ListEmptyComponent } from '#/markets/list/ListEmptyComponent';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { List } from '#/design-system/sportsbook/lists/List';
import { useStateSelector } from '#/store/useStateSelector';
import type { LiveCasinoTable, LiveRace } from '../../model/inPlaySlice';
import { useGetInPlayContent } from '../SportInPlayContent';

interface ListedContentProps<Item> {
  eventTypeId: number;
  /** Has to be asked for by name. */
  includeLiveCasino?: boolean;
  renderItem(item: Item, index: number, total: number): ReactNode;
}

/** A tab of the live page that lists something other than games. What it has shown stays while it can't be renewed. */
export function ListedContent<Item extends LiveCasinoTable | LiveRace>({
  eventTypeId,
  includeLiveCasino,
  renderItem,
}: ListedContentProps<Item>) {
  const { isErrored, makeManualRequest } = useGetInPlayContent(eventTypeId, { includeLiveCasino });
  const list = useStateSelector(({ cache }) => cache.inPlay.records[eventTypeId]?.list) as readonly Item[] | undefined;
  if (!list) return isErrored ? <FailedPage onRetry={() => void makeManualRequest()} /> : <MarketListSkeleton />;
  if (list.length === 0) return <ListEmptyComponent />;
  return (
    <List
      items={list}
      keyExtractor={({ id }) => String(id)}
      itemRenderer={(item, index) => <>{renderItem(item, index, list.length)}</>}
      fill
    />
  );
}
