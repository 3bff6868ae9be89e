import { useState } from 'react';
import { BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getSingles } from '../model/selectors/betslipSelectors';
import { createSelectBetPromotions } from './createSelectBetPromotions';

/** Each selection keeps its selector, which answers at once while nothing that it reads has changed. */
function createHasPromotions() {
  const selectors = new Map<string, ReturnType<typeof createSelectBetPromotions>>();
  return (state: RootState) =>
    Object.keys(getSingles(state)).some((marketSelectionId) => {
      const known = selectors.get(marketSelectionId);
      const select = known ?? createSelectBetPromotions({ id: BetStateId.SINGLE, marketSelectionId });
      if (!known) selectors.set(marketSelectionId, select);
      return select(state).length > 0;
    });
}

/** A promotion applies to at least one of the single bets. */
export function useHasPromoCodesInStraightBets(): boolean {
  const [hasPromotions] = useState(createHasPromotions);
  return useStateSelector(hasPromotions);
}
