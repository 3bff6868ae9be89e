import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { PROMO_HEIGHT, PROMO_WIDTH, SPACE_BETWEEN_PROMO } from '../promotionSizes';
import { PromoCard } from './PromoCard';

/** The place of offers that are still on their way. */
export const PromotionCarouselSkeleton = () => (
  <SkeletonAnimatableView>
    <Row overflow="hidden" paddingLeft="base" paddingY="siblingSpace" gap={SPACE_BETWEEN_PROMO}>
      {[0, 1].map((tile) => (
        <Row
          key={tile}
          width={PROMO_WIDTH}
          height={PROMO_HEIGHT}
          borderRadius={5}
          backgroundColor="skeletonHeader"
          alignChildren="center"
          contentPosition="center"
        >
          <Icon name="quorvelLogo" size={92} fill="copyDarkBackground" style={{ opacity: 0.3 }} />
        </Row>
      ))}
    </Row>
  </SkeletonAnimatableView>
);

interface PromoCarouselListProps {
  promoCodes: readonly string[];
  /** Where it stands, for analytics. */
  module: string;
  /** Draws a placeholder while there is nothing. */
  isLoading?: boolean;
}

/** Offers side by side; nothing where there are none. */
export function PromoCarouselList({ promoCodes, module, isLoading }: PromoCarouselListProps) {
  const { spacing } = useStyleTheme();
  if (promoCodes.length === 0) return isLoading ? <PromotionCarouselSkeleton /> : null;
  const content = {
    // An offer that stands alone takes the whole width.
    flexGrow: 1,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.siblingSpace,
    gap: spacing[SPACE_BETWEEN_PROMO],
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={content}
    >
      {promoCodes.map((promoCode, index) => (
        <PromoCard
          key={`promotion-card-${promoCode}`}
          promoCode={promoCode}
          position={index + 1}
          totalItems={promoCodes.length}
          module={module}
        />
      ))}
    </ScrollView>
  );
}
