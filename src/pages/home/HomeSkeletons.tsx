import { Box } from '#/design-system/talvora';
import { PromotionCarouselSkeleton } from '#/rewards/promotions/carousel/PromoCarouselList';
import { PageLoadingSkeleton, PopNavLoadingSkeleton } from '../dataDriven/components/pageSkeletons';

/** The home page before it is known. */
export const H20ScreenLoadingSkeleton = () => (
  <Box flex={1} overflow="hidden" role="progressbar" accessibilityLabel="Loading">
    <PopNavLoadingSkeleton />
    <Box bg="coreNavyD4">
      <PromotionCarouselSkeleton />
    </Box>
    <PageLoadingSkeleton markets={3} />
  </Box>
);
