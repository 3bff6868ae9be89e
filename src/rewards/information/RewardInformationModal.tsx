import { useEffect, useEffectEvent } from 'react';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { ModalBackButton } from '#/design-system/sheets/modal/ModalBackButton';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { useStateSelector } from '#/store/useStateSelector';
import { selectRewardTokenById } from '../model/betRewardSelectors';
import { isSupportedReward } from '../model/rewardKinds';
import { RewardInformationContent } from './RewardInformationContent';

interface RewardInformationModalProps {
  show: boolean;
  rewardId: number | string;
  /** The customer asks to close it. */
  requestToHide(): void;
  /** It never closes more than itself: `closeAll` is false. */
  onBeforeClose?(closeAll: boolean): void;
  onAfterClose?(closeAll: boolean): void;
  /** For a sheet that comes back when this one has gone. */
  hasBackButton?: boolean;
}

/** Explains one of the customer's rewards, in a sheet. Of a reward that nobody knows of it stays closed, and says so. */
export function RewardInformationModal({
  show,
  rewardId,
  requestToHide,
  onBeforeClose,
  onAfterClose,
  hasBackButton = false,
}: RewardInformationModalProps) {
  const reward = useStateSelector(selectRewardTokenById(rewardId));
  const isVisible = show && reward !== undefined;
  const reportMissingReward = useEffectEvent(() => {
    if (reward) return;
    requestToHide();
    onBeforeClose?.(false);
    onAfterClose?.(false);
  });
  useEffect(() => {
    if (show) reportMissingReward();
  }, [show]);
  return (
    <BottomSheetModal
      isVisible={isVisible}
      fullWidth
      onTapOutside={requestToHide}
      onBeforeClose={() => {
        // The reward has gone while it was being read about.
        if (show) requestToHide();
        onBeforeClose?.(false);
      }}
      onAfterClose={() => onAfterClose?.(false)}
    >
      <SheetPanel>
        <ModalHeader
          title={QVLocalisedString('generosity.rewardsSheet.selectedRewardAdditionInfo.title')}
          alignHeader="center"
          startElement={hasBackButton && <ModalBackButton onInteraction={requestToHide} />}
          closeButtonText="generosity.rewardsSheet.closeButtonNative"
          closeButtonAction={requestToHide}
        />
        {reward && isSupportedReward(reward) && (
          <RewardInformationContent reward={reward} closeInformationModal={requestToHide} />
        )}
      </SheetPanel>
    </BottomSheetModal>
  );
}
