import { lazy, Suspense } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';

const CompetitionSearch = lazy(() => import('./CompetitionSearch'));

/** An offer with a page of its own elsewhere. */
const ACQUISITION_OFFER = 'quorvel-acquisition-offer';

function Competition() {
  const { eventTypeName = '', competitionName } = useScreenRouteParams<{
    eventTypeName?: string;
    competitionName?: string;
  }>();
  const eventTypeId = useGetEventFromEventTypeUrl(eventTypeName)?.eventTypeId;
  if (!eventTypeId || !competitionName || competitionName === ACQUISITION_OFFER) return <PageNotFound />;
  return (
    <Suspense fallback={<MarketListSkeleton />}>
      <CompetitionSearch
        key={`${eventTypeId}/${competitionName}`}
        eventTypeId={eventTypeId}
        competitionName={competitionName}
      />
    </Suspense>
  );
}

/** One league or tournament. */
const CompetitionScreen = () => (
  <QVScreenBase>
    <QVScreenBaseBody>
      <JoinNowBanner />
      <Column fill backgroundColor="screen">
        <Competition />
      </Column>
    </QVScreenBaseBody>
  </QVScreenBase>
);
export default CompetitionScreen;
