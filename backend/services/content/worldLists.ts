import type { Competition, Market, SportEvent, World } from '../../world/worldTypes.ts';
import { findOpenMarkets } from '../wire/markets.ts';

/** What can be bet on: live events first, then by their start. */
export function listEvents(world: World, isWanted: (event: SportEvent) => boolean = () => true): SportEvent[] {
  return [...world.events.values()]
    .filter((event) => event.phase !== 'finished' && isWanted(event))
    .sort((a, b) => a.openDate.localeCompare(b.openDate));
}

export function listLiveEvents(world: World, eventTypeId?: number): SportEvent[] {
  return listEvents(
    world,
    (event) => event.phase === 'live' && (eventTypeId === undefined || event.eventTypeId === eventTypeId),
  );
}

/** In the order in which the world names them. */
export function listSports(world: World): number[] {
  return [...new Set([...world.competitions.values()].map(({ eventTypeId }) => eventTypeId))];
}

export function listCompetitions(world: World, eventTypeId: number): Competition[] {
  return [...world.competitions.values()].filter((competition) => competition.eventTypeId === eventTypeId);
}

/** The markets on a competition as a whole. */
export function listFutures(world: World, competitionId: number): Market[] {
  const outrights = [...world.outrights.values()].filter((outright) => outright.competitionId === competitionId);
  return findOpenMarkets(
    world,
    outrights.flatMap(({ marketIds }) => marketIds),
  );
}
