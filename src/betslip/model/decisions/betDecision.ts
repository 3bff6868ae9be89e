import { stripCommas } from '#/store/maths/amountText';
import { BetInputField, type DecidedAmount } from '#/store/maths/betInput';
import { calculateWagerFrom, toFiniteAmount } from '#/store/maths/toWin';
import type { Bet, BetLeg } from '../betslipTypes';

/** What the customer has decided about a bet. Only they change it: whether it can be bet on is another matter. */
export interface BetDecision {
  amount?: DecidedAmount;
  /** With the leg that an early win is for. */
  reward?: { id: string; leg?: BetLeg };
}

export interface AmountChange {
  inputField: BetInputField;
  text: string;
  /** True odds of the bet: winnings can't be asked for without them. */
  decimalOdds: number | undefined;
}

/**
 * Dollars and at most two digits of cents, also while they are being typed, or nothing at all. Any longer amount would
 * show as another one than is bet.
 */
const AMOUNT_REGEX = /^\d{0,15}(\.\d{0,2})?$/;

/** For each line: what it takes to win this much. */
export const workOutWager = (toWin: string, decimalOdds: number, numLines: number) =>
  toFiniteAmount(calculateWagerFrom(Number(stripCommas(toWin)), decimalOdds, numLines));

export function decideAmount(
  decision: BetDecision | undefined,
  { inputField: field, text, decimalOdds }: AmountChange,
  numLines: number,
): BetDecision | undefined {
  if (!AMOUNT_REGEX.test(stripCommas(text))) return decision;
  if (field === BetInputField.WAGER || text === '') return { ...decision, amount: { field, text } };
  if (decimalOdds === undefined) return decision;
  return { ...decision, amount: { field, text, wager: workOutWager(text, decimalOdds, numLines) } };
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
