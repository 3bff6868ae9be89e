import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { getNumberFromText } from '#/store/maths/amountText';
import { BetInputField, type DecidedAmount } from '#/store/maths/betInput';
import type { BetCombination } from '../bets/betIds';
import { calculateToWager } from '../entries/amounts';

/** What the customer has decided about a bet. Only they change it: whether it can be bet on is another matter. */
export interface BetDecision {
  amount?: DecidedAmount;
  rewardId?: string;
}

export interface AmountChange {
  inputField: BetInputField;
  text: string;
}

export function decideAmount(
  decision: BetDecision,
  { inputField: field, text }: AmountChange,
  bet: BetCombination | undefined,
): BetDecision {
  if (field === BetInputField.WAGER || !text) return { ...decision, amount: { field, text } };
  const decimalOdds = getTrueDecimalOddsOf(bet?.winAvgOdds);
  if (!decimalOdds) return decision;
  const wager = calculateToWager(decimalOdds, getNumberFromText(text)).decimal;
  return { ...decision, amount: { field, text, wager } };
}

/** Puts a reward on the bet in place of any other. It may bring a wager along where there is none. */
export const decideReward = ({ amount }: BetDecision, rewardId: string): BetDecision => ({
  rewardId,
  ...(getNumberFromText(amount?.text) && { amount }),
});

export const withoutReward = ({ rewardId: _former, ...others }: BetDecision): BetDecision => others;
