import { useEffect } from 'react';
import type { RouteName } from '#/config/routes/routeNames';
import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { H20ScreenLoadingSkeleton } from './HomeSkeletons';
import { useTrackHomePageLoad } from './useTrackHomePageLoad';

/** The home page as the gateway lays it out for the customer. */
export function H20ScreenContent({ routeName }: { routeName: RouteName }) {
  const { onHomePageInitialRender, transformHomePageItem, handleScreenContextAction } = useTrackHomePageLoad();
  return (
    <DataDrivenPage
      endpoint={PageContentRoutes.HOMEPAGE}
      routeName={routeName}
      isPersonalized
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
