import LocalisedString from '#/config/copy/LocalisedString';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import { generosityIconMap, giftIcon } from '#/rewards/model/rewardVocabulary';
import { totalWagerFormatter } from '#/store/maths/money';
import type { OfferedReward } from './rewardReducers';

/** What a reward of the bet builder is to one of its bets. */
export const RewardStatus = {
  AVAILABLE: 'AVAILABLE',
  APPLIED: 'APPLIED',
  APPLIED_TO_OTHER: 'APPLIED_TO_OTHER',
  DISABLED: 'DISABLED',
} as const;
export type RewardStatus = (typeof RewardStatus)[keyof typeof RewardStatus];

export interface ObpBetReward {
  /** Of a boost, what the ids of its tokens begin with. */
  id: string;
  type: OfferedReward['type'];
  status: RewardStatus;
  /** In dollars, of a boost in percent. */
  amount: number;
  label?: string;
  expirationDate?: string;
  /** A boost may come several times; each bet takes one token. */
  numberOfTokens: number;
  /** On bets with a wager, this one included. */
  numberOfTokensInUse: number;
}

export const isBoost = ({ type }: ObpBetReward) => type !== 'BONUS_BET';

export function getOBPAvailableRewardsCount(rewards: readonly ObpBetReward[] = []): number {
  return rewards.reduce((count, reward) => {
    const { status, numberOfTokens, numberOfTokensInUse } = reward;
    if (isBoost(reward)) return status === RewardStatus.DISABLED ? count : count + numberOfTokens - numberOfTokensInUse;
    return status === RewardStatus.AVAILABLE ? count + 1 : count;
  }, 0);
}

/** Of an applied bonus bet the part that the wager takes. */
export function getOBPRewardDisplayValue(reward: ObpBetReward, wager?: number): string {
  const isPartlyUsed = reward.status === RewardStatus.APPLIED && !isBoost(reward) && wager !== undefined;
  const amount = isPartlyUsed ? Math.min(wager, reward.amount) : reward.amount;
  return LocalisedString(`betslipRewards.${reward.type}.betslip.value`, { amount: totalWagerFormatter(amount) });
}

/** A boost needs winnings to raise; a bonus bet brings its wager along. */
export function isOBPRewardDisabled(reward: ObpBetReward, wager?: number): boolean {
  const { status, numberOfTokens, numberOfTokensInUse } = reward;
  if (status === RewardStatus.DISABLED) return true;
  if (!isBoost(reward)) return status === RewardStatus.APPLIED_TO_OTHER;
  return status !== RewardStatus.APPLIED && (wager === 0 || numberOfTokens <= numberOfTokensInUse);
}

export const getOBPRewardIcon = (type: ObpBetReward['type'] | undefined): TokenIconName =>
  (type ? generosityIconMap[type] : giftIcon).iconName;

/** The kind that all of them are of. */
export function getOBPMultipleRewardsCommonType(rewards: readonly ObpBetReward[]) {
  const type = rewards[0]?.type;
  return rewards.every((reward) => reward.type === type) ? type : undefined;
}
