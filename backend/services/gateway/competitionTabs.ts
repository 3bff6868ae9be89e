import type { Competition, SportEvent, World } from '../../world/worldTypes.ts';
import { pageIdOf } from '../content/pageIds.ts';
import { listCompetitions, listEvents, listFutures } from '../content/worldLists.ts';
import { findPlayerMarkets } from '../live/players/playerMarkets.ts';
import { type Content, joinContent, layOutEvents, layOutRunners } from './marketItems.ts';
import { section } from './pageParts.ts';
import type { PageTab } from './tabAnswers.ts';

const PROPS_SHOWN = 3;

export const isIn =
  ({ competitionId }: Competition) =>
  (event: SportEvent) =>
    event.competitionId === competitionId;

/** Whom the next games' players are bet on most. */
export function playerProps(world: World, events: readonly SportEvent[]): Content {
  const markets = events.flatMap((event) => {
    const market = findPlayerMarkets(world, event).find(({ winners }) => winners === 'any');
    return market ? [{ event, market }] : [];
  });
  return joinContent(
    markets
      .slice(0, PROPS_SHOWN * world.size)
      .map(({ event, market }) => section(`props-${event.eventId}`, event.name, [], layOutRunners(world, market))),
  );
}

export const futuresOf = (world: World, { competitionId }: Competition): Content =>
  joinContent(listFutures(world, competitionId).map((market) => layOutRunners(world, market)));

export function competitionTabs(world: World, competition: Competition): PageTab[] {
  const events = listEvents(world, isIn(competition));
  const id = pageIdOf(competition);
  return [
    { id: `${id}.games`, label: 'Games', create: () => layOutEvents(world, events) },
    { id: `${id}.props`, label: 'Player Props', create: () => playerProps(world, events) },
    { id: `${id}.futures`, label: 'Futures', create: () => futuresOf(world, competition) },
  ];
}

/** Of a sport's page: the tabs within its "Games" and "Futures" are its competitions. */
export function sportTabs(world: World, eventTypeId: number, group: 'games' | 'futures'): PageTab[] {
  return listCompetitions(world, eventTypeId).flatMap((competition) => {
    const events = listEvents(world, isIn(competition));
    const create = () => (group === 'games' ? layOutEvents(world, events) : futuresOf(world, competition));
    const { competitionId, name } = competition;
    const hasContent = group === 'games' ? events.length > 0 : listFutures(world, competitionId).length > 0;
    const tab = { id: `sport-${group}-${competitionId}`, label: name, competitionIds: [competitionId], create };
    return hasContent ? [tab] : [];
  });
}
