import { lazy, Suspense } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';

import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { SportScreenLoadingSkeleton } from './SportScreenLoadingSkeleton';
import { useSportPageV2 } from './useSportPageV2';

const SportScreenLayout = lazy(() => import('./SportScreenLayout'));

/** The sport as the gateway lays it out. */
const SportScreenV2Content = ({ eventTypeId }: { eventTypeId: number }) => (
  <DataDrivenPage
    endpoint={PageContentRoutes.SPORTPAGE}
    routeName={RouteNames.SPORT}
    queryParams={{ eventTypeId: String(eventTypeId) }}
    whitelist={[RouteNames.DDUI_MODAL]}
    Loading={<SportScreenLoadingSkeleton />}
    mayBeUnknown
  />
);

function SportContent({ eventTypeName }: { eventTypeName: string }) {
  const eventTypeId = useGetEventFromEventTypeUrl(eventTypeName)?.eventTypeId;
  const isLaidOutByGateway = useSportPageV2(eventTypeId);
  if (!eventTypeId) return <PageNotFound />;
  if (isLaidOutByGateway) return <SportScreenV2Content eventTypeId={eventTypeId} />;
  return (
    <Suspense fallback={<MarketListSkeleton />}>
      <SportScreenLayout eventTypeId={eventTypeId} eventTypeName={eventTypeName} />
    </Suspense>
  );
}

/** One sport. */
export default function SportScreen() {
  const { eventTypeName = '' } = useScreenRouteParams<{ eventTypeName?: string }>();
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <JoinNowBanner />
        <Column fill>
          {/* Another sport is another page. */}
          <SportContent key={eventTypeName} eventTypeName={eventTypeName} />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
