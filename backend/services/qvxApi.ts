/*
 * Answers calls about live events, event pages, pulse cards and player props with documents built
 * from the world on request. Routes about one event go through ofEvent, which looks the event up,
 * passes it with the world to a builder and wraps the result with liveData. The other handlers
 * read the world and, where needed, the query themselves. This module keeps no state between
 * calls, so an answer shows the world as it stands when the call arrives.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { VideoStreamDetails } from '#/services/documents/live/scores';
import type { MediaTypeEntry } from '#/services/statistics/liveStatsDocument';
import { Refusal } from '../refusal.ts';
import { clockText } from '../world/eventTexts.ts';
import type { SportEvent, World } from '../world/worldTypes.ts';
import { createBoxScore, createBoxScoreConfig } from './live/boxScore.ts';
import { createEventPageDocument } from './live/eventPageDocument.ts';
import { availabilityOf, leagueCodeOf } from './live/leagues.ts';
import { createPlayByPlay } from './live/playByPlay.ts';
import { createPlayerMarkets } from './live/playerMarkets.ts';
import { createPlayerProps, findCompetition } from './live/playerProps.ts';
import { createPulseCards } from './live/pulseCards.ts';
import { createQuickBets } from './live/quickBets.ts';
import { toPlayersDocument } from './live/teams.ts';
import { liveData, service, type ServiceCall } from './service.ts';
import { toHeaderScore } from './wire/headerScores.ts';
import { toScoreDetails } from './wire/scores.ts';

/**
 * Keyed by the event's phase. The score document and the status route both read this table, so
 * they report the same state for an event.
 */
const statuses = { upcoming: 'notstarted', live: 'inprogress', finished: 'finished' } as const;

/**
 * The path gives the id as text while the map is keyed by number, hence the conversion. Text that
 * isn't a number becomes NaN, finds nothing and ends in the same 404 as an unknown id.
 */
function findEvent(world: World, eventId: string): SportEvent {
  const event = world.events.get(Number(eventId));
  if (!event) throw new Refusal(404, 'There is no such event.');
  return event;
}

/** Redrawn whenever it differs in more than its time: so it follows clock and play. */
function toVisualisation(world: World, event: SportEvent) {
  // The number of plays serves as the key, so a new play changes it even if its description
  // repeats the one before. After 12 plays the key is "12"; before the first it is "0" with an
  // empty description.
  const { plays, phase } = event;
  return {
    timestamp: world.clock.now(),
    gameState: { type: statuses[phase], description: clockText(event) },
    play: { key: String(plays.length), description: plays.at(-1)?.description ?? '' },
  };
}

/** How far players have come in the markets on their totals. */
function toPlayerProps(world: World, { marketIds, statistics }: SportEvent) {
  // The first runner's claim stands for the whole market. Markets drop out when they are unknown,
  // when their winners isn't 'one' or when that claim isn't about a player. A statistic that has
  // no entry yet counts as 0.
  const entries = marketIds.flatMap((marketId) => {
    const market = world.markets.get(marketId);
    const quantity = market?.runners[0]?.claim?.quantity;
    if (market?.winners !== 'one' || quantity?.of !== 'player') return [];
    const current = statistics[quantity.playerId]?.[quantity.statistic] ?? 0;
    // flatMap unwraps one level, so the pair needs the outer array. Without it the id and the
    // object would reach Object.fromEntries as separate items instead of one entry.
    return [[marketId, { type: 'MARKET', current }] as const];
  });
  return Object.fromEntries(entries);
}

/** What can be watched beside the score. Where the client draws no game of the sport, it leaves the first out. */
function toMediaTypes(event: SportEvent): MediaTypeEntry[] {
  const { isScoreAvailable, isBoxScoreAvailable, isPbpAvailable } = availabilityOf(event);
  const mediaTypes = [
    isScoreAvailable && 'INHOUSE_VISUALIZATION',
    isPbpAvailable && 'PLAY_BY_PLAY',
    isBoxScoreAvailable && 'BOX_SCORE',
  ].filter((mediaType) => mediaType !== false);
  // Numbered after the filter, so priorities run from 1 without gaps: if the visualisation is left
  // out, PLAY_BY_PLAY gets 1 and BOX_SCORE gets 2.
  return mediaTypes.map((mediaType, index) => ({ mediaType, priority: index + 1 }));
}

/** Anyone may watch a live event, on the web (1) and in the app (2). */
function toStreamDetails(world: World, eventIds: readonly string[]): VideoStreamDetails[] {
  // Unknown ids and events that aren't in play drop out here. Of ids 7 and 8 with just 7 live, the
  // answer has two entries, both for 7: channel type 1 and channel type 2.
  const live = eventIds.filter((eventId) => world.events.get(Number(eventId))?.phase === 'live');
  return live.flatMap((eventId) => [1, 2].map((channelTypeId) => ({ eventId, channelTypeId })));
}

/** Answers a call about one event. */
const ofEvent =
  (describe: (event: SportEvent, world: World) => object) =>
  ({ world, params }: { world: World; params: { eventId: string } }) =>
    liveData(describe(findEvent(world, params.eventId), world));

/**
 * ofEvent hands over the event first and the world second, while createQuickBets takes them the
 * other way round, so the arrow swaps them. Builders that take the event first are given to
 * ofEvent directly in the routes below.
 */
const quickBets = ofEvent((event, world) => createQuickBets(world, event));
const pulseCards = ({ world }: ServiceCall) => liveData(createPulseCards(world));
/**
 * Going through ofEvent means that an unknown event ends in a 404 instead of an answer with cards,
 * and that createPulseCards gets the event's own id, not the text from the path.
 */
const pulseCardsOfEvent = ofEvent((event, world) => createPulseCards(world, event.eventId));

function playerProps({ world, query }: ServiceCall) {
  const competition = findCompetition(world, query.comp);
  if (!competition) throw new Refusal(404, 'There is no such competition.');
  return liveData(createPlayerProps(world, competition));
}

/**
 * The handlers here don't read the region, place or location in a path, which is why several paths
 * share one handler. In the score routes the spread comes first, so the fields written after it
 * win over fields of the same name.
 */
export const qvxApiService = service(HostType.QVX_API, {
  'GET /v1/live/event/:eventId/score/:region': ofEvent((event, world) => ({
    ...toScoreDetails(event),
    dataViz: toVisualisation(world, event),
    playerProps: toPlayerProps(world, event),
  })),
  'GET /v1/live/event/:eventId/status/:region': ofEvent((event) => ({
    status: statuses[event.phase],
    comp: leagueCodeOf(event),
    ...availabilityOf(event),
  })),
  'GET /v1/live/event/:eventId/players': ofEvent(toPlayersDocument),
  'GET /v1/live/event/:eventId/box-score': ofEvent(createBoxScore),
  'GET /v1/live/event/:eventId/box-score/config': ofEvent(createBoxScoreConfig),
  'GET /v1/live/event/:eventId/player-markets/:region/:place': ofEvent((event, world) =>
    createPlayerMarkets(world, event),
  ),
  'GET /v1/live/event/:eventId/pbp': ofEvent((event) => createPlayByPlay(event, false)),
  'GET /v1/live/event/:eventId/pbp/current': ofEvent((event) => createPlayByPlay(event, true)),
  'GET /v1/live/event/:eventId/quick-bets/:region': quickBets,
  'GET /v1/live/event/:eventId/quick-bets/:region/:apiKey': quickBets,
  'GET /v1/live/event-ids/stream-details': ({ world, query }) =>
    toStreamDetails(world, (query.externalIds ?? '').split(',')),

  'GET /v1/event-page/:eventId/initial-state/:region': ofEvent((event, world) => createEventPageDocument(world, event)),
  'GET /v1/event-page/:eventId/score': ofEvent((event) => ({
    ...toHeaderScore(event),
    mediaTypes: toMediaTypes(event),
  })),
  'GET /v1/event-page/:eventId/media-types': ofEvent((event) => ({ mediaTypes: toMediaTypes(event) })),

  'GET /v1/pulse/cards/:region': pulseCards,
  'GET /v1/pulse/cards/:region/event/:eventId': pulseCardsOfEvent,
  'GET /v1/pulse/cards/:region/location/:location': pulseCards,
  'GET /v1/pulse/cards/:region/location/:location/event/:eventId': pulseCardsOfEvent,
  'GET /v1/player-props': playerProps,
});

/** The service's next version, as far as the client asks it. */
export const qvxApiDevService = service(HostType.QVX_API_DEV, { 'GET /v1/player-props': playerProps });
