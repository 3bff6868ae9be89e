import { selectAllXSellBonusWallets } from '#/account/model/walletSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { selectBonusBetTotalCashAmount } from '../model/betRewardSelectors';
import { useSortedRewards } from '../sheet/useSortedRewards';

/** What the customer holds, in numbers. Bonus money of other products counts as one reward for each wallet. */
export function useShowcaseData() {
  const rewards = useSortedRewards();
  const wallets = useStateSelector(selectAllXSellBonusWallets);
  const totalUsableCashAmount = useStateSelector(selectBonusBetTotalCashAmount);
  const rewardsCount = rewards.reduce((sum, { numberOfTokens = 1 }) => sum + numberOfTokens, wallets.length);
  return { rewardsCount, totalUsableCashAmount, hasRewardsOrBonus: rewardsCount > 0 || totalUsableCashAmount > 0 };
}
