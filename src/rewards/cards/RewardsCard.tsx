import { isGenerosityXSellWallet, type RewardOrXSellWallet } from '../model/rewardKinds';
import { RewardsCardBorder } from './RewardsCardBorder';
import { RewardsCardContent } from './RewardsCardContent';
import { RewardsCardContentHeader } from './RewardsCardContentHeader';
import { RewardsCardFooter } from './RewardsCardFooter';
import type { RewardPlace } from './RewardsCta';
import { useRewardCardExpiry } from '../expiry/useRewardCardExpiry';

export interface RewardsCardProps extends RewardPlace {
  reward: RewardOrXSellWallet;
  /** Explains the kind of reward. */
  openInformationModal(reward: RewardOrXSellWallet): void;
  /** Shows all restrictions of this one. */
  openRestrictionsModal(reward: RewardOrXSellWallet): void;
  /** The customer follows the card's call to action. */
  onCloseSheet(): void;
}

/** A reward of the customer's, or bonus money for another product: its worth, its conditions and the way to use it. */
export function RewardsCard({
  reward,
  openInformationModal,
  openRestrictionsModal,
  onCloseSheet,
  ...place
}: RewardsCardProps) {
  const token = isGenerosityXSellWallet(reward) ? undefined : reward;
  const expiry = useRewardCardExpiry(token?.expiry);
  return (
    <RewardsCardBorder
      rewardType={reward.type}
      entitlementTags={token?.entitlementTags}
      exclusivity={token?.exclusivity}
    >
      <RewardsCardContentHeader reward={reward} expiry={expiry} />
      <RewardsCardContent
        restrictions={token?.readableRestrictions}
        fallbackRestrictionText={isGenerosityXSellWallet(reward) ? reward.fallbackRestrictionText : undefined}
        handleSeeMoreInteraction={() => openRestrictionsModal(reward)}
      />
      <RewardsCardFooter
        {...place}
        reward={reward}
        isExpired={expiry?.isExpired === true}
        openInformationModal={() => openInformationModal(reward)}
        onCloseSheet={onCloseSheet}
      />
    </RewardsCardBorder>
  );
}
