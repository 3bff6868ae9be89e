import { describeTokensInUse } from '#/betslip/rewards/drawer/describeTokensInUse';
import type { BetCombination } from '../../model/bets/betIds';
import { type ObpBetReward, RewardStatus } from '../../model/betRewards/builderRewards';
import { applyDecision } from '../../model/decisions/applyDecision';
import { type BetDecision, decideReward, withoutReward } from '../../model/decisions/betDecision';

/** What the customer tries in the drawer. The bet itself learns of it only when they keep it. */
export type RewardTrial = BetDecision;

/** It begins with the bet as it is: a reward that the bet can't have any more is none. */
export const startTrial = (rewards: readonly ObpBetReward[], { amount }: BetDecision): RewardTrial => ({
  amount,
  rewardId: rewards.find(({ status }) => status === RewardStatus.APPLIED)?.id,
});

export const findTrialReward = (rewards: readonly ObpBetReward[], { rewardId }: RewardTrial) =>
  rewards.find(({ id }) => id === rewardId);

/** What the bet would cost and win. */
export const getTrialEntry = (trial: RewardTrial, bet: BetCombination, rewards: readonly ObpBetReward[]) =>
  applyDecision(bet, trial, findTrialReward(rewards, trial));

/** Pressed again, it is taken off. */
export function pressReward(trial: RewardTrial, { id, status }: ObpBetReward): RewardTrial {
  if (trial.rewardId === id) return withoutReward(trial);
  return status === RewardStatus.DISABLED ? trial : decideReward(trial, id);
}

/** Who has the reward, while the customer tries another choice than the bet has. */
export function describeRewardUse(reward: ObpBetReward, isSelected: boolean): string | undefined {
  const { status, numberOfTokens, numberOfTokensInUse } = reward;
  const ownTokens = status === RewardStatus.APPLIED ? 1 : 0;
  const usedElsewhere = status === RewardStatus.APPLIED_TO_OTHER ? 1 : Math.max(0, numberOfTokensInUse - ownTokens);
  return describeTokensInUse({ isSelected, numberOfTokens, usedElsewhere });
}
