import type { RootState } from '#/store/storeTypes';
import { type Bet, CurrentBetType } from '../betslipTypes';

/** The one bet that stands above the tab bar while the betslip is closed. */
function getFastBet({ betslip }: RootState): Bet | undefined {
  switch (betslip.currentBetType) {
    case CurrentBetType.PARLAY:
      return betslip.parlay.betWithOdds?.bet;
    case CurrentBetType.SGP:
      return Object.values(betslip.sameGameParlay).find(({ betWithOdds }) => betWithOdds)?.betWithOdds?.bet;
    case CurrentBetType.SGP_PLUS:
      return betslip.sameGameMultiples.betWithOdds?.bet;
    default:
      return Object.values(betslip.selections)[0];
  }
}

export const getFastBetHasWager = (state: RootState) => (getFastBet(state)?.entryValue.WAGER?.decimal ?? 0) > 0;
export const getFastBetHasWagerFocus = (state: RootState) => getFastBet(state)?.entryValue.WAGER?.isFocused === true;
