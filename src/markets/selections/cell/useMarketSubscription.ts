import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { subscribeMarket, unsubscribeMarket } from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { MarketStatus } from '#/services/documents/betting';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { SelectionProps } from './selectionTypes';

/**
 * Has the price of the market kept current while it stands on the screen in front. One that has closed is asked for
 * again once a newer document offers it: the price service may have left it out wrongly.
 */
export function useMarketSubscription({
  marketId,
  skipVisibilityBasedFetch,
}: Pick<SelectionProps, 'marketId' | 'skipVisibilityBasedFetch'>) {
  const dispatch = useStoreDispatch();
  const isFocused = useIsFocused();
  const isWanted = useFeatureFlag(Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS) && !skipVisibilityBasedFetch;
  const isClosed = useStateSelector(
    ({ cache }) => marketId !== undefined && cache.cmsContent.markets[marketId]?.marketStatus === MarketStatus.CLOSED,
  );
  useEffect(() => {
    if (!isWanted || !isFocused || !marketId || isClosed) return undefined;
    dispatch(subscribeMarket(marketId));
    return () => void dispatch(unsubscribeMarket(marketId));
  }, [dispatch, isWanted, isFocused, marketId, isClosed]);
}
