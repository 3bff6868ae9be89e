/*
 * Gathers what the shared sport scoreboard needs for one event and draws it. The market and the
 * in-play state come from the store, the logos from the event screen's context, and the status
 * from a query that is told whether the game has begun.
 */
import { EventSportScoreboard } from '#/live/scores/EventSportScoreboard';
import { useFollowedLeagues } from '#/live/scores/useFollowedLeagues';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventInPlayByEventId } from '../model/eventPlaySelectors';
import { useEventScreenContext } from '../screen/EventScreenContext';

interface EventScoreboardProps {
  eventId: number;
  isFinished?: boolean;
}

/** Who plays, and how it stands or when it begins. */
export function EventScoreboard({ eventId, isFinished = false }: EventScoreboardProps) {
  const primaryMarketId = useStateSelector((state) => getEventCMSContent(state, { eventId })?.primaryMarketId);
  const { homeTeam, awayTeam } = useEventScreenContext().data?.content ?? {};
  // A finished game may still be marked in play in the store, so the board is told that it is in
  // play only while isFinished is false.
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId));
  const followedLeagues = useFollowedLeagues();
  const { data: status } = useGetEventStatus(eventId, isInPlay || isFinished);
  // Both are undefined until the status has come, and the score then counts as unsupported.
  // Afterwards a score has to be available, and a competition, if one is named, has to be among
  // the followed leagues.
  const { comp, isScoreAvailable } = status ?? {};
  return (
    <EventSportScoreboard
      eventId={eventId}
      inPlay={isInPlay && !isFinished}
      primaryMarketId={primaryMarketId}
      isEventFinished={isFinished}
      isScoreSupported={isScoreAvailable && (comp === undefined || followedLeagues.includes(comp))}
      logos={{ HOME: homeTeam?.logo, AWAY: awayTeam?.logo }}
      showBackgroundColor
      testID="default-scoreboard"
    />
  );
}
