import { getNumberFromText, isValidInput, stripCommas } from './amountText';
import { BET_MIN_STAKE_FALLBACK, BetInputField, type DecidedAmount } from './betInput';
import { totalWagerFormatter } from './money';
import { calculateToWinFrom, calculateWagerFrom } from './toWin';

// What a bet costs and what it wins. On every betslip the customer writes one of the two, and the other follows.

export interface AmountTerms {
  /** True odds, without a boost; none while the bet has no price. */
  decimalOdds?: number;
  boostedOdds?: number;
  numLines?: number;
  /** The wager of whole cents that wins this much. Betslips round it in their own ways. */
  findWager?: typeof calculateWagerFrom;
}

/** For each line. At odds of 1 there is none: whatever is wagered wins nothing. */
function workOutWager(
  toWin: number | undefined,
  { decimalOdds = 1, numLines = 1, findWager = calculateWagerFrom }: AmountTerms,
): number | undefined {
  if (toWin === undefined || decimalOdds <= 1) return undefined;
  // At the longest odds a cent wins more than was asked for, and nothing wins nothing.
  return toWin > 0 ? Math.max(findWager(toWin, decimalOdds, numLines), BET_MIN_STAKE_FALLBACK) : 0;
}

/** What the customer writes into a field: nothing if it is no amount, or winnings of a bet without a price. */
export function readAmount(field: BetInputField, text: string, terms: AmountTerms): DecidedAmount | undefined {
  if (!isValidInput(stripCommas(text))) return undefined;
  if (field === BetInputField.WAGER || text === '') return { field, text };
  return terms.decimalOdds ? { field, text, wager: workOutWager(getNumberFromText(text), terms) } : undefined;
}

/** A bonus bet pays for a bet as if the customer had written its balance. */
export const payWithBonusBet = (balance: number): DecidedAmount => ({
  field: BetInputField.WAGER,
  text: totalWagerFormatter(balance),
});

/** Both amounts at the price of the moment. A text that is no number yet, such as a lone point, makes none. */
export function workOutAmounts({ field, text, wager: decidedWager }: DecidedAmount, terms: AmountTerms) {
  const { decimalOdds, boostedOdds, numLines = 1 } = terms;
  const isWager = field === BetInputField.WAGER;
  const typed = getNumberFromText(text);
  const wager = isWager ? typed : decidedWager;
  const winAt = (odds: number | undefined) =>
    wager === undefined || !odds ? undefined : calculateToWinFrom(wager, odds, numLines);
  return {
    wager,
    toWin: winAt(decimalOdds),
    // A bet without a price isn't on offer, whatever a boost would make of it.
    boostedToWin: decimalOdds ? winAt(boostedOdds) : undefined,
    /** At another price, or boosted, the wager wins something else than was asked for. */
    isAsWritten: isWager || !decimalOdds || (!boostedOdds && workOutWager(typed, terms) === wager),
  };
}
