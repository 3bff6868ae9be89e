import type { GenerosityTagRecord } from './generosityTagTexts';

/** The reward of a bet of the bet builder, which has one at most. */
export function getOBPRewardUsed(bonusBetAmount = 0, profitBoostAmount = 0): GenerosityTagRecord | undefined {
  if (bonusBetAmount) return { type: 'BONUS_BET', balance: bonusBetAmount };
  return profitBoostAmount ? { type: 'PROFIT_BOOST', generosity: profitBoostAmount } : undefined;
}
