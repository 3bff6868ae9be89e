/*
 * Gathers what EventSportScoreboard needs for one event: the primary market and the phase from the
 * store, the logos from the document in EventScreenContext.
 */
import { EventSportScoreboard } from '#/live/scoreboards/EventSportScoreboard';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventInPlayByEventId } from '../model/eventPlaySelectors';
import { useEventScreenContext } from './EventScreenContext';

interface EventScoreboardProps {
  eventId: number;
  isFinished?: boolean;
}

/** Who plays, and how it stands or when it begins. */
export function EventScoreboard({ eventId, isFinished = false }: EventScoreboardProps) {
  const primaryMarketId = useStateSelector((state) => getEventCMSContent(state, { eventId })?.primaryMarketId);
  // Until the document has come, both teams are undefined and so are their logos.
  const { homeTeam, awayTeam } = useEventScreenContext().data?.content ?? {};
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId));
  // A finished game is never passed on as in play, even if the store still says so.
  return (
    <EventSportScoreboard
      eventId={eventId}
      inPlay={isInPlay && !isFinished}
      primaryMarketId={primaryMarketId}
      isEventFinished={isFinished}
      logos={{ HOME: homeTeam?.logo, AWAY: awayTeam?.logo }}
      showBackgroundColor
      testID="event-score"
    />
  );
}
