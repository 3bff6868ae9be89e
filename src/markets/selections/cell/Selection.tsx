import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { getRunnerId } from '#/store/core/getRunnerId';
import { useStateSelector } from '#/store/useStateSelector';
import { LockedSelection, UnavailableSelection } from './DisabledSelections';
import { useFollowedPrice } from './OddsChangeMark';
import { createMapStateToProps } from './selectionProps';
import type { RenderedSelection, SelectionProps } from './selectionTypes';
import { TouchableSelection } from './TouchableSelection';
import { useMarketSubscription } from './useMarketSubscription';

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
