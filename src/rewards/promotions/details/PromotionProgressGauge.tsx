import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ProgressBar } from '#/design-system/shared/progress/ProgressBar';
import type { PromotionRecord } from '../../model/promotionRecord';
import { hasOptedIn } from '../../model/promotionState';

/** In whole percent; nothing for whoever hasn't begun. */
export function getPromotionProgress({ steps = [], customerPromotionState }: PromotionRecord): number | undefined {
  const { completed = [], incomplete = [] } = customerPromotionState?.groupedSteps ?? {};
  const ofSteps = steps.length > 0 ? steps.map(({ progress }) => Number(progress) || 0) : undefined;
  const parts = ofSteps ?? [...completed.map(() => 100), ...incomplete.map(() => 0)];
  if (parts.length === 0 || !hasOptedIn(customerPromotionState)) return undefined;
  return Math.round(parts.reduce((sum, part) => sum + part, 0) / parts.length);
}

/** How far the customer has come with an offer. */
export function PromotionProgressGauge({ promotion }: { promotion: PromotionRecord }) {
  const percentage = getPromotionProgress(promotion);
  if (percentage === undefined) return null;
  return (
    <Column gap="smallest">
      <Text textAlign="center">
        {QVLocalisedString('generosity.promotionsHub.promotionDetailsView.completion', { percentage })}
      </Text>
      <ProgressBar currentValue={percentage} maximum={100} />
    </Column>
  );
}
