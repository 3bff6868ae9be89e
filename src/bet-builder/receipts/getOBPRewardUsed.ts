import type { RewardUsed } from '#/services/betting/rewardUsed';
import type { BoostType } from '../model/receipts/receiptScreen';

/** The reward of a bet of the bet builder, which has one at most. */
export function getOBPRewardUsed(
  bonusBetAmount: number,
  profitBoostAmount = 0,
  type: BoostType = 'PROFIT_BOOST',
): RewardUsed | undefined {
  if (bonusBetAmount) return { type: 'BONUS_BET', balance: bonusBetAmount };
  return profitBoostAmount ? { type, generosity: profitBoostAmount } : undefined;
}
