import LocalisedString, { asKitCopyKey } from '#/config/copy/LocalisedString';
import type { RewardAnnotationRecord } from '#/markets/rows/parts/RewardAnnotation';
import { getPluralisedTitle } from '../model/getPluralisedTitle';
import { getRewardExpiryString } from '../model/getRewardExpiryString';
import { isBonusBetReward, isBoostedReward, type Reward } from '../model/rewardKinds';
import { getRewardsCardTitleForReward } from '../model/rewardTitles';
import { generosityIconMap } from '../model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '../model/sweepstakeProperties';

const DAY_IN_MS = 24 * 3_600_000;

export interface RewardAnnotationCopy extends RewardAnnotationRecord {
  subCopy?: string;
}

function describe(reward: Reward): Pick<RewardAnnotationCopy, 'copy' | 'subCopy'> {
  const { type } = reward;
  if (type === 'ADAPTIVE') return { copy: getPluralisedTitle(reward.content?.group?.title) };
  const campaign = type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  if (campaign) {
    const suffix = campaign.rewardsSheet.title;
    return { copy: LocalisedString('rewardsRestrictions.annotation.SWEEPSTAKE.campaignAvailable', { suffix }) };
  }
  return {
    copy: LocalisedString(asKitCopyKey(`rewardsRestrictions.annotation.${type}.available`)),
    ...(type === 'BET_BACK' && { subCopy: LocalisedString('rewardsRestrictions.annotation.BET_BACK.subCopy') }),
  };
}

function valueOf(reward: Reward): string {
  if (isBoostedReward(reward)) return `${reward.generosity}%`;
  return isBonusBetReward(reward) ? getRewardsCardTitleForReward(reward).title : '';
}

const toIcon = (reward: Reward) => ({
  id: String(reward.id),
  iconName: generosityIconMap[reward.type].iconName,
  remoteIconUrl: reward.type === 'ADAPTIVE' ? reward.content?.group?.iconUrl : undefined,
});

/** One line on the rewards that can be used here. The first of them speaks for all; a press shows them. */
export function rewardAnnotationCopy(
  rewards: readonly Reward[],
  openRewardSheet: RewardAnnotationRecord['openRewardSheet'],
): RewardAnnotationCopy | undefined {
  const [first] = rewards;
  if (!first) return undefined;
  const { expiry } = first;
  const endsSoon = expiry !== undefined && Date.parse(expiry) - Date.now() <= DAY_IN_MS;
  return {
    ...describe(first),
    copyValue: valueOf(first),
    rewards: rewards.map(toIcon),
    expiryDate: expiry && getRewardExpiryString(expiry, true),
    expiryDateColor: endsSoon ? 'error' : 'subCopy',
    openRewardSheet,
  };
}
