/*
 * Chooses the heading, row title and icon under which a reward is listed. The sources are tried
 * from the most specific to the most general: an adaptive token's own content, a sweepstake
 * campaign, the bet-back copy, then copy keys built from the reward's type.
 */
import { asCopyKey } from '#/config/copy/QVLocalisedString';
import { isQvProReward } from '#/rewards/model/rewardOrder';
import { type AdaptiveTokenReward, isBetBackTokenReward, type Reward } from '#/rewards/model/rewardKinds';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '#/rewards/model/sweepstakeProperties';

/** An adaptive token brings its own words; of others the kind is enough. */
export type NamedReward =
  | Pick<AdaptiveTokenReward, 'type' | 'content'>
  | (Pick<Reward, 'entitlementTags'> & { type: Exclude<Reward['type'], 'ADAPTIVE'> });

interface RewardDetails {
  /** Over the rewards of the kind. */
  heading: string;
  rowTitle: string;
  rewardIcon: (typeof generosityIconMap)[Reward['type']]['iconName'];
  remoteIconUrl?: string;
}

/** What a list of rewards to choose from calls a reward and its kind. */
export function getRewardDetails(reward: NamedReward): RewardDetails {
  const rewardIcon = generosityIconMap[reward.type].iconName;
  // Returning here also narrows the type: what follows deals with kinds that have no content of
  // their own.
  if (reward.type === 'ADAPTIVE') {
    const { title = '', group } = reward.content ?? {};
    return { heading: group?.title ?? '', rowTitle: title, rewardIcon, remoteIconUrl: group?.iconUrl };
  }
  // A sweepstake without campaign properties isn't dropped but goes on to the general copy below.
  const campaign = reward.type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  if (campaign) {
    const { sectionHeading, rowTitle } = campaign.betslip.drawer;
    return { heading: sectionHeading, rowTitle, rewardIcon };
  }
  if (isBetBackTokenReward(reward)) {
    const { rewardTitle, label } = QVLocalisedString('generosity.BET_BACK.confirmationModal.selectionModal');
    return { heading: rewardTitle, rowTitle: label, rewardIcon };
  }
  // The tier changes the row title but not the heading: a PROFIT_BOOST of that tier reads
  // generosity.PROFIT_BOOST.qvPro.betslip.drawer.rowTitle.
  const tier = isQvProReward(reward) ? 'qvPro.' : '';
  return {
    heading: QVLocalisedString(`generosity.${reward.type}.betslip.drawer.sectionHeading`),
    rowTitle: QVLocalisedString(asCopyKey(`generosity.${reward.type}.${tier}betslip.drawer.rowTitle`)),
    rewardIcon,
  };
}
