import { isLoggedIn } from '#/config/session/sessionSelectors';
import { formatBalanceIntoDollarFormat } from '#/navigation/webFrame/walletBalance';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { areRewardsPending } from '../model/rewardsSlice';
import { RewardsSheet } from '../sheet/RewardsSheet';
import { useSortedRewards } from '../sheet/useSortedRewards';
import { RIBBON_MODULE, useRewardDetail } from './useRewardDetail';
import { useShowcaseData } from './useShowcaseData';

const texts = 'generosity.promotionsHub.rewardsBanner';

/**
 * A ribbon at the head of a page: how much the customer holds, and the way to it. It stands before that is known, as the
 * page below would move when it comes.
 */
export function GenerosityShowcase() {
  const { rewardsCount, totalUsableCashAmount, hasRewardsOrBonus } = useShowcaseData();
  const { toggleRewards, isExpanded } = useRewardDetail(rewardsCount);
  const rewards = useSortedRewards();
  const isPending = useStateSelector((state) => isLoggedIn(state) && areRewardsPending(state));
  if (!hasRewardsOrBonus && !isPending) return null;
  return (
    <>
      <Touchable
        direction="row"
        minHeight={44}
        paddingX="screenEdge"
        paddingY="smaller"
        alignChildren="center"
        gap="siblingSpace"
        backgroundColor="multiProductHeader"
        effect="opacity"
        accessibilityRole="button"
        onInteraction={toggleRewards}
      >
        <Icon name="rewardsGift" size={20} fill="copyDarkBackground" />
        <Text color="copyDarkBackground" fontVariation="bold">
          {QVLocalisedString(`${texts}.titleLineOne`)}
        </Text>
        {rewardsCount > 0 && <Counter counter={String(rewardsCount)} marginLeft={0} />}
        <Text fill color="copyDarkBackground" fontSize="smallcopy" lineHeight={14} textAlign="right" numberOfLines={2}>
          {totalUsableCashAmount > 0 &&
            QVLocalisedString(`${texts}.accessibility.bonusBetsBalance`, {
              formattedValue: formatBalanceIntoDollarFormat(totalUsableCashAmount),
            })}
        </Text>
        <Icon name="arrowRight" width={6} height={10} fill="copyDarkBackground" />
      </Touchable>
      <RewardsSheet isVisible={isExpanded} rewards={rewards} module={RIBBON_MODULE} onClose={toggleRewards} />
    </>
  );
}
