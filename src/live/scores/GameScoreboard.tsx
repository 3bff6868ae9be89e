import type { LivePlayersDocument } from '#/services/documents/live/players';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { EventStatus, isOver } from '../model/eventStatus';
import { useGetEventStatus } from './useGetEventStatus';
import { EventSportScoreboard } from './EventSportScoreboard';

type Teams = LivePlayersDocument['event'];

/** "Harbors @ Otters" or "Harbors v Otters", as events are named. */
function nameGame({ leftTeam, homeTeam, awayTeam }: NonNullable<Teams>): string | undefined {
  if (!homeTeam?.name || !awayTeam?.name) return undefined;
  return leftTeam === 'awayTeam' ? `${awayTeam.name} @ ${homeTeam.name}` : `${homeTeam.name} v ${awayTeam.name}`;
}

interface GameScoreboardProps {
  eventId: number;
  teams?: Teams;
}

/** Who plays, and how it stands: for a view that follows a game on its own. */
export function GameScoreboard({ eventId, teams = {} }: GameScoreboardProps) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const status = useGetEventStatus(eventId).data?.status;
  return (
    <EventSportScoreboard
      eventId={eventId}
      inPlay={status?.toLowerCase() === EventStatus.LIVE}
      isEventFinished={isOver(status)}
      primaryMarketId={event?.primaryMarketId}
      name={nameGame(teams)}
      logos={{ HOME: teams.homeTeam?.logo, AWAY: teams.awayTeam?.logo }}
      showBackgroundColor
      showBottomBorder
    />
  );
}
