/*
 * Shows a sideways band of cards that link to other games of the same competition. The competition
 * is read from the event in the store, its games are requested, and listOtherGames picks and
 * orders those to show. Each card then reads its own live details, so a game that ends disappears
 * without a new list. The band also registers the shown in-play games as interesting, and closes
 * with a book end that gets the whole list.
 */
import { formatTimeAndDate } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { roomForText } from '#/config/theme/textScale';
import { InterestedLiveEventIdsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollPanel } from '#/design-system/sportsbook/lists/ScrollPanel';
import { CompetitorStyle } from '#/live/model/liveVocabulary';
import { getSportDetails } from '#/live/model/scoreRecord';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { CarouselEventClock } from '#/event/scoreboard/CarouselEventClock';
import { EventLink, ScoreboardBookEnd } from '#/event/scoreboard/carouselLinks';
import { TwoCompetitors } from '#/markets/scoreboards/TwoCompetitors';
import type { EventRecord } from '#/store/content/contentRecords';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useEventToEventRequest } from '../header/useEventToEventRequest';

/**
 * The limit is applied before the cards look at their live details, so fewer can be seen once some
 * have finished.
 */
const MOST_GAMES = 6;
const CARD_WIDTH = roomForText(244);

/** Games that are on come first, then the next to start. */
export function listOtherGames(events: readonly EventRecord[], eventId: number): EventRecord[] {
  // The page's own game goes first, so it doesn't use up a place.
  const others = events.filter((event) => event.eventId !== eventId);
  const live = others.filter(({ inPlay }) => inPlay);
  // Nothing is sorted here: within both groups the order of the input is kept, so events have to
  // arrive by start time. Of eight others with two in play, these two come first, followed by the
  // first four of the rest.
  return [...live, ...others.filter(({ inPlay }) => !inPlay)].slice(0, MOST_GAMES);
}

function GameCard({ event }: { event: EventRecord }) {
  const { eventId, name, openDate, primaryMarketId, inPlay = false } = event;
  const region = useStateSelector(getSportsbookRegion);
  const sportDetails = useStateSelector((state) => getSportDetails(state, { eventId }));
  const { date, time } = formatTimeAndDate(openDate, region);
  // This return has to stay below the hooks, which React needs in the same order on each render.
  // As finished games end here, the clock further down can be given isEventFinished as a plain
  // false.
  if (sportDetails?.status === 'FINISHED') return null;
  // The situation can have another type than text. The clock gets it only as a string, otherwise
  // undefined.
  const situation = typeof sportDetails?.situation === 'string' ? sportDetails.situation : undefined;
  return (
    <EventLink eventId={eventId}>
      <Column
        width={CARD_WIDTH}
        minHeight={80}
        paddingX="base"
        paddingY="siblingSpace"
        contentDistribution="space-between"
        borderRadius="default"
        backgroundColor="scoreBoardBookendBackground"
      >
        <Row>
          <TwoCompetitors
            eventId={eventId}
            competitors={getCompetitorsByEventName(name)}
            marketIds={primaryMarketId ? [primaryMarketId] : []}
            inPlay={inPlay}
            style={CompetitorStyle.COMPACT}
            displayInBox={false}
            distanceFromLeft="base"
            isScoreBoard
          />
        </Row>
        <CarouselEventClock
          eventId={eventId}
          eventDay={date}
          eventTime={time}
          inPlay={inPlay}
          isInPostInplayPeriod={false}
          isEventFinished={false}
          situation={situation}
        />
      </Column>
    </EventLink>
  );
}

interface ScoreboardCarouselProps {
  eventId: number;
  paddingBottom: number;
}

/**
 * The way to the competition's other games, with their scores: a band of its own, so that nobody takes one for the
 * page's. Games that have ended meanwhile leave it.
 */
export function ScoreboardCarousel({ eventId, paddingBottom }: ScoreboardCarouselProps) {
  const competitionId = useStateSelector((state) => getEventCMSContent(state, { eventId })?.competitionId);
  // A hook can't be skipped, so while the competition is unknown it is called with 0 and switched
  // off. The 0 is there to satisfy the type and isn't meant to be requested.
  const eventList = useEventToEventRequest({ competitionId: competitionId ?? 0, enabled: competitionId !== undefined });
  const games = listOtherGames(eventList?.sortedEvents ?? [], eventId);
  // Until the list has come, or if the page's game is the only one in it, the band takes no room
  // at all, not even for its padding and border.
  if (!eventList || games.length === 0) return null;
  return (
    <Column
      paddingTop="siblingSpace"
      paddingBottom={paddingBottom}
      backgroundColor="screen"
      borderBottomWidth={1}
      borderBottomColor="separator"
      testID="scoreboard-carousel"
    >
      <InterestedLiveEventIdsLifecycleHandler
        uniqueKey={`${eventId}-carousel`}
        idsToFetch={games.filter(({ inPlay }) => inPlay).map((game) => game.eventId)}
      />
      <ScrollPanel horizontal>
        <Row gap="siblingSpace" paddingX="screenEdge">
          {games.map((event) => (
            <GameCard key={event.eventId} event={event} />
          ))}
          <ScoreboardBookEnd eventList={eventList} />
        </Row>
      </ScrollPanel>
    </Column>
  );
}
