import { formatBalanceIntoDollarFormat } from '#/navigation/webFrame/walletBalance';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { RewardsSheet } from '../sheet/RewardsSheet';
import { useSortedRewards } from '../sheet/useSortedRewards';
import { RIBBON_MODULE, useRewardDetail } from './useRewardDetail';
import { useShowcaseData } from './useShowcaseData';

const texts = 'generosity.promotionsHub.rewardsBanner';

/** A ribbon at the head of a page: how much the customer holds, and the way to it. */
export function GenerosityShowcase() {
  const { rewardsCount, totalUsableCashAmount, hasRewardsOrBonus } = useShowcaseData();
  const { toggleRewards, isExpanded } = useRewardDetail(rewardsCount);
  const rewards = useSortedRewards();
  if (!hasRewardsOrBonus) return null;
  return (
    <>
      <Touchable
        direction="row"
        minHeight={44}
        paddingX="screenEdge"
        paddingY="siblingSpace"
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
        <Text fill color="copyDarkBackground" fontSize="smallcopy" textAlign="right" numberOfLines={1}>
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
