import { EventSportScoreboard } from '#/live/scoreboards/EventSportScoreboard';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';

interface EventScoreboardProps {
  eventId: number;
  isEventFinished?: boolean;
}

/** Who plays, and how it stands or when it begins. */
export function EventScoreboard({ eventId, isEventFinished = false }: EventScoreboardProps) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  return (
    <EventSportScoreboard
      eventId={eventId}
      inPlay={!isEventFinished && event?.inPlay === true}
      primaryMarketId={event?.primaryMarketId}
      isEventFinished={isEventFinished}
      showBackgroundColor
    />
  );
}
