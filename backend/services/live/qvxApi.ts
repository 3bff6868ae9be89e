/*
 * Maps the paths of the live service to the functions that build its answers. For a path with an
 * event id, a shared wrapper finds the event, splits the flags of the query at the commas, calls
 * the builder and wraps its result as live data. The builders get everything from the world of the
 * call, so this module keeps no state of its own. The same handler often serves several paths, as
 * region and location aren't read by the handlers here.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { isBuilderOffered } from '../content/eventPage.ts';
import { createBoxScore, createBoxScoreConfig } from './boxScore.ts';
import { createEventPageDocument } from './eventPageDocument.ts';
import { createEventStatus } from './eventStatus.ts';
import { findEvent } from './findEvent.ts';
import { listMedia, listStreams } from './media.ts';
import { createPlayByPlay } from './playByPlay.ts';
import { createPlayerMarkets } from './players/playerMarkets.ts';
import { createPlayerProps, findCompetition } from './players/playerProps.ts';
import { createPulseCards } from './pulseCards.ts';
import { createQuickBets } from './quickBets/createQuickBets.ts';
import { createScoreDocument } from './scoreDocument.ts';
import { drawGame } from './tracker/drawGame.ts';
import { toPlayersDocument } from './teams.ts';
import { liveData, service, type ServiceCall } from '../service.ts';
import { toHeaderScore } from '../wire/headerScores.ts';

/** Answers a call about one event. */
const ofEvent =
  (describe: (event: SportEvent, world: World, flags: readonly string[]) => object) =>
  ({ world, params, query }: ServiceCall & { params: { eventId: string } }) =>
    liveData(describe(findEvent(world, params.eventId), world, (query.flags ?? '').split(',')));

/**
 * The wrapper passes event, world and flags in this order. Builders that take the world first need
 * an arrow function like this one, while those that take the event first can be handed over
 * directly, as with createEventStatus below.
 */
const quickBets = ofEvent((event, world) => createQuickBets(world, event));
/**
 * Without an event id the cards cover the next events and may include a parlay.
 */
const pulseCards = ({ world }: ServiceCall) => liveData(createPulseCards(world));
/**
 * Takes the id from the event that was found and not from the path, where it is text. The cards
 * compare ids strictly, so "12" wouldn't match 12.
 */
const pulseCardsOfEvent = ofEvent((event, world) => createPulseCards(world, event.eventId));

/**
 * Doesn't go through ofEvent, as it is about a competition and not an event. Both services below
 * share it, so a change here shows in both.
 */
const playerProps = ({ world, query }: ServiceCall) =>
  liveData(createPlayerProps(world, findCompetition(world, query.comp)));

/**
 * Paths that differ only in a last flag share a builder: play-by-play takes true for the current
 * part, and the player markets take true for the play-by-play view and false for the box score.
 * The stream details take a comma-separated list, so "12,34" becomes [12, 34], and their answer
 * isn't wrapped as live data here.
 */
export const qvxApiService = service(HostType.QVX_API, {
  // The tracker on its own knows no region.
  'GET /v1/live/event/:eventId/score': ofEvent((event, world) => ({ dataViz: drawGame(world, event) })),
  'GET /v1/live/event/:eventId/score/:region': ofEvent((event, world) => createScoreDocument(world, event)),
  'GET /v1/live/event/:eventId/status/:region': ofEvent(createEventStatus),
  'GET /v1/live/event/:eventId/players': ofEvent(toPlayersDocument),
  'GET /v1/live/event/:eventId/box-score': ofEvent(createBoxScore),
  'GET /v1/live/event/:eventId/box-score/config': ofEvent(createBoxScoreConfig),
  'GET /v1/live/event/:eventId/player-markets/:region/box-score': ofEvent((event, world) =>
    createPlayerMarkets(world, event, false),
  ),
  'GET /v1/live/event/:eventId/player-markets/:region/pbp': ofEvent((event, world) =>
    createPlayerMarkets(world, event, true),
  ),
  'GET /v1/live/event/:eventId/pbp': ofEvent((event) => createPlayByPlay(event, false)),
  'GET /v1/live/event/:eventId/pbp/current': ofEvent((event) => createPlayByPlay(event, true)),
  'GET /v1/live/event/:eventId/quick-bets/:region': quickBets,
  'GET /v1/live/event/:eventId/quick-bets/:region/:apiKey': quickBets,
  'GET /v1/live/event-ids/stream-details': ({ world, query }) =>
    listStreams(world, (query.externalIds ?? '').split(',').map(Number)),

  'GET /v1/event-page/:eventId/initial-state/:region': ofEvent((event, world, flags) =>
    createEventPageDocument(
      world,
      event,
      isBuilderOffered(event, (name) => flags.includes(name)),
    ),
  ),
  'GET /v1/event-page/:eventId/score': ofEvent((event) => ({
    ...toHeaderScore(event),
    mediaTypes: listMedia(event),
  })),
  'GET /v1/event-page/:eventId/media-types': ofEvent((event) => ({ mediaTypes: listMedia(event) })),

  'GET /v1/pulse/cards/:region': pulseCards,
  'GET /v1/pulse/cards/:region/event/:eventId': pulseCardsOfEvent,
  'GET /v1/pulse/cards/:region/location/:location': pulseCards,
  'GET /v1/pulse/cards/:region/location/:location/event/:eventId': pulseCardsOfEvent,
  'GET /v1/player-props': playerProps,
});

/** The service's next version, as far as the client asks it. */
export const qvxApiDevService = service(HostType.QVX_API_DEV, { 'GET /v1/player-props': playerProps });
