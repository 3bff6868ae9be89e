import { getNumberFromText } from '#/store/maths/amountText';
import { readAmount } from '#/store/maths/betAmounts';
import type { BetInputField, DecidedAmount } from '#/store/maths/betInput';
import type { BetCombination } from '../bets/betIds';
import { getTermsOf } from '../bets/betTerms';

/** What the customer has decided about a bet. Only they change it: whether it can be bet on is another matter. */
export interface BetDecision {
  amount?: DecidedAmount;
  /** 'taken' where another bet has got it meanwhile: no reward has this id. */
  rewardId?: string;
}

export interface AmountChange {
  inputField: BetInputField;
  text: string;
}

export function decideAmount(
  decision: BetDecision,
  { inputField, text }: AmountChange,
  bet: BetCombination | undefined,
): BetDecision {
  const amount = readAmount(inputField, text, bet ? getTermsOf(bet) : {});
  return amount ? { ...decision, amount } : decision;
}

/** Puts a reward on the bet in place of any other. It may bring a wager along where there is none. */
export const decideReward = ({ amount }: BetDecision, rewardId: string): BetDecision => ({
  rewardId,
  ...(getNumberFromText(amount?.text) && { amount }),
});

export const withoutReward = ({ rewardId: _former, ...others }: BetDecision): BetDecision => others;
