import LocalisedString from '#/config/copy/LocalisedString';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useTimeLeft } from '../../expiry/useTimeLeft';
import type { PromotionRecord } from '../../model/promotionRecord';
import { getPromotionEnd, isChooseYourRewardPromotion, isComingSoon } from '../../model/promotionState';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const units = [
  { length: DAY, text: 'promotions.timer.day', spoken: 'promotions.timer.dayAccessibility' },
  { length: HOUR, text: 'promotions.timer.hours', spoken: 'promotions.timer.hoursAccessibility' },
  { length: MINUTE, text: 'promotions.timer.minutes', spoken: 'promotions.timer.minutesAccessibility' },
  { length: SECOND, text: 'promotions.timer.seconds', spoken: 'promotions.timer.secondsAccessibility' },
] as const;

/** "6 DAY 23 HRS": the first unit that is left, and the one below it. */
function describeTimeLeft(left: number) {
  const first = units.findIndex(({ length }) => left >= length);
  if (first < 0) return undefined;
  const parts = units.slice(first, first + 2).map((unit, index) => {
    const rest = index === 0 ? left : left % (units[first]?.length ?? DAY);
    return { ...unit, count: Math.floor(rest / unit.length) };
  });
  return {
    timer: parts.map(({ count, text }) => `${count} ${LocalisedString(text)}`).join(' '),
    accessibilityLabel: parts.map(({ count, spoken }) => `${count} ${LocalisedString(spoken)}`).join(' '),
  };
}

function getPause(left: number): number | undefined {
  if (!(left > 0)) return undefined;
  return left > HOUR ? MINUTE : SECOND;
}

/** How long an offer can still be taken or, when it is yet to come, until it can; nothing once that is over. */
function usePromotionTimer(promotion: PromotionRecord) {
  const until = isComingSoon(promotion) ? promotion.optInStartDate : getPromotionEnd(promotion);
  const left = useTimeLeft(until ?? '', getPause);
  return left > 0 ? describeTimeLeft(left) : undefined;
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
