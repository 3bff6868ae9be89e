/*
 * Connects the rewards carousel with the store and with two sheets, one for information and one
 * for the description. A hook supplies the rewards and their sums, and the cards report taps
 * through callbacks that set local state here, which in turn opens a sheet. The sheets open in
 * different ways: the first by an id that is set or not, the second by a flag beside the selected
 * reward.
 */
import { useState } from 'react';
import { isLoggingIn } from '#/account/model/userSelectors';
import { ModuleNames, ProductNames } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { RewardInformationModal } from '../information/RewardInformationModal';
import { isGenerosityXSellWallet, type RewardOrXSellWallet } from '../model/rewardKinds';
import { RewardsDescriptionModal } from '../sheet/RewardsDescriptionModal';
import { useGetGenerosityShowcaseRewardsAndBonusWalletsData } from '../showcase/useGetGenerosityShowcaseRewardsAndBonusWalletsData';
import { RewardsCarousel } from './RewardsCarousel';

/**
 * Spread into both the carousel and the description sheet, so the two carry the same place.
 */
const place = { module: ModuleNames.PROMO_HUB_HOME, product: ProductNames.SPORTSBOOK_LOBBY };

function useRewardInformationModalProps() {
  // One value says both which reward is shown and whether the sheet is open: `undefined` means
  // closed.
  const [rewardInfoModalRewardId, setRewardId] = useState<number | string>();
  return {
    rewardInfoModalRewardId,
    handleInfoIconInteraction(reward: RewardOrXSellWallet) {
      // Wallets have no id to look up, so a tap on their info icon does nothing.
      if (!isGenerosityXSellWallet(reward)) setRewardId(reward.id);
    },
    handleCloseInfoModal: () => setRewardId(undefined),
  };
}

/** The customer's rewards on the promotions hub, with the sheets that tell more of each. */
export function RewardsContainer() {
  const { combinedRewardsAndXSellWallets, rewardsCount, totalUsableCashAmount } =
    useGetGenerosityShowcaseRewardsAndBonusWalletsData();
  // This is the log-in under way, not the request for rewards, which the carousel reads from the
  // store itself.
  const isLoading = useStateSelector(isLoggingIn);
  const { rewardInfoModalRewardId, handleInfoIconInteraction, handleCloseInfoModal } = useRewardInformationModalProps();
  const [selectedReward, setSelectedReward] = useState<RewardOrXSellWallet>();
  // Kept apart from the reward, which stays set on closing: the sheet remains mounted and still
  // has its content while it hides.
  const [isDescribed, setIsDescribed] = useState(false);
  // Handed to the cards as well as to the sheet, so either can close it.
  const closeDescription = () => setIsDescribed(false);
  function describe(reward: RewardOrXSellWallet) {
    // Both updates land in one render, so the sheet doesn't open with the previous reward.
    setSelectedReward(reward);
    setIsDescribed(true);
  }
  return (
    <Column marginBottom="small">
      <RewardsCarousel
        {...place}
        combinedRewardsAndXSellWallets={combinedRewardsAndXSellWallets}
        rewardsCount={rewardsCount}
        bonusBetsBalance={totalUsableCashAmount}
        isLoading={isLoading}
        openInformationModal={handleInfoIconInteraction}
        openRestrictionsModal={describe}
        onCloseSheet={closeDescription}
      />
      <RewardInformationModal
        show={rewardInfoModalRewardId !== undefined}
        rewardId={rewardInfoModalRewardId ?? ''}
        requestToHide={handleCloseInfoModal}
      />
      {selectedReward && (
        <RewardsDescriptionModal
          {...place}
          isVisible={isDescribed}
          selectedReward={selectedReward}
          hideBottomSheetModal={closeDescription}
          onCloseSheet={closeDescription}
        />
      )}
    </Column>
  );
}
