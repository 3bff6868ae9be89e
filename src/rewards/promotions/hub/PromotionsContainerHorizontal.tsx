/*
 * Shows a container's offers as one row that scrolls sideways. useContainerPromotions is called
 * without a page, so the row stays with the first one and has no button for more. Its result is
 * spread into PromotionsSection, which decides between a message and the children; the children
 * are the skeleton row or the list.
 */
import { FlatList } from 'react-native';
import { isMobileDevice } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { HORIZONTAL_PROMO_CARD_HEIGHT, HORIZONTAL_PROMO_CARD_WIDTH } from '../promotionSizes';
import { PromoHubCard } from './PromoHubCard';
import { PromoHubCardSkeleton } from './PromoHubCardSkeleton';
import { PromotionsSection } from './PromotionsSection';
import { useContainerPromotions } from './useContainerPromotions';

/**
 * Cards and skeletons take the same size, so the row does not change height when the offers
 * arrive.
 */
const cardSize = { width: HORIZONTAL_PROMO_CARD_WIDTH, height: HORIZONTAL_PROMO_CARD_HEIGHT };

/**
 * Repeats the paddings and the gap of the list's content, so the cards come in where the skeletons
 * stood. What does not fit the width is cut off.
 */
const CarouselSkeleton = () => (
  <Row overflow="hidden" paddingX="base" paddingBottom="smaller" gap="siblingSpace">
    {[0, 1, 2].map((card) => (
      <PromoHubCardSkeleton key={card} size={cardSize} />
    ))}
  </Row>
);

/** The offers of a container side by side. */
export function PromotionsContainerHorizontal({ pphContainer }: { pphContainer: string }) {
  const { spacing } = useStyleTheme();
  const container = useContainerPromotions(pphContainer);
  // An empty list drawn here means loading: PromotionsSection leaves its children out when there
  // are no offers and nothing is under way.
  const { promoCodes } = container;
  return (
    <PromotionsSection {...container}>
      {promoCodes.length === 0 ? (
        <CarouselSkeleton />
      ) : (
        <FlatList
          horizontal
          keyboardShouldPersistTaps="handled"
          // A mouse has nothing else to move the row by.
          showsHorizontalScrollIndicator={!isMobileDevice}
          data={promoCodes}
          keyExtractor={(promoCode) => promoCode}
          contentContainerStyle={{
            paddingHorizontal: spacing.base,
            paddingBottom: spacing.smaller,
            gap: spacing.siblingSpace,
          }}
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
    </PromotionsSection>
  );
}
