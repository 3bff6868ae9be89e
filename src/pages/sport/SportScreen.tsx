import { lazy, Suspense } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { MarketListSkeleton } from '../content/MarketListSkeleton';
import { PageNotFound } from '../content/PageNotFound';

const SportScreenLayout = lazy(() => import('./SportScreenLayout'));

/** One sport. */
export default function SportScreen() {
  const { eventTypeName = '' } = useScreenRouteParams<{ eventTypeName?: string }>();
  const eventTypeId = useGetEventFromEventTypeUrl(eventTypeName)?.eventTypeId;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <JoinNowBanner />
        <Column fill>
          {eventTypeId ? (
            <Suspense fallback={<MarketListSkeleton />}>
              {/* Another sport is another page. */}
              <SportScreenLayout key={eventTypeId} eventTypeId={eventTypeId} eventTypeName={eventTypeName} />
            </Suspense>
          ) : (
            <PageNotFound />
          )}
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
