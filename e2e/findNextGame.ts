import type { SportEvent } from '../backend/world/worldTypes.ts';
import type { openPhone } from '../phone/browser/openPhone.ts';

type Phone = Awaited<ReturnType<typeof openPhone>>;

/** Of the sport's busy league: the game that starts next, or one of those after it. */
export function findNextGame({ server }: Pick<Phone, 'server'>, sport: number, gamesBefore = 0): SportEvent {
  const games = [...server.world().events.values()].filter(
    ({ eventTypeId, phase, competitionId }) =>
      eventTypeId === sport && phase === 'upcoming' && competitionId % 100 === 1,
  );
  const game = games[gamesBefore];
  if (!game) throw new Error('Too few games are ahead');
  return game;
}
