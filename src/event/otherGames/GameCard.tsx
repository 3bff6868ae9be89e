/*
 * Draws one game as a card that links to its page. The event record comes from the caller, while
 * the live details are read from the store by event id, so the card can change without a new
 * record. The competitors stand above the clock line, and both get the same `inPlay`.
 */
import { formatTimeAndDate } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { CompetitorStyle } from '#/live/model/liveVocabulary';
import { getSportDetails } from '#/live/model/scoreRecord';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { TwoCompetitors } from '#/content-components/scoreboards/otherSportsAndPlacedBets/TwoCompetitors';
import type { EventRecord } from '#/store/content/contentRecords';
import { useStateSelector } from '#/store/useStateSelector';
import { CarouselEventClock } from './CarouselEventClock';
import { EventLink } from './carouselLinks';

interface GameCardProps {
  event: EventRecord;
  /** All there is, unless it says otherwise. */
  width?: number;
}

/** A game that can be bet on, and where it stands: leads to its page. */
export function GameCard({ event, width }: GameCardProps) {
  // A record without `inPlay` counts as not being played, so the card shows its date and time
  // instead of the live tag.
  const { eventId, name, openDate, primaryMarketId, inPlay = false } = event;
  const region = useStateSelector(getSportsbookRegion);
  const sportDetails = useStateSelector((state) => getSportDetails(state, { eventId }));
  const { date, time } = formatTimeAndDate(openDate, region);
  // The caller's list may still hold a game that has ended, so the card removes itself. Without
  // live details the game is taken as not finished. The return has to stay below the store hooks,
  // which must run in the same order on each render.
  if (sportDetails?.status === 'FINISHED') return null;
  // Only text is passed on; any other form of situation is dropped.
  const situation = typeof sportDetails?.situation === 'string' ? sportDetails.situation : undefined;
  return (
    <EventLink eventId={eventId}>
      <Column
        width={width}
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
        <CarouselEventClock eventId={eventId} eventDay={date} eventTime={time} inPlay={inPlay} situation={situation} />
      </Column>
    </EventLink>
  );
}
