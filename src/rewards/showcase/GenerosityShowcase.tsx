import { RouteNames } from '#/config/routes/routeNames';
import { isCustomerAwaited, isLoggedIn } from '#/config/session/sessionSelectors';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Box } from '#/design-system/talvora';
import { useNavigation } from '#/navigation/router/useNavigation';
import { formatBalanceIntoDollarFormat } from '#/store/session/walletBalance';
import { useStateSelector } from '#/store/useStateSelector';
import { areRewardsPending } from '../model/rewardsSlice';
import { FilteredRewardsSheet } from './FilteredRewardsSheet';
import { RewardsRibbon } from './RewardsRibbon';
import { useRewardDetail } from './useRewardDetail';
import { SecondaryBanner } from './SecondaryBanner';
import { useSecondaryBanner } from './useSecondaryBanner';
import { useShowcaseAnalytics } from './useShowcaseAnalytics';
import { useGetGenerosityShowcaseRewardsAndBonusWalletsData } from './useGetGenerosityShowcaseRewardsAndBonusWalletsData';

const texts = 'generosity.promotionsHub.rewardsBanner';

function RewardsOfCustomer({ isReduced }: { isReduced: boolean }) {
  const { rewardsCount, totalUsableCashAmount } = useGetGenerosityShowcaseRewardsAndBonusWalletsData();
  const { toggleRewards, isExpanded } = useRewardDetail(rewardsCount);
  return (
    <>
      <RewardsRibbon title={QVLocalisedString(`${texts}.titleLineOne`)} onPress={toggleRewards}>
        {rewardsCount > 0 && <Counter counter={String(rewardsCount)} marginLeft={0} />}
        <Text fill color="copyDarkBackground" fontSize="smallcopy" lineHeight={14} textAlign="right" numberOfLines={2}>
          {totalUsableCashAmount > 0 &&
            !isReduced &&
            QVLocalisedString(`${texts}.accessibility.bonusBetsBalance`, {
              formattedValue: formatBalanceIntoDollarFormat(totalUsableCashAmount),
            })}
        </Text>
      </RewardsRibbon>
      <FilteredRewardsSheet isVisible={isExpanded} onClose={toggleRewards} />
    </>
  );
}

/** The way to the log-in, for whoever isn't logged in. */
function LogInRibbon() {
  const { navigate } = useNavigation();
  return (
    <RewardsRibbon
      title={QVLocalisedString('generosity.promotionsHub.rewardsLoggedOut.body')}
      onPress={() => navigate(RouteNames.LOGIN)}
    >
      <Box flex={1} />
    </RewardsRibbon>
  );
}

/**
 * A ribbon at the head of a page: how much the customer holds, and the way to it. It stands before that is known, as the
 * page below would move when it comes. One more banner shares its line, or has the line to itself.
 */
export function GenerosityShowcase() {
  const isCustomer = useStateSelector(isLoggedIn);
  const isAwaited = useStateSelector(isCustomerAwaited);
  const isPending = useStateSelector(areRewardsPending);
  const { combinedRewardsAndXSellWallets, hasRewardsOrBonus } = useGetGenerosityShowcaseRewardsAndBonusWalletsData();
  const banner = useSecondaryBanner();
  useShowcaseAnalytics(combinedRewardsAndXSellWallets);

  const hasRibbon = isAwaited || (isCustomer && (hasRewardsOrBonus || isPending));
  const secondaryBanner = <SecondaryBanner {...banner} hasRewardsOrBonus={hasRibbon} />;
  const isReduced = banner.bannerType !== undefined;
  return (
    <Box bg="coreBlueD3">
      {hasRibbon ? (
        <Row alignChildren="center" paddingRight={isReduced ? 'screenEdge' : 0}>
          <Column fill>
            <RewardsOfCustomer isReduced={isReduced} />
          </Column>
          {secondaryBanner}
        </Row>
      ) : (
        <>
          {!isCustomer && <LogInRibbon />}
          {secondaryBanner}
        </>
      )}
    </Box>
  );
}
