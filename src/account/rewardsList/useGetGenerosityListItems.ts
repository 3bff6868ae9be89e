import { ModuleNames } from '#/analytics';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { formatBalanceIntoDollarFormat } from '#/store/session/walletBalance';
import { selectAdaptiveTokenGroups, selectRewardTypes } from '#/rewards/model/betRewardSelectors';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { selectIsQvProEligibleOrSubscribed, selectQvProAccount } from '#/rewards/model/promotionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { selectAllXSellBonusWallets } from '../model/walletSelectors';
import { type GenerosityListItem, mapGenerosityDetails } from './generosityItem';
import { useGetBonusBetsDescription } from './useGetBonusBetsDescription';

function useMembershipItems(): GenerosityListItem[] {
  const isOffered = useStateSelector(selectIsQvProEligibleOrSubscribed);
  const content = useStateSelector(selectQvProAccount);
  if (!isNative || !isOffered || !content) return [];
  return [
    {
      type: 'QV_PRO',
      numberOfRewardTokens: 1,
      moduleName: ModuleNames.QV_PRO_ACCOUNT,
      primaryHeading: content.heading ?? '',
      secondaryLabel: content.subHeading ?? '',
      route: content.route?.name,
      routeParams: content.route?.routeParams,
    },
  ];
}

/** What the customer holds beside money, in the order in which it is shown. */
export function useGetGenerosityListItems(moduleName: ModuleNames): GenerosityListItem[] {
  const membership = useMembershipItems();
  const rewardTypes = useStateSelector(selectRewardTypes);
  const adaptiveGroups = useStateSelector(selectAdaptiveTokenGroups);
  const wallets = useStateSelector(selectAllXSellBonusWallets);
  const leadsToRewardsHub = useFeatureFlag(Flag.FEZZA_ACCOUNT_REWARDS_HUB_LINK);
  const bonusBetDescription = useGetBonusBetsDescription()?.bonusBetDescriptionWithClosestExpiry;

  const rewards = Object.entries(rewardTypes).flatMap(([type, summary]) => {
    // The service may know kinds that this version of the app has no words for.
    if (!summary || !Object.hasOwn(generosityIconMap, type)) return [];
    if (type === 'ADAPTIVE' && adaptiveGroups) {
      return adaptiveGroups.map(({ numberOfTokens, ...adaptiveTokenGroupDetails }) =>
        mapGenerosityDetails(
          { type, numOfRewards: numberOfTokens, moduleName, adaptiveTokenGroupDetails },
          leadsToRewardsHub,
        ),
      );
    }
    const dollarAmount = formatBalanceIntoDollarFormat(summary.totalCashAmount);
    return [
      mapGenerosityDetails(
        { type, numOfRewards: summary.numberOfRewardTokens, moduleName, dollarAmount, bonusBetDescription },
        leadsToRewardsHub,
      ),
    ];
  });
  const bonusWallets = wallets.map(({ type, balance }) =>
    mapGenerosityDetails({
      type,
      numOfRewards: 1,
      moduleName,
      dollarAmount: formatBalanceIntoDollarFormat(balance),
    }),
  );
  return [...membership, ...rewards, ...bonusWallets];
}
