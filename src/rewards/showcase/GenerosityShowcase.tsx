import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { formatBalanceIntoDollarFormat } from '#/navigation/webFrame/walletBalance';
import { useStateSelector } from '#/store/useStateSelector';
import { areRewardsPending } from '../model/rewardsSlice';
import { RewardsSheet } from '../sheet/RewardsSheet';
import { useSortedRewards } from '../sheet/useSortedRewards';
import { VIPOnboardingBanner } from '../vip/VIPOnboardingBanner';
import { RewardsRibbon } from './RewardsRibbon';
import { RIBBON_MODULE, useRewardDetail } from './useRewardDetail';
import { useShowcaseData } from './useShowcaseData';

const texts = 'generosity.promotionsHub.rewardsBanner';

function RewardsOfCustomer() {
  const { rewardsCount, totalUsableCashAmount, hasRewardsOrBonus } = useShowcaseData();
  const { toggleRewards, isExpanded } = useRewardDetail(rewardsCount);
  const rewards = useSortedRewards();
  const isPending = useStateSelector(areRewardsPending);
  if (!hasRewardsOrBonus && !isPending) return null;
  return (
    <>
      <RewardsRibbon title={QVLocalisedString(`${texts}.titleLineOne`)} onPress={toggleRewards}>
        {rewardsCount > 0 && <Counter counter={String(rewardsCount)} marginLeft={0} />}
        <Text fill color="copyDarkBackground" fontSize="smallcopy" lineHeight={14} textAlign="right" numberOfLines={2}>
          {totalUsableCashAmount > 0 &&
            QVLocalisedString(`${texts}.accessibility.bonusBetsBalance`, {
              formattedValue: formatBalanceIntoDollarFormat(totalUsableCashAmount),
            })}
        </Text>
      </RewardsRibbon>
      <RewardsSheet
        isVisible={isExpanded}
        combinedRewardsAndXSellWallets={rewards}
        module={RIBBON_MODULE}
        onClose={toggleRewards}
      />
    </>
  );
}

/**
 * A ribbon at the head of a page: how much the customer holds, and the way to it. It stands before that is known, as the
 * page below would move when it comes; who isn't logged in gets the way to the log-in.
 */
export function GenerosityShowcase() {
  const { navigate } = useNavigation();
  if (useStateSelector(isLoggedIn)) {
    return (
      <>
        <RewardsOfCustomer />
        <VIPOnboardingBanner />
      </>
    );
  }
  return (
    <RewardsRibbon
      title={QVLocalisedString('generosity.promotionsHub.rewardsLoggedOut.body')}
      onPress={() => navigate(RouteNames.LOGIN)}
    >
      <Box fill />
    </RewardsRibbon>
  );
}
