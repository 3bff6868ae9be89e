import type { StarPlayer } from '#/services/documents/pages/pageDocuments';
import type { Competition, World } from '../../world/worldTypes.ts';
import { findPlayerMarkets } from '../live/players/playerMarkets.ts';
import { SIDES } from '../live/teams.ts';
import { badgeOf, plainJerseyOf } from '../wire/pictures.ts';
import { listEvents } from './worldLists.ts';

const eventsWithStars = 4;

/** The best player of each side in a competition's next events, where one can bet on them. */
export function listStarPlayers(world: World, { competitionId }: Competition): StarPlayer[] {
  const events = listEvents(world, (event) => event.competitionId === competitionId).slice(0, eventsWithStars);
  return events.flatMap((event) => {
    const runners = findPlayerMarkets(world, event).flatMap((market) => market.runners);
    return SIDES.flatMap((side) => {
      const team = event[side];
      const star = team.players.find(({ playerId }) => runners.some((runner) => runner.playerId === playerId));
      if (!star) return [];
      return {
        id: String(star.playerId),
        name: star.name,
        image: plainJerseyOf(team),
        jersey: { jerseyColor: 'light', jerseyNumber: star.number, jerseyTextSize: 'sm' },
        teamLogo: badgeOf(team),
        eventId: event.eventId,
      } satisfies StarPlayer;
    });
  });
}
