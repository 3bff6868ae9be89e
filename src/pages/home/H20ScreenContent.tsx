import type { RouteName } from '#/config/routes/routeNames';
import { DataDrivenPage } from '../content/DataDrivenPage';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { PageContentRoutes } from '../screenState/pageVocabulary';
import { H20ScreenLoadingSkeleton } from './HomeSkeletons';

/** The home page as the gateway lays it out for the customer. */
export const H20ScreenContent = ({ routeName }: { routeName: RouteName }) => (
  <DataDrivenPage
    endpoint={PageContentRoutes.HOMEPAGE}
    routeName={routeName}
    isPersonalized
    Loading={<H20ScreenLoadingSkeleton />}
    renderFailure={(retry) => <PageFailed onRetry={retry} />}
  />
);
