import { dequal } from 'dequal';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { isBonusBetReward, isBoostRewardWithOdds, isEarlyWinReward, type Reward } from '#/rewards/model/rewardKinds';
import { stripCommas } from '#/store/maths/amountText';
import {
  BetInputedValuesUpdatedBy,
  BetInputField,
  BetInputValuesErrorType,
  type DecidedAmount,
  type EntryFieldValue,
  type EntryValue,
} from '#/store/maths/betInput';
import { dollarFormatter, formattedStringRoundingUp } from '#/store/maths/money';
import { calculateToWinFrom, toFiniteAmount } from '#/store/maths/toWin';
import { isSameRunner } from '../bets/runners';
import type { Bet } from '../betslipTypes';
import { type BetDecision, workOutWager } from './betDecision';

interface Terms {
  /** True odds of the bet, without a boost. */
  decimalOdds: number | undefined;
  /** Another bet may have the reward by now, or something else may exclude it. */
  canUse(reward: Reward): boolean;
}

const grouped = new Intl.NumberFormat('en-US', { maximumFractionDigits: 2 });

/** What is being typed stays as it is while a formatter would swallow its end: "12." and "12.0". */
function formatTyped(text: string): string {
  if (text.endsWith('.') || text.endsWith('.0')) return text;
  const plain = stripCommas(text);
  const amount = Number(plain);
  return /^\d*\.\d0$/.test(plain) ? formattedStringRoundingUp(amount) : grouped.format(amount);
}

const formatFollowing = (amount: number) => (amount > 0 ? formattedStringRoundingUp(amount) : '');

const keepCursor = ({ isFocused }: EntryFieldValue = {}): EntryFieldValue =>
  isFocused === undefined ? {} : { isFocused };

function findReward({ rewardData }: Bet, { reward: chosen }: BetDecision, { canUse }: Terms): Reward | undefined {
  const reward = chosen && rewardData.rewards[chosen.id];
  if (!reward || !canUse(reward)) return undefined;
  const { leg } = chosen;
  const eligibleRunners = isEarlyWinReward(reward) ? reward.eligibleRunners : undefined;
  return !leg || !eligibleRunners || eligibleRunners.some((runner) => isSameRunner(runner, leg)) ? reward : undefined;
}

const MIN_TO_WIN = 0.01;

/** The narrower limits hold, those of the bet or those of its reward. One that isn't known never fails. */
function findError(bet: Bet, reward: Reward | undefined, wager: number, toWin: number | undefined) {
  const { MAX, MIN } = BetInputValuesErrorType;
  const { minStake = 0, maxStake = Infinity } = reward?.restrictions ?? {};
  const { betMinStake = 0, betMaxStake = Infinity, betMaxPayout = Infinity } = bet;
  const min = Math.max(minStake, betMinStake);
  const max = Math.min(maxStake, betMaxStake);
  const describe = (
    errorType: BetInputValuesErrorType,
    limit: 'maxWager' | 'minWager' | 'maxWin' | 'minWin',
    amount: number,
  ) => ({
    errorType,
    error: QVLocalisedString(`generosity.betslip.validate.${limit}`, { value: dollarFormatter(amount) }),
  });
  if (wager > max) return describe(MAX, 'maxWager', max);
  if (wager < min) return describe(MIN, 'minWager', min);
  if (toWin === undefined) return undefined;
  if (toWin > betMaxPayout) return describe(MAX, 'maxWin', betMaxPayout);
  return toWin < MIN_TO_WIN ? describe(MIN, 'minWin', MIN_TO_WIN) : undefined;
}

const payWith = (reward: Reward | undefined): DecidedAmount | undefined =>
  isBonusBetReward(reward) ? { field: BetInputField.WAGER, text: String(reward.balance) } : undefined;

/** Both amounts of the bet, and what is wrong with them. A bonus bet fills a wager that the customer hasn't written. */
function writeAmounts(
  bet: Bet,
  { amount }: BetDecision,
  reward: Reward | undefined,
  decimalOdds: number | undefined,
): EntryValue {
  const { numLines, entryValue } = bet;
  const cursors = { WAGER: keepCursor(entryValue.WAGER), TO_WIN: keepCursor(entryValue.TO_WIN) };
  const written = amount ?? payWith(reward);
  if (!written?.text) return cursors;

  const { text } = written;
  const isWager = written.field === BetInputField.WAGER;
  const wager = isWager ? Number(stripCommas(text)) : (written.wager ?? 0);
  const winAt = (odds: number | undefined) =>
    odds === undefined ? undefined : toFiniteAmount(calculateToWinFrom(wager, odds, numLines));
  const toWin = winAt(decimalOdds);
  // At another price the wager wins something else than was asked for.
  const isAsked = isWager || !decimalOdds || workOutWager(text, decimalOdds, numLines) === wager;

  const entry: Record<BetInputField, EntryFieldValue> = {
    WAGER: { ...cursors.WAGER, decimal: wager, stringFormattedValue: formatFollowing(wager) },
    TO_WIN: {
      ...cursors.TO_WIN,
      ...(toWin !== undefined && { decimal: toWin, stringFormattedValue: formatFollowing(toWin) }),
    },
  };
  const field = entry[written.field];
  if (isAsked) field.stringFormattedValue = formatTyped(text);
  field.updatedBy = amount ? BetInputedValuesUpdatedBy.USER : BetInputedValuesUpdatedBy.BONUS_BET;

  const boostedOdds = isBoostRewardWithOdds(reward) ? getTrueDecimalOddsOf(reward.odds) : undefined;
  // Stands where the customer has written; but nobody writes what a boost or an early win wins.
  const isLabel = isBoostRewardWithOdds(reward) || isEarlyWinReward(reward);
  Object.assign(isLabel ? entry.WAGER : field, findError(bet, reward, wager, winAt(boostedOdds ?? decimalOdds)));
  return entry;
}

/**
 * What the customer has decided, at the price, the limits and the rewards of the moment: the amounts that the bet shows
 * and is placed with, what is wrong with them, and the reward on it. The very same bet when that is what it says already.
 */
export function applyDecision<Decided extends Bet>(bet: Decided, decision: BetDecision = {}, terms: Terms): Decided {
  const { rewardData } = bet;
  const reward = findReward(bet, decision, terms);
  const selectedReward = reward && decision.reward?.id;
  const selectedRewardLeg = reward && decision.reward?.leg;
  const entryValue = writeAmounts(bet, decision, reward, terms.decimalOdds);
  const hasReward =
    rewardData.selectedReward === selectedReward && dequal(rewardData.selectedRewardLeg, selectedRewardLeg);
  if (hasReward && dequal(bet.entryValue, entryValue)) return bet;
  return {
    ...bet,
    entryValue,
    rewardData: hasReward ? rewardData : { ...rewardData, selectedReward, selectedRewardLeg },
  };
}
