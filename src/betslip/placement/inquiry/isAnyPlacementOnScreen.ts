import { getOBPBetPlacementStatus } from '#/bet-builder/model/selectors/betslipSelectors';
import type { RootState } from '#/store/storeTypes';
import { isNotNotPlacingBet } from '../../model/selectors/betslipSelectors';

/** Of either betslip, or the outcome of one: another outcome waits until the customer has seen it. */
export const isAnyPlacementOnScreen = (state: RootState) =>
  isNotNotPlacingBet(state) || getOBPBetPlacementStatus(state).type !== 'NotPlacingBet';
