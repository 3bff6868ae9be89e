import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { isBonusBetReward, isBoostedReward } from '#/rewards/model/rewardKinds';
import { Content, type RewardsUsed } from './receiptModel';

export const isBoostedRewardUsedInBetReceipt = (reward: RewardUsed | undefined): boolean => isBoostedReward(reward);

/** The stake of a bonus bet is the house's: what the customer wins is the whole payout. */
export const getUsedBonusBetBalance = (reward: RewardUsed | undefined) =>
  reward?.type === 'BONUS_BET' ? (reward.balance ?? 0) : 0;

/** Bonus bets add up; boosts of different sizes have no size in common. */
function mergeRewards(first: RewardUsed, second: RewardUsed): RewardUsed {
  const merged = { ...first };
  if (first.type === 'BONUS_BET') merged.balance = getUsedBonusBetBalance(first) + getUsedBonusBetBalance(second);
  if (first.generosity !== second.generosity) delete merged.generosity;
  return merged;
}

/** Bonus funds are no reward here: the receipt has an amount of its own for them. */
export function getRewardsUsed(results: readonly Pick<PlaceBetResult, 'rewardUsed'>[], content: Content): RewardsUsed {
  const rewards = results.flatMap(({ rewardUsed }) =>
    rewardUsed && rewardUsed.type !== 'BONUS_FUNDS' ? [rewardUsed] : [],
  );
  const byType = new Map<string, RewardUsed>();
  for (const reward of rewards) {
    const former = byType.get(reward.type);
    byType.set(reward.type, former ? mergeRewards(former, reward) : reward);
  }
  const merged = [...byType.values()];
  return {
    boostedRewards: merged.filter(isBoostedRewardUsedInBetReceipt),
    nonBoostedRewards: merged.filter((reward) => !isBoostedRewardUsedInBetReceipt(reward)),
    // The lines of one round robin share theirs.
    multipleBonusBetsUsed:
      content !== Content.RoundRobin && rewards.filter((reward) => isBonusBetReward(reward)).length > 1,
    exclusivity: rewards.find((reward) => isBoostedRewardUsedInBetReceipt(reward) && reward.exclusivity)?.exclusivity,
  };
}
