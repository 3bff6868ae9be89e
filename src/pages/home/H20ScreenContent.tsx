import { useEffect } from 'react';
import { usePainted } from '#/config/rendering/usePainted';
import type { RouteName } from '#/config/routes/routeNames';
import { Box } from '#/design-system/talvora';
import { PromotionCarouselSkeleton } from '#/rewards/promotions/carousel/PromoCarouselList';
import { PageLoadingSkeleton, PopNavLoadingSkeleton } from '../dataDriven/components/pageSkeletons';
import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { useTrackHomePageLoad } from './useTrackHomePageLoad';

/** The home page before it is known. */
function H20ScreenLoadingSkeleton() {
  // At the start the page is often known before there is time to draw its placeholders.
  const isDrawn = usePainted(true, false);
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

interface H20ScreenContentProps {
  routeName: RouteName;
  /** It isn't known yet for whom. */
  isWaiting?: boolean;
}

/** The home page as the gateway lays it out for the customer. */
export function H20ScreenContent({ routeName, isWaiting }: H20ScreenContentProps) {
  const { onHomePageInitialRender, transformHomePageItem, handleScreenContextAction } = useTrackHomePageLoad();
  return (
    <DataDrivenPage
      endpoint={PageContentRoutes.HOMEPAGE}
      routeName={routeName}
      isPersonalized
      isWaiting={isWaiting}
      Loading={<H20ScreenLoadingSkeleton />}
      renderTop={() => <OnceDrawn onDrawn={onHomePageInitialRender} />}
      onAction={handleScreenContextAction}
      transformItem={transformHomePageItem}
    />
  );
}

function OnceDrawn({ onDrawn }: { onDrawn(): void }) {
  useEffect(() => onDrawn(), [onDrawn]);
  return null;
}
