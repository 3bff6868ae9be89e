import { Box } from '#/design-system/talvora';
import { PromotionCarouselSkeleton } from '#/rewards/promotions/carousel/PromoCarouselList';
import { SportPageTabsLoadingSkeleton } from '../dataDriven/components/pageSkeletons';

/** A sport's page before anything of it is known: its offers, tabs, filters and markets. */
export const SportScreenLoadingSkeleton = () => (
  <Box flex={1} overflow="hidden">
    <Box flexShrink={0}>
      <Box bg="coreBlueD3">
        <PromotionCarouselSkeleton />
      </Box>
      <SportPageTabsLoadingSkeleton />
    </Box>
  </Box>
);
