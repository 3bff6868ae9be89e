import { useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getRequestingBets } from '../model/selectors/betslipSelectors';

/** The main betslip, or the one of the bet builder. */
export type BetslipType = 'EMS' | 'OBP';

const isRequestingBetsOf: Record<BetslipType, (state: RootState) => boolean> = {
  EMS: getRequestingBets,
  OBP: ({ obp }) => obp.betslip.isRequestingBets,
};
const useIsRequestingBets = (betslipType: BetslipType) => useStateSelector(isRequestingBetsOf[betslipType]);

const none: ReadonlySet<string> = new Set();

/** Selections that the customer has removed are gone from the screen at once, until the next prices have come. */
export function useOptimisticDelete(betslipType: BetslipType) {
  const isEnabled = useFeatureFlag(Flag.ZEP_ENABLE_OPTIMISTIC_DELETION) === true;
  const isRequesting = useIsRequestingBets(betslipType);
  const [deleted, setDeleted] = useState(none);
  const [wasRequesting, setWasRequesting] = useState(isRequesting);
  if (wasRequesting !== isRequesting) {
    setWasRequesting(isRequesting);
    if (isEnabled && !isRequesting) setDeleted(none);
  }
  return {
    markAsDeleted(id: string) {
      if (isEnabled) setDeleted((ids) => new Set(ids).add(id));
    },
    isOptimisticallyDeleted: (id: string) => isEnabled && deleted.has(id),
  };
}
export type OptimisticDelete = ReturnType<typeof useOptimisticDelete>;
