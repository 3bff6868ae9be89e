/*
 * Turns the main bet in the store into the two short texts of the closed betslip. For the title,
 * the bet's id picks the wording and the amounts come from the customer's entry or, failing that,
 * from a preview stake at the bet's odds. The subtitle counts the groups in the same game multi
 * and is left out when there are none. Both are plain functions of the state and change nothing.
 */
import { countSelectionsAndSGPs } from '#/betslip/model/bets/countSelectionsAndSGPs';
import { PREVIEW_STAKE } from '#/betslip/model/selectors/betKeySelectors';
import { getSGPMultiplesText } from '#/betslip/sameGame/getSGPMultiplesText';
import { checkWager } from '#/store/maths/amountLimits';
import { dollarFormatter, totalWagerFormatter } from '#/store/maths/money';
import { calculateToWinFrom } from '#/store/maths/toWin';
import type { RootState } from '#/store/storeTypes';
import { type BetCombination, BetId, getBetIdFromBet } from '../model/bets/betIds';
import { getTermsOf } from '../model/bets/betTerms';
import { getBetTypesFromCombinationMap } from '../model/bets/byBet';
import { getCombinationMap, getMainBetCombination, getSelectedChoicesCount } from '../model/selectors/betslipSelectors';
import { getEntryValueForMainBet } from '../model/selectors/mainBetSelectors';

/** The customer's own wager, once there is one. */
function getAmounts(state: RootState, bet: BetCombination) {
  const { WAGER, TO_WIN } = getEntryValueForMainBet(state) ?? {};
  // A wager of 0, one with an error or one without a win counts as not entered, and the preview is
  // used.
  if (WAGER?.decimal && !WAGER.error && TO_WIN?.decimal) {
    return { wager: `$${totalWagerFormatter(WAGER.decimal)}`, toWin: dollarFormatter(TO_WIN.decimal) };
  }
  // Defaults apply from left to right, so decimalOdds must come before boostedOdds. Odds of 3
  // without a boost give 3 for both; with a boost to 3.5, the win is reckoned from 3.5.
  const { decimalOdds = 1, boostedOdds = decimalOdds, stakeLimits } = getTermsOf(bet);
  // Anything checkWager reports against the preview stake leaves no amounts, and so an empty
  // title.
  if (checkWager(PREVIEW_STAKE, stakeLimits)) return undefined;
  // The boosted price stands beside it.
  const toWin = calculateToWinFrom(PREVIEW_STAKE, boostedOdds, bet.numLines ?? 1);
  // A win of exactly 0 is written without decimals, any other with two.
  return { wager: dollarFormatter(PREVIEW_STAKE, 0), toWin: dollarFormatter(toWin, toWin === 0 ? 0 : 2) };
}

/**
 * Read without a fallback: a further bet id needs its own text key here.
 */
const titles = {
  [BetId.OBP_SINGLE]: 'betActionButton.single',
  [BetId.OBP_PARLAY]: 'betActionButton.parlay',
  [BetId.OBP_SAME_GAME]: 'betActionButton.SGP',
  [BetId.OBP_SAME_GAME_MULTI]: 'betActionButton.SGPMultiples',
} as const;

/** "$10 SGP wins $30.50": what the bet of all selections promises. */
export function getHeaderSummaryTitle(state: RootState): string {
  const bet = getMainBetCombination(state);
  const betId = getBetIdFromBet(bet);
  if (!bet || !betId) return '';
  const amounts = getAmounts(state, bet);
  return amounts ? QVLocalisedString(titles[betId], { ...amounts, parlaySize: getSelectedChoicesCount(state) }) : '';
}

/** What a bet with several same game parlays is made of. */
export function getHeaderSummarySubtitle(state: RootState): string | undefined {
  const { sameGameMulti } = getBetTypesFromCombinationMap(getCombinationMap(state));
  const { sameGameParlays, selections } = countSelectionsAndSGPs(sameGameMulti?.choiceCombinations);
  // Single selections alone don't earn a subtitle, however many there are.
  if (sameGameParlays === 0) return undefined;
  return getSGPMultiplesText({
    includesMultipleSGP: sameGameParlays,
    includesSelections: selections,
    shouldAbbreviate: true,
  });
}
