/*
 * Reads the sport and competition from the route and shows either the lazily loaded competition or
 * the not-found page, inside the common screen frame with the join banner on top. The sport's
 * address name must first resolve to an id, since the search needs it.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';

const CompetitionSearch = lazyPart(async () => (await import('./CompetitionSearch')).default, {
  Loading: MarketListSkeleton,
  isIndispensable: true,
});

/** An offer with a page of its own elsewhere. */
const ACQUISITION_OFFER = 'quorvel-acquisition-offer';

function Competition() {
  const { eventTypeName = '', competitionName } = useScreenRouteParams<{
    eventTypeName?: string;
    competitionName?: string;
  }>();
  const eventTypeId = useGetEventFromEventTypeUrl(eventTypeName)?.eventTypeId;
  if (!eventTypeId || !competitionName || competitionName === ACQUISITION_OFFER) return <PageNotFound />;
  // The key holds both sport and competition, so moving to another competition on the same route
  // mounts a new search instead of matching the earlier one's result against the new name.
  return (
    <CompetitionSearch
      key={`${eventTypeId}/${competitionName}`}
      eventTypeId={eventTypeId}
      competitionName={competitionName}
    />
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
