import { isEarlyWinReward, type Reward } from '#/rewards/model/rewardKinds';
import type { BetLeg } from '../../model/betslipTypes';

/** Of an early win: the leg that it is for without being asked. With several the customer chooses. */
export function findOnlyLeg(reward: Reward): BetLeg | undefined {
  const [leg, ...others] = (isEarlyWinReward(reward) && reward.eligibleRunners) || [];
  return others.length === 0 ? leg : undefined;
}
