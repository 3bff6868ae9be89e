import { mapSportName } from '#/store/static/eventTypes';
import { getStateJson } from '#/store/static/stateJson';
import { findParent, isEvent, type MarketParent } from '../../world/parents.ts';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { isFilmed } from '../live/media.ts';
import { findOpenMarkets, toMarketAttachment } from './markets.ts';

export function nameSport(eventTypeId: number): string {
  return getStateJson().eventTypes[eventTypeId]?.name ?? '';
}

/** As customers here call it. */
export const sportName = (eventTypeId: number) => mapSportName(nameSport(eventTypeId));

function toEventAttachment(parent: MarketParent) {
  const { eventId, competitionId, eventTypeId, name, openDate, marketIds } = parent;
  const inPlay = isEvent(parent) && parent.phase === 'live';
  const videoAvailable = isEvent(parent) && parent.phase !== 'finished' && isFilmed(parent);
  const primaryMarketId = marketIds[0];
  return { eventId, competitionId, eventTypeId, name, openDate, primaryMarketId, inPlay, videoAvailable };
}

const unique = <Item>(items: readonly Item[]): Item[] => [...new Set(items)];

/** The markets on offer among these, with the events, competitions and sports that they belong to, each by id. */
export function attach(world: World, marketIds: readonly string[]) {
  const markets = findOpenMarkets(world, unique(marketIds));
  const parents = unique(markets.map(({ eventId }) => eventId)).flatMap((eventId) => findParent(world, eventId) ?? []);
  const competitions = unique(parents.map(({ competitionId }) => competitionId));
  const sports = unique(parents.map(({ eventTypeId }) => eventTypeId));
  return {
    markets: Object.fromEntries(markets.map((market) => [market.marketId, toMarketAttachment(world, market)])),
    events: Object.fromEntries(parents.map((parent) => [parent.eventId, toEventAttachment(parent)])),
    competitions: Object.fromEntries(
      competitions.map((competitionId) => [competitionId, world.competitions.get(competitionId)]),
    ),
    eventTypes: Object.fromEntries(
      sports.map((eventTypeId) => [eventTypeId, { eventTypeId, name: nameSport(eventTypeId) }]),
    ),
  };
}

/** The same for the page of one event, which has something to tell even without a market on offer. */
export function attachEvent(world: World, event: SportEvent, marketIds: readonly string[]) {
  const { events, competitions, ...others } = attach(world, marketIds);
  const { eventId, competitionId } = event;
  return {
    ...others,
    events: { ...events, [eventId]: toEventAttachment(event) },
    competitions: { ...competitions, [competitionId]: world.competitions.get(competitionId) },
  };
}
