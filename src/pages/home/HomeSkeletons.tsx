import { useDeferredValue } from 'react';
import { Box } from '#/design-system/talvora';
import { PromotionCarouselSkeleton } from '#/rewards/promotions/carousel/PromoCarouselList';
import { PageLoadingSkeleton, PopNavLoadingSkeleton } from '../dataDriven/components/pageSkeletons';

/** The home page before it is known. */
export function H20ScreenLoadingSkeleton() {
  // At the start the page is often known before there is time to draw its placeholders.
  const isDrawn = useDeferredValue(true, false);
  return (
    <Box flex={1} overflow="hidden" role="progressbar" accessibilityLabel="Loading">
      {isDrawn && (
        <>
          <PopNavLoadingSkeleton />
          <Box bg="coreBlueD3">
            <PromotionCarouselSkeleton />
          </Box>
          <PageLoadingSkeleton markets={3} />
        </>
      )}
    </Box>
  );
}
