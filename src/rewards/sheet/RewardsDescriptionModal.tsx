import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRestrictionText } from '../cards/restrictionTexts';
import { RewardsCardContentHeader } from '../cards/RewardsCardContentHeader';
import { RewardsCardFooter } from '../cards/RewardsCardFooter';
import { RewardsCardRestriction } from '../cards/RewardsCardRestriction';
import type { RewardPlace } from '../cards/RewardsCta';
import { useRewardCardExpiry } from '../expiry/useRewardCardExpiry';
import { isGenerosityXSellWallet, type RewardOrXSellWallet } from '../model/rewardKinds';
import { AboutRewardSheet } from './AboutRewardSheet';

interface DescriptionProps extends RewardPlace {
  selectedReward: RewardOrXSellWallet;
  /** The customer follows the reward's call to action. */
  onCloseSheet(): void;
}

function Description({ selectedReward: reward, onCloseSheet, ...place }: DescriptionProps) {
  const token = isGenerosityXSellWallet(reward) ? undefined : reward;
  const expiry = useRewardCardExpiry(token?.expiry);
  return (
    <>
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
        <Column paddingX="screenEdge" paddingY="small" gap="small">
          <RewardsCardContentHeader reward={reward} expiry={expiry} />
          {token?.description ? <Text>{token.description}</Text> : null}
          {token?.readableRestrictions?.map((restriction, index) => (
            <RewardsCardRestriction key={`${index}-${restriction.type}`} text={getRestrictionText(restriction)} />
          ))}
        </Column>
      </ScrollView>
      <Column paddingX="screenEdge" paddingBottom="small">
        <RewardsCardFooter
          {...place}
          reward={reward}
          isExpired={expiry?.isExpired === true}
          onCloseSheet={onCloseSheet}
        />
      </Column>
    </>
  );
}

interface RewardsDescriptionModalProps extends DescriptionProps {
  isVisible: boolean;
  hideBottomSheetModal(): void;
  onAfterClose?(): void;
  /** For a sheet that comes back when this one has gone. */
  hasBackButton?: boolean;
}

/** A reward with all of its conditions, in a sheet. */
export const RewardsDescriptionModal = ({
  isVisible,
  hideBottomSheetModal,
  onAfterClose,
  hasBackButton = false,
  ...description
}: RewardsDescriptionModalProps) => (
  <AboutRewardSheet
    isVisible={isVisible}
    title={QVLocalisedString('generosity.rewardCard.detailModal.title')}
    hasBackButton={hasBackButton}
    onClose={hideBottomSheetModal}
    onAfterClose={onAfterClose}
  >
    <Description {...description} />
  </AboutRewardSheet>
);
