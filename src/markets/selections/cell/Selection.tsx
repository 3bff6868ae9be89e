import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { subscribeMarket, unsubscribeMarket } from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { MarketStatus } from '#/services/documents/betting';
import { getRunnerId } from '#/store/core/getRunnerId';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { LockedSelection, UnavailableSelection } from './DisabledSelections';
import { useFollowedPrice } from './OddsChangeMark';
import { createMapStateToProps } from './selectionProps';
import type { RenderedSelection, SelectionProps } from './selectionTypes';
import { TouchableSelection } from './TouchableSelection';

/**
 * Has the price of the market kept current while the cell stands on the screen in front. One that has closed is asked for
 * again once a newer document offers it: the price service may have left it out wrongly.
 */
function useMarketSubscription({ marketId, skipVisibilityBasedFetch }: SelectionProps) {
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

export function SelectionRenderer(props: RenderedSelection) {
  const { marketId, selectionId, runners = [], price, hasPadlock, oddsChange, isBetTailoringEnabled } = props;
  const shownPrice = useFollowedPrice({
    selection: selectionId === undefined ? runners.map(getRunnerId).join() : getRunnerId({ marketId, selectionId }),
    price: hasPadlock ? undefined : price,
    oddsChange,
    isBetweenSelections: isBetTailoringEnabled,
  });
  if (hasPadlock) return <LockedSelection {...props} />;
  return price ? <TouchableSelection {...props} shownPrice={shownPrice} /> : <UnavailableSelection {...props} />;
}

/** The price of a runner, or of several sold as one, as market rows show it. */
export function Selection(props: SelectionProps) {
  useMarketSubscription(props);
  const [mapState] = useState(createMapStateToProps);
  const mapped = useStateSelector((state) => mapState(state, props), shallowEqual);
  return <SelectionRenderer {...props} {...mapped} />;
}
