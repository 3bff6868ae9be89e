import { dequal } from 'dequal';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { isBonusBetReward, isBoostRewardWithOdds, isEarlyWinReward, type Reward } from '#/rewards/model/rewardKinds';
import { formatWithThousandsAndDecimals } from '#/store/maths/amountText';
import { checkToWin, checkWager } from '#/store/maths/amountLimits';
import { payWithBonusBet, workOutAmounts } from '#/store/maths/betAmounts';
import {
  BetInputedValuesUpdatedBy,
  BetInputField,
  type EntryFieldValue,
  type EntryValue,
} from '#/store/maths/betInput';
import { formattedStringRoundingUp } from '#/store/maths/money';
import { rewardedAmounts } from '#/rewards/model/selectedReward';
import { isSameRunner } from '../bets/runners';
import type { Bet } from '../betslipTypes';
import type { BetDecision } from './betDecision';

interface Terms {
  /** True odds of the bet, without a boost. */
  decimalOdds: number | undefined;
  /** Another bet may have the reward by now, or something else may exclude it. */
  canUse(reward: Reward): boolean;
}

const formatFollowing = (amount = 0) => (amount > 0 ? formattedStringRoundingUp(amount) : '');

const keepCursor = ({ isFocused }: EntryFieldValue = {}): EntryFieldValue =>
  isFocused === undefined ? {} : { isFocused };

function findReward({ rewardData }: Bet, { reward: chosen }: BetDecision, { canUse }: Terms): Reward | undefined {
  const reward = chosen && rewardData.rewards[chosen.id];
  if (!reward || !canUse(reward)) return undefined;
  const { leg } = chosen;
  const eligibleRunners = isEarlyWinReward(reward) ? reward.eligibleRunners : undefined;
  return !leg || !eligibleRunners || eligibleRunners.some((runner) => isSameRunner(runner, leg)) ? reward : undefined;
}

/** The narrower limits hold, those of the bet or those of its reward. */
export function getStakeLimits({ betMinStake = 0, betMaxStake = Infinity }: Bet, reward: Reward | undefined) {
  const { minStake = 0, maxStake = Infinity } = reward?.restrictions ?? {};
  return { minStake: Math.max(minStake, betMinStake), maxStake: Math.min(maxStake, betMaxStake) };
}

const findError = (bet: Bet, reward: Reward | undefined, wager: number | undefined, toWin: number | undefined) =>
  checkWager(wager, getStakeLimits(bet, reward)) ?? checkToWin(toWin, bet.betMaxPayout);

/** Both amounts of the bet, and what is wrong with them. A bonus bet fills a wager that the customer hasn't written. */
function writeAmounts(
  bet: Bet,
  { amount }: BetDecision,
  reward: Reward | undefined,
  decimalOdds: number | undefined,
): EntryValue {
  const { numLines, entryValue } = bet;
  const cursors = { WAGER: keepCursor(entryValue.WAGER), TO_WIN: keepCursor(entryValue.TO_WIN) };
  const written = amount ?? (isBonusBetReward(reward) ? payWithBonusBet(reward.balance) : undefined);
  if (!written?.text) return cursors;

  const boostedOdds = isBoostRewardWithOdds(reward) ? getTrueDecimalOddsOf(reward.odds) : undefined;
  const { wager, toWin, boostedToWin, isAsWritten } = workOutAmounts(written, { decimalOdds, boostedOdds, numLines });
  const entry: Record<BetInputField, EntryFieldValue> = {
    WAGER: { ...cursors.WAGER, decimal: wager, stringFormattedValue: formatFollowing(wager) },
    TO_WIN: { ...cursors.TO_WIN, decimal: toWin, stringFormattedValue: formatFollowing(toWin) },
  };
  const field = entry[written.field];
  if (isAsWritten) field.stringFormattedValue = formatWithThousandsAndDecimals(written.text);
  field.updatedBy = amount ? BetInputedValuesUpdatedBy.USER : BetInputedValuesUpdatedBy.BONUS_BET;
  // Stands where the customer has written; but nobody writes what a boost or an early win wins.
  const isLabel = reward !== undefined && rewardedAmounts[reward.type] === BetInputField.TO_WIN;
  Object.assign(isLabel ? entry.WAGER : field, findError(bet, reward, wager, boostedToWin ?? toWin));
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
  const isRewardLost = decision.reward !== undefined && !reward;
  const entryValue = writeAmounts(bet, decision, reward, terms.decimalOdds);
  const hasReward =
    rewardData.selectedReward === selectedReward &&
    dequal(rewardData.selectedRewardLeg, selectedRewardLeg) &&
    (rewardData.isRewardLost ?? false) === isRewardLost;
  if (hasReward && dequal(bet.entryValue, entryValue)) return bet;
  return {
    ...bet,
    entryValue,
    rewardData: hasReward ? rewardData : { ...rewardData, selectedReward, selectedRewardLeg, isRewardLost },
  };
}
