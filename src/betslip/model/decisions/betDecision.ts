import { readAmount } from '#/store/maths/betAmounts';
import type { BetInputField, DecidedAmount } from '#/store/maths/betInput';
import type { Bet, BetLeg } from '../betslipTypes';

/** What the customer has decided about a bet. Only they change it: whether it can be bet on is another matter. */
export interface BetDecision {
  amount?: DecidedAmount;
  /** With the leg that an early win is for. Its id is 'taken' where another bet has got it: no reward has this one. */
  reward?: { id: string; leg?: BetLeg };
}

export interface AmountChange {
  inputField: BetInputField;
  text: string;
  /** True odds of the bet: winnings can't be asked for without them. */
  decimalOdds: number | undefined;
}

export function decideAmount(
  decision: BetDecision | undefined,
  { inputField, text, decimalOdds }: AmountChange,
  numLines: number,
): BetDecision | undefined {
  const amount = readAmount(inputField, text, { decimalOdds, numLines });
  return amount ? { ...decision, amount } : decision;
}

export interface RewardToggle {
  rewardId: string;
  /** The leg that an early-win token is for. */
  selectedLeg?: BetLeg;
}

/** Puts a reward on the bet in place of any other; pressed again, it takes the reward off. */
export function decideReward(
  decision: BetDecision | undefined,
  { rewardId, selectedLeg }: RewardToggle,
  { rewardData }: Bet,
): BetDecision | undefined {
  const { reward: _former, ...others } = decision ?? {};
  if (rewardData.selectedReward === rewardId && !selectedLeg) return others;
  if (!rewardData.rewards[rewardId]) return decision;
  const { amount } = others;
  return { ...(amount?.text && { amount }), reward: { id: rewardId, leg: selectedLeg } };
}
