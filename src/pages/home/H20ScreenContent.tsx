import { useEffect } from 'react';
import type { RouteName } from '#/config/routes/routeNames';
import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { H20ScreenLoadingSkeleton } from './HomeSkeletons';
import { useTrackHomePageLoad } from './useTrackHomePageLoad';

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
