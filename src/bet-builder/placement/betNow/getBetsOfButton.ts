import { OBP_SOURCE } from '#/analytics/bets';
import type { RootState } from '#/store/storeTypes';
import { getBetOnAll, getBetslipOutline } from '../../betslip/getBetslipOutline';
import { BetId, getBetIdFromBet } from '../../model/bets/betIds';
import { type BetToPlace, getWageredBets } from '../../model/selectors/betslipSelectors';
import { getBetStateKeyForMainBet } from '../../model/selectors/mainBetSelectors';

const noBets: BetToPlace[] = [];

/** What the place-bet button of a screen is about. On the fast bet, amounts that wait on the betslip are not meant. */
export function getBetsOfButton(state: RootState, source: string): BetToPlace[] {
  if (source === OBP_SOURCE.FAST_BET) {
    const betKey = getBetStateKeyForMainBet(state);
    return betKey ? getWageredBets(state, betKey) : noBets;
  }
  const { straights } = getBetslipOutline(state);
  const betOnAll = getBetOnAll(state);
  // Until there is a price for all selections, the betslip hides the single that stood there alone before.
  const isShown = ({ bet }: BetToPlace) =>
    bet === betOnAll ||
    getBetIdFromBet(bet) !== BetId.OBP_SINGLE ||
    bet.choiceCombinations.some(({ choiceId }) => straights.includes(choiceId));
  return getWageredBets(state).filter(isShown);
}
