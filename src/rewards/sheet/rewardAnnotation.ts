import LocalisedString, { asKitCopyKey } from '#/config/copy/LocalisedString';
import type { RewardAnnotationRecord } from '#/markets/rows/parts/RewardAnnotation';
import { getExpiryStyling } from '../expiry/getExpiryStyling';
import { getPluralisedTitle } from '../model/getPluralisedTitle';
import { getRewardExpiryString, timeUntil } from '../expiry/getRewardExpiryString';
import { isBetBackTokenReward, type Reward } from '../model/rewardKinds';
import { formatRewardsOrXSellValue } from '../model/rewardTitles';
import { generosityIconMap } from '../model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '../model/sweepstakeProperties';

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
    ...(isBetBackTokenReward(reward) && {
      subCopy: LocalisedString('rewardsRestrictions.annotation.BET_BACK.subCopy'),
    }),
  };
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
  region?: string,
  serverTimeOffset?: number,
): RewardAnnotationCopy | undefined {
  const [first] = rewards;
  if (!first) return undefined;
  const { expiry } = first;
  const left = expiry === undefined ? undefined : timeUntil(expiry, serverTimeOffset);
  return {
    ...describe(first),
    copyValue: formatRewardsOrXSellValue(first),
    rewards: rewards.map(toIcon),
    expiryDate: expiry && getRewardExpiryString(expiry, region, { isPadded: true, left }),
    expiryDateColor: getExpiryStyling(expiry, left).color,
    openRewardSheet,
  };
}
