import { type ReactNode, useRef, useState } from 'react';
import { ProductNames } from '#/analytics';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { RewardCards } from '../carousel/RewardCards';
import { RewardInformationModal } from '../information/RewardInformationModal';
import { isGenerosityXSellWallet, type RewardOrXSellWallet } from '../model/rewardKinds';
import { RewardsDescriptionModal } from './RewardsDescriptionModal';
import { useRewardsSheetModalNavigation } from './useRewardsSheetModalNavigation';

interface RewardsSheetProps {
  isVisible: boolean;
  combinedRewardsAndXSellWallets: readonly RewardOrXSellWallet[];
  /** Of the place that has opened it, for analytics. */
  module: string;
  /** Once the sheet and all that it opened have gone. */
  onClose(): void;
  /** Above the cards. */
  filters?: ReactNode;
}

/** The rewards that can be used where the customer is, as cards side by side; from each card two sheets tell more. */
export function RewardsSheet({
  isVisible,
  combinedRewardsAndXSellWallets,
  module,
  onClose,
  filters,
}: RewardsSheetProps) {
  const positionRef = useRef(0);
  const [selectedReward, setSelectedReward] = useState<RewardOrXSellWallet>();
  const sheets = useRewardsSheetModalNavigation(isVisible, positionRef, onClose);
  const place = { module, product: ProductNames.SPORTSBOOK_LOBBY };
  function openInformationModal(reward: RewardOrXSellWallet) {
    setSelectedReward(reward);
    sheets.openInformation();
  }
  function openRestrictionsModal(reward: RewardOrXSellWallet) {
    setSelectedReward(reward);
    sheets.openRestrictions();
  }
  return (
    <>
      <BottomSheetModal
        isVisible={sheets.rewardsOpen}
        fullWidth
        onTapOutside={sheets.closeRewards}
        onAfterClose={sheets.afterCloseRewards}
      >
        <SheetPanel>
          <ModalHeader
            title={QVLocalisedString('generosity.promotionsHub.rewardsBanner.titleLineOne')}
            closeButtonAction={sheets.closeRewards}
          />
          {filters}
          <Column paddingY="base">
            <RewardCards
              {...place}
              combinedRewardsAndXSellWallets={combinedRewardsAndXSellWallets}
              positionRef={positionRef}
              openInformationModal={openInformationModal}
              openRestrictionsModal={openRestrictionsModal}
              onCloseSheet={sheets.closeRewards}
            />
          </Column>
        </SheetPanel>
      </BottomSheetModal>
      {selectedReward && !isGenerosityXSellWallet(selectedReward) && (
        <RewardInformationModal
          show={sheets.informationOpen}
          rewardId={selectedReward.id}
          requestToHide={sheets.closeInformation}
          onAfterClose={sheets.afterCloseInformation}
          hasBackButton
        />
      )}
      {selectedReward && (
        <RewardsDescriptionModal
          {...place}
          isVisible={sheets.restrictionsOpen}
          selectedReward={selectedReward}
          hideBottomSheetModal={sheets.closeRestrictions}
          onCloseSheet={sheets.closeAll}
          onAfterClose={sheets.afterCloseRestrictions}
          hasBackButton
        />
      )}
    </>
  );
}
