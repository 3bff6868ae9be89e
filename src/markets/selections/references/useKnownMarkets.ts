import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getMarket } from '#/store/content/marketSelectors';
import { useShownIds } from '#/store/content/shownIds';
import type { RootState } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { marketFetcher } from './fetchMarkets';

/** Fetches those of the markets that no page has brought yet: with them come names, badges and events. */
export function useKnownMarkets(marketIds: readonly string[]) {
  const store = useStore<RootState>();
  const dispatch = useStoreDispatch();
  useShownIds(() => marketIds);
  const joinedIds = marketIds.join();
  useEffect(() => {
    const unknown = joinedIds.split(',').filter((marketId) => marketId && !getMarket(store.getState(), marketId));
    if (unknown.length > 0) void dispatch(marketFetcher(unknown));
  }, [joinedIds, store, dispatch]);
}
