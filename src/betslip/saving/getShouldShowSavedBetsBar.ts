import { hasSavedBets } from '#/config/flags/hasSavedBets';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { getIsMarketInPlay } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { getSingles } from '../model/selectors/betslipSelectors';
import { hasSGPError } from '../model/selectors/sgpSelectors';

/** Only a bet on all selections can be kept for later, and none on a game that has begun. */
export function getShouldShowSavedBetsBar(state: RootState): boolean {
  if (!isLoggedIn(state) || !hasSavedBets()) return false;
  const singles = Object.values(getSingles(state));
  const isInPlay = singles.some(({ legs }) => legs.some(({ marketId }) => getIsMarketInPlay(state, marketId)));
  if (isInPlay || hasSGPError(state)) return false;
  const { parlay, sameGameMultiples, sameGameParlay } = state.betslip;
  return (
    singles.length === 1 ||
    (parlay.betWithOdds?.bet.legs.length ?? 0) > 0 ||
    sameGameMultiples.betCombination !== undefined ||
    Object.keys(sameGameParlay).length > 0
  );
}
