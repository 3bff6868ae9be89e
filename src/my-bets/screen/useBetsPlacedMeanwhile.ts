import { useEffect, useEffectEvent, useState } from 'react';
import { betsPlaced } from '#/store/betOccasions';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';

/** Until the list of bets knows of a new one. */
const DELAY_IN_MS = 1_000;

/** Who bets over the list of open bets, say once more on the selections of one of them, finds the new bet there. */
export function useBetsPlacedMeanwhile(onPlaced: () => void) {
  const [placements, setPlacements] = useState(0);
  useObserveStoreAction(betsPlaced, () => setPlacements((count) => count + 1));
  const tell = useEffectEvent(onPlaced);
  useEffect(() => {
    if (placements === 0) return undefined;
    const timer = setTimeout(() => tell(), DELAY_IN_MS);
    return () => clearTimeout(timer);
  }, [placements]);
}
