import LocalisedString from '#/config/copy/LocalisedString';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useCountdown } from '../../expiry/useCountdown';
import type { PromotionRecord } from '../../model/promotionRecord';
import { getPromotionEnd, isChooseYourRewardPromotion, isComingSoon } from '../../model/promotionState';

/** How long an offer can still be taken or, when it is yet to come, until it can; nothing once that is over. */
function usePromotionTimer(promotion: PromotionRecord) {
  const until = isComingSoon(promotion) ? promotion.optInStartDate : getPromotionEnd(promotion);
  return useCountdown(until ?? '');
}

function describeDeadline(promotion: PromotionRecord) {
  if (isComingSoon(promotion)) return LocalisedString('promotions.tags.comingSoon');
  return isChooseYourRewardPromotion(promotion.customerPromotionState?.rewardDefinition)
    ? LocalisedString('promotions.expirySubTextChooseYourReward')
    : LocalisedString('promotions.expirySubText');
}

/** How long an offer can still be taken, or until it can; in one line or in two. */
export function TimeLeft({ promotion, isInLine = false }: { promotion: PromotionRecord; isInLine?: boolean }) {
  const left = usePromotionTimer(promotion);
  if (!left) return null;
  const label = describeDeadline(promotion);
  const Line = isInLine ? Row : Column;
  return (
    <Line accessible accessibilityLabel={`${label} ${left.accessibilityLabel}`} {...(isInLine && { gap: 4 })}>
      <Text fontSize={isInLine ? 'smallcopy' : 'tinycopy'} color="subCopy">
        {label}
      </Text>
      <Text fontSize="smallcopy" fontVariation="bold" numberOfLines={1}>
        {left.timer}
      </Text>
    </Line>
  );
}
