import { useEffect } from 'react';
import { usePainted } from '#/config/rendering/usePainted';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { preloadLater } from '#/navigation/frame/preloadLater';
import { useStateSelector } from '#/store/useStateSelector';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';

const FastBet = lazyPart(async () => (await import('./FastBet')).FastBet);

/** What stands above the tabs while there is something on the betslip. */
export function QuickActionContainer() {
  const hasSelections = useStateSelector(getNumberOfSelectionsInBetslip) > 0;
  useEffect(() => preloadLater([FastBet]), []);
  // The press on a price shows on its button first.
  const isDrawn = usePainted(hasSelections, false);
  return hasSelections && isDrawn ? <FastBet /> : null;
}
