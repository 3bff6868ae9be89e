import { getOBPBetPlacementStatus } from '#/bet-builder/model/selectors/betslipSelectors';
import type { RootState } from '#/store/storeTypes';
import { getPlacingBetStatus, isNotNotPlacingBet } from '../../model/selectors/betslipSelectors';

/** Of either betslip, or the outcome of one: another outcome waits until the customer has seen it. */
export const isAnyPlacementOnScreen = (state: RootState) =>
  isNotNotPlacingBet(state) || getOBPBetPlacementStatus(state).type !== 'NotPlacingBet';

/** What is told meanwhile would cover it. */
export const isAnyOutcomeOnScreen = (state: RootState) =>
  [getPlacingBetStatus(state), getOBPBetPlacementStatus(state)].some(({ type }) => ['Success', 'Error'].includes(type));
