import { OBP_SOURCE } from '#/analytics/bets';
import type { RootState } from '#/store/storeTypes';
import { getShownBets } from '../../betslip/getBetslipOutline';
import { type BetToPlace, getWageredBets } from '../../model/selectors/betslipSelectors';
import { getBetStateKeyForMainBet } from '../../model/selectors/mainBetSelectors';

const noBets: BetToPlace[] = [];

/** What the place-bet button of a screen is about. On the fast bet, amounts that wait on the betslip are not meant. */
export function getBetsOfButton(state: RootState, source: string): BetToPlace[] {
  if (source === OBP_SOURCE.FAST_BET) {
    const betKey = getBetStateKeyForMainBet(state);
    return betKey ? getWageredBets(state, betKey) : noBets;
  }
  const shown = getShownBets(state);
  return getWageredBets(state).filter(({ bet }) => shown.includes(bet));
}
