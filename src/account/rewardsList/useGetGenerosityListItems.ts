import { ModuleNames } from '#/analytics';
import { formatShortDatesSlashFormat } from '#/config/dates/dateFormats';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import {
  selectAdaptiveTokenGroups,
  selectBonusBetRewards,
  selectRewardTypes,
} from '#/rewards/model/betRewardSelectors';
import { selectIsQvProEligibleOrSubscribed, selectQvProAccount } from '#/rewards/model/promotionSelectors';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { dollarFormatter } from '#/store/maths/money';
import { formatBalanceIntoDollarFormat } from '#/store/session/walletBalance';
import { useStateSelector } from '#/store/useStateSelector';
import { selectAllXSellBonusWallets } from '../model/walletSelectors';
import { findFirstToExpire, type GenerosityListItem, mapGenerosityDetails } from './generosityItem';

/** Tells of the bonus bet that should be used first. */
function useGetBonusBetsDescription() {
  const { numberOfTokens, rewardTokens } = useStateSelector(selectBonusBetRewards);
  const region = useStateSelector(getSportsbookRegion);
  const token = numberOfTokens > 0 ? findFirstToExpire(rewardTokens) : undefined;
  if (!token) return null;
  const date = formatShortDatesSlashFormat(token.expiry, region);
  const expiry = date && QVLocalisedString('generosity.BONUS_BET.account.expiryLabel', { date });
  const amount = dollarFormatter(token.balance);
  return { bonusBetDescriptionWithClosestExpiry: [amount, token.description, expiry].filter(Boolean).join(' ') };
}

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
