import { FlatList } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { HORIZONTAL_PROMO_CARD_HEIGHT, HORIZONTAL_PROMO_CARD_WIDTH } from '../promotionSizes';
import { PromoHubCard } from './PromoHubCard';
import { PromotionsScreenEmptyState } from './PromotionsScreenEmptyState';
import { useContainerPromotions } from './useContainerPromotions';
import { YourPromotionsHeader } from './YourPromotionsHeader';

const cardSize = { width: HORIZONTAL_PROMO_CARD_WIDTH, height: HORIZONTAL_PROMO_CARD_HEIGHT };

const CarouselSkeleton = () => (
  <SkeletonAnimatableView>
    <Row overflow="hidden" paddingLeft="screenEdge" gap="siblingSpace">
      {[0, 1, 2].map((card) => (
        <Row key={card} {...cardSize} borderRadius={8} backgroundColor="skeletonHeader" />
      ))}
    </Row>
  </SkeletonAnimatableView>
);

/** The offers of a container side by side. */
export function PromotionsContainerHorizontal({ pphContainer }: { pphContainer: string }) {
  const { spacing } = useStyleTheme();
  const { promoCodes, isLoading, isErrored, retry } = useContainerPromotions(pphContainer);
  if (isErrored) return <PageFailed onRetry={retry} />;
  if (promoCodes.length === 0 && !isLoading) return <PromotionsScreenEmptyState />;
  return (
    <Column paddingY="screenEdge" gap="base">
      <Column paddingX="screenEdge">
        <YourPromotionsHeader />
      </Column>
      {promoCodes.length === 0 ? (
        <CarouselSkeleton />
      ) : (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={promoCodes}
          keyExtractor={(promoCode) => promoCode}
          contentContainerStyle={{ paddingHorizontal: spacing.screenEdge, gap: spacing.siblingSpace }}
          renderItem={({ item, index }) => (
            <PromoHubCard
              promoCode={item}
              position={index + 1}
              totalItems={promoCodes.length}
              module={pphContainer}
              size={cardSize}
            />
          )}
        />
      )}
    </Column>
  );
}
