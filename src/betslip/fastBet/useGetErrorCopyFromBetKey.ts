import { useEffect, useRef } from 'react';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { BetslipMode } from '../model/betslipTypes';
import { getBetslipMode, getRequestingBets } from '../model/selectors/betslipSelectors';
import { type FastBetError, getFastBetErrorFromBetKey } from '../model/selectors/fastBetSelectors';
import { useSettledValue } from './useSettledValue';

const copyKeys = {
  conflict: 'betslipErrorText.cannotBeCombined',
  suspended: 'betslipErrorText.availability',
} as const;

/** Why the bet can't be placed; the empty text if it can, or while nobody knows yet. */
export function useGetErrorCopyFromBetKey(betKey: BetKey | undefined): string {
  const { analytics } = useDependencies();
  const isPricing = useStateSelector(getRequestingBets);
  const error = useStateSelector(getFastBetErrorFromBetKey(betKey));
  const settledError = useSettledValue(error);
  const isInView = useStateSelector(getBetslipMode) === BetslipMode.CLOSED;
  const reported = useRef<FastBetError>(undefined);
  useEffect(() => {
    // Live games are priced all the time, and the betslip opens over the panel: an error that stays is reported once.
    if (!isInView || settledError === reported.current) return;
    reported.current = settledError;
    if (!settledError) return;
    const details = { module: BetModule.FAST_BET, eventCategory: EventCategories.BETSLIP, eventLabel: settledError };
    analytics.log(EventNames.BETSLIP_ERROR, details);
  }, [settledError, isInView, analytics]);
  return error && !isPricing ? QVLocalisedString(copyKeys[error]) : '';
}
