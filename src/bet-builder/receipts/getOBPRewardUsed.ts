import type { RewardUsed } from '#/services/betting/rewardUsed';

/** The reward of a bet of the bet builder, which has one at most. */
export function getOBPRewardUsed(bonusBetAmount: number, profitBoostAmount = 0): RewardUsed | undefined {
  if (bonusBetAmount) return { type: 'BONUS_BET', balance: bonusBetAmount };
  return profitBoostAmount ? { type: 'PROFIT_BOOST', generosity: profitBoostAmount } : undefined;
}
