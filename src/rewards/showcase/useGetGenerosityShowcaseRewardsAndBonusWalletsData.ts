import { selectAllXSellBonusWallets } from '#/account/model/walletSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { selectBonusBetTotalCashAmount } from '../model/betRewardSelectors';
import type { GenerosityXSellWallet, RewardOrXSellWallet } from '../model/rewardKinds';
import { useGetSortedRewardTokens } from '../sheet/useGetSortedRewardTokens';

type XSellWallet = ReturnType<typeof selectAllXSellBonusWallets>[number];

const isForKnownProduct = (wallet: XSellWallet): wallet is XSellWallet & Pick<GenerosityXSellWallet, 'type'> =>
  wallet.type === 'USER_CASINO_BONUS' || wallet.type === 'USER_RACING_BONUS';

/** What the customer holds, one by one and in numbers. Bonus money of other products counts as one reward for each wallet. */
export function useGetGenerosityShowcaseRewardsAndBonusWalletsData() {
  const rewards = useGetSortedRewardTokens();
  const wallets = useStateSelector(selectAllXSellBonusWallets).filter(isForKnownProduct);
  const totalUsableCashAmount = useStateSelector(selectBonusBetTotalCashAmount);
  const combinedRewardsAndXSellWallets: RewardOrXSellWallet[] = [
    ...rewards,
    ...wallets.map((wallet) => ({
      ...wallet,
      fallbackRestrictionText: QVLocalisedString(`generosity.${wallet.type}.rewardsSheet.details`),
    })),
  ];
  const rewardsCount = rewards.reduce((sum, { numberOfTokens = 1 }) => sum + numberOfTokens, wallets.length);
  const hasRewardsOrBonus = rewardsCount > 0 || totalUsableCashAmount > 0;
  return { combinedRewardsAndXSellWallets, rewardsCount, totalUsableCashAmount, hasRewardsOrBonus };
}
