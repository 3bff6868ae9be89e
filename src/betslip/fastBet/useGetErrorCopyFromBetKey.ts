import { useEffect } from 'react';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getRequestingBets } from '../model/selectors/betslipSelectors';
import { getFastBetErrorFromBetKey } from '../model/selectors/fastBetSelectors';

const copyKeys = {
  conflict: 'betslipErrorText.cannotBeCombined',
  suspended: 'betslipErrorText.availability',
} as const;

/** Why the bet can't be placed; the empty text if it can, or while nobody knows yet. */
export function useGetErrorCopyFromBetKey(betKey: BetKey | undefined): string {
  const { analytics } = useDependencies();
  const error = useStateSelector((state) =>
    getRequestingBets(state) ? undefined : getFastBetErrorFromBetKey(betKey)(state),
  );
  useEffect(() => {
    if (!error) return;
    const details = { module: BetModule.FAST_BET, eventCategory: EventCategories.BETSLIP, eventLabel: error };
    analytics.log(EventNames.BETSLIP_ERROR, details);
  }, [error, analytics]);
  return error ? QVLocalisedString(copyKeys[error]) : '';
}
