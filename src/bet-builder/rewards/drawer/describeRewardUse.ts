import { describeTokensInUse } from '#/betslip/rewards/drawer/describeTokensInUse';
import { type ObpBetReward, RewardStatus } from '../../model/builderRewards';

/** Who has the reward, while the customer tries another choice than the bet has. */
export function describeRewardUse(reward: ObpBetReward, isSelected: boolean): string | undefined {
  const { status, numberOfTokens, numberOfTokensInUse } = reward;
  const ownTokens = status === RewardStatus.APPLIED ? 1 : 0;
  const usedElsewhere = status === RewardStatus.APPLIED_TO_OTHER ? 1 : Math.max(0, numberOfTokensInUse - ownTokens);
  return describeTokensInUse({ isSelected, numberOfTokens, usedElsewhere });
}
