import type { RewardUsed } from '#/services/betting/rewardUsed';
import { isBoostedRewardUsedInBetReceipt } from '../../model/receipts/rewardsUsed';
import { MoneySummary, type MoneySummaryProps } from './MoneySummary';

interface SingleBetSummaryProps extends Omit<MoneySummaryProps, 'rewardsUsed' | 'multipleBonusBetsUsed'> {
  odds: string;
  rewardUsed?: RewardUsed;
}

/** What one bet on one selection cost and what it can pay: a boost adds to its winnings, any other reward to its wager. */
export function SingleBetSummary({ rewardUsed, ...amounts }: SingleBetSummaryProps) {
  // Bonus funds have a tag of their own, with their amount.
  const rewards = rewardUsed && rewardUsed.type !== 'BONUS_FUNDS' ? [rewardUsed] : [];
  return (
    <MoneySummary
      {...amounts}
      rewardsUsed={{ [isBoostedRewardUsedInBetReceipt(rewardUsed) ? 'toWin' : 'wager']: rewards }}
    />
  );
}
