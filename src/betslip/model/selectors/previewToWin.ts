import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { dollarFormatter } from '#/store/maths/money';
import { calculateToWinFrom } from '#/store/maths/toWin';
import type { RootState } from '#/store/storeTypes';
import { PARLAY_BET_KEY, SGP_MULTI_BET_KEY } from '../entries/betKeys';
import { getTrueDecimalOdds } from './betLookup';
import { PREVIEW_STAKE } from './betKeySelectors';
import { getSGPEventId } from './sgpSelectors';

/** "$9.09"; the empty text while there is no price. */
export const getToWinForOddsPreview = (stake: number, decimalOdds: number | undefined): string =>
  decimalOdds ? dollarFormatter(calculateToWinFrom(stake, decimalOdds, 1)) : '';

const getToWin = (state: RootState, betKey: BetKey) =>
  getToWinForOddsPreview(PREVIEW_STAKE, getTrueDecimalOdds(state, betKey));

// What the closed betslip promises for its preview's stake.
export const getToWinForParlay = (state: RootState) => getToWin(state, PARLAY_BET_KEY);
export const getToWinForSGPMultiples = (state: RootState) => getToWin(state, SGP_MULTI_BET_KEY);
export function getToWinForSGP(state: RootState): string {
  const eventId = getSGPEventId(state);
  return eventId === undefined ? '' : getToWin(state, { id: BetStateId.SAME_GAME, eventId });
}
