import { useEffect, useState } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';

/** Until the list of bets knows of a new one. */
const DELAY_IN_MS = 1_000;

/**
 * Who bets over the list of open bets, say once more on the selections of one of them, finds the new bet there. Counts
 * the reasons to ask for the list again.
 */
export function useBetsPlacedMeanwhile(): number {
  const [placements, setPlacements] = useState(0);
  const [reasons, setReasons] = useState(0);
  useObserveStoreAction([betslipActions.placeBetSuccess.type], () => setPlacements((count) => count + 1));
  useEffect(() => {
    if (placements === 0) return undefined;
    const timer = setTimeout(() => setReasons(placements), DELAY_IN_MS);
    return () => clearTimeout(timer);
  }, [placements]);
  return reasons;
}
