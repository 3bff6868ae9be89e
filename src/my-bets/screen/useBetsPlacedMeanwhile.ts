import { useEffect, useState } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { PlaceBetRespCode } from '#/services/documents/betting';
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
  const renewSoon = () => setPlacements((count) => count + 1);
  useObserveStoreAction([betslipActions.placeBetSuccess.type], renewSoon);
  useObserveStoreAction<ReturnType<typeof betslipActions.placeBetError>>(
    [betslipActions.placeBetError.type],
    ({ payload }) => {
      // The bet may have arrived all the same.
      if (payload.code === PlaceBetRespCode.NETWORK_FAILURE) renewSoon();
    },
  );
  useEffect(() => {
    if (placements === 0) return undefined;
    const timer = setTimeout(() => setReasons(placements), DELAY_IN_MS);
    return () => clearTimeout(timer);
  }, [placements]);
  return reasons;
}
