import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { marketFetcher } from '#/markets/selections/references/fetchMarkets';
import { getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useInterestedPollingData } from '../../DduiControllerOrchestration';
import type { MarketLayoutItem } from './MarketLayoutComponent';

const noEvents: readonly number[] = [];

const marketIdsOf = (items: readonly object[]) => [
  ...new Set(
    items.flatMap((item) =>
      ((item as Partial<MarketLayoutItem>).marketGrid ?? []).flat().flatMap((cell) => cell?.marketId ?? []),
    ),
  ),
];

/** For items that come without their markets: gets the names that the betslip shows, and keeps the prices current. */
export function useMarketsOfItems(key: string, items: readonly object[]) {
  const store = useStore<RootState>();
  const dispatch = useStoreDispatch();
  const marketIds = marketIdsOf(items);
  useInterestedPollingData({ key, eventIds: noEvents, marketIds });
  const joinedIds = marketIds.join();
  useEffect(() => {
    const unknown = joinedIds.split(',').filter((marketId) => marketId && !getMarket(store.getState(), marketId));
    if (unknown.length > 0) void dispatch(marketFetcher(unknown));
  }, [joinedIds, store, dispatch]);
}
