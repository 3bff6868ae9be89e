import { useEffect } from 'react';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getRequestingBets } from '../model/selectors/betslipSelectors';
import { getFastBetErrorFromBetKey } from '../model/selectors/fastBetSelectors';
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
  // Live games are priced all the time: an error that stays is reported once.
  const settledError = useSettledValue(error);
  useEffect(() => {
    if (!settledError) return;
    const details = { module: BetModule.FAST_BET, eventCategory: EventCategories.BETSLIP, eventLabel: settledError };
    analytics.log(EventNames.BETSLIP_ERROR, details);
  }, [settledError, analytics]);
  return error && !isPricing ? QVLocalisedString(copyKeys[error]) : '';
}
