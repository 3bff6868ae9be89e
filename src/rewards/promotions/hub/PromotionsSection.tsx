import type { ReactNode } from 'react';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { PromotionHubGenerosityHeader } from '../../carousel/PromotionHubGenerosityHeader';
import { PromotionsScreenEmptyState } from './PromotionsScreenEmptyState';
import type { useContainerPromotions } from './useContainerPromotions';

/** A message with its picture; what stands above it may leave it none. */
const LEAST_MESSAGE_HEIGHT = 340;

type PromotionsSectionProps = Pick<
  ReturnType<typeof useContainerPromotions>,
  'promoCodes' | 'isLoading' | 'isErrored' | 'retry'
> & { children: ReactNode };

/** The offers of a container under their header, or what there is to say in their place. */
export function PromotionsSection({ promoCodes, isLoading, isErrored, retry, children }: PromotionsSectionProps) {
  if (isErrored || (promoCodes.length === 0 && !isLoading)) {
    return (
      <Column grow minHeight={LEAST_MESSAGE_HEIGHT}>
        {isErrored ? <PageFailed onRetry={retry} /> : <PromotionsScreenEmptyState />}
      </Column>
    );
  }
  return (
    <Column backgroundColor="content">
      <PromotionHubGenerosityHeader
        titleText={QVLocalisedString('generosity.promotionsHub.yourPromotions')}
        subTitleText={QVLocalisedString('generosity.promotionsHub.cta')}
        iconName="GenerosityPromotions"
      />
      {children}
    </Column>
  );
}
