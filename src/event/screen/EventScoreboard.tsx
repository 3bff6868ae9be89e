import { EventSportScoreboard } from '#/live/scoreboards/EventSportScoreboard';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventInPlayByEventId } from '../model/eventPlaySelectors';

interface EventScoreboardProps {
  eventId: number;
  isFinished?: boolean;
}

/** Who plays, and how it stands or when it begins. */
export function EventScoreboard({ eventId, isFinished = false }: EventScoreboardProps) {
  const primaryMarketId = useStateSelector((state) => getEventCMSContent(state, { eventId })?.primaryMarketId);
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId));
  return (
    <EventSportScoreboard
      eventId={eventId}
      inPlay={isInPlay && !isFinished}
      primaryMarketId={primaryMarketId}
      isEventFinished={isFinished}
      showBackgroundColor
    />
  );
}
