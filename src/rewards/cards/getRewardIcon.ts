import type { RewardOrXSellWallet } from '../model/rewardKinds';
import { generosityIconMap } from '../model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '../model/sweepstakeProperties';

/** The icon of a reward's kind; an adaptive token brings its own. */
export function getRewardIcon(reward: RewardOrXSellWallet) {
  const look = generosityIconMap[reward.type];
  const campaign = reward.type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  return {
    ...look,
    iconName: campaign?.iconName ?? look.iconName,
    remoteIconUrl: reward.type === 'ADAPTIVE' ? reward.content?.group?.iconUrl : undefined,
  };
}
