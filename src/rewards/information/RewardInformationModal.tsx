import { useEffect, useEffectEvent } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { selectRewardTokenById } from '../model/betRewardSelectors';
import { isSupportedReward } from '../model/rewardKinds';
import { AboutRewardSheet } from '../sheet/AboutRewardSheet';
import { RewardInformationContent } from './RewardInformationContent';

interface RewardInformationModalProps {
  show: boolean;
  rewardId: number | string;
  /** The customer asks to close it. */
  requestToHide(): void;
  onAfterClose?(): void;
  /** For a sheet that comes back when this one has gone. */
  hasBackButton?: boolean;
}

/** Explains one of the customer's rewards, in a sheet. Of a reward that nobody knows of it stays closed, and says so. */
export function RewardInformationModal({
  show,
  rewardId,
  requestToHide,
  onAfterClose,
  hasBackButton = false,
}: RewardInformationModalProps) {
  const reward = useStateSelector(selectRewardTokenById(rewardId));
  const isVisible = show && reward !== undefined;
  const reportMissingReward = useEffectEvent(() => {
    if (reward) return;
    requestToHide();
    onAfterClose?.();
  });
  useEffect(() => {
    if (show) reportMissingReward();
  }, [show]);
  return (
    <AboutRewardSheet
      isVisible={isVisible}
      title={QVLocalisedString('generosity.rewardsSheet.selectedRewardAdditionInfo.title')}
      hasBackButton={hasBackButton}
      onClose={requestToHide}
      onBeforeClose={() => {
        // The reward has gone while it was being read about.
        if (show) requestToHide();
      }}
      onAfterClose={onAfterClose}
    >
      {reward && isSupportedReward(reward) && (
        <RewardInformationContent reward={reward} closeInformationModal={requestToHide} />
      )}
    </AboutRewardSheet>
  );
}
