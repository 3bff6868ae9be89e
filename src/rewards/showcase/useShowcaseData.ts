import { selectAllXSellBonusWallets } from '#/account/model/walletSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { selectBonusBetTotalCashAmount } from '../model/betRewardSelectors';
import { useSortedRewards } from '../sheet/useSortedRewards';

/** What the customer holds, in numbers. Bonus money of other products counts as one reward for each wallet. */
export function useShowcaseData() {
  const rewards = useSortedRewards();
  const wallets = useStateSelector(selectAllXSellBonusWallets);
  const totalUsableCashAmount = useStateSelector(selectBonusBetTotalCashAmount);
  const tokensCount = rewards.reduce((sum, { numberOfTokens = 1 }) => sum + numberOfTokens, 0);
  const rewardsCount = tokensCount + wallets.length;
  const hasRewardsOrBonus = rewardsCount > 0 || totalUsableCashAmount > 0;
  return { tokensCount, rewardsCount, totalUsableCashAmount, hasRewardsOrBonus };
}
