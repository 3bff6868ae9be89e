/*
 * Gathers the score, the media, the player props and the selection statistics of an event into one
 * record, each part coming from a function of its own. Nothing is kept between calls, so a record
 * shows the world as it is when asked for.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import { ModelType } from '#/live/model/liveVocabulary';
import type { InPlayRecord } from '#/services/documents/live/liveStatsDocument';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { toScoreDetails } from '../wire/scores.ts';
import { listMedia } from './media.ts';
import { createPlayerPropStats, createSelectionStats } from './players/playerStats.ts';

/**
 * A sport that isn't listed still gets its record, only with an undefined model type.
 */
const modelTypes: Readonly<Partial<Record<number, string>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: ModelType.AMERICAN_FOOTBALL,
  [EventTypeId.BASEBALL]: ModelType.BASEBALL,
  [EventTypeId.BASKETBALL]: ModelType.BASKETBALL,
  [EventTypeId.FOOTBALL]: ModelType.FOOTBALL,
  [EventTypeId.ICE_HOCKEY]: ModelType.ICE_HOCKEY,
  [EventTypeId.TENNIS]: ModelType.TENNIS,
};

/** All that moves in an event, in one record. */
export function createInPlayRecord(world: World, event: SportEvent): InPlayRecord {
  return {
    eventId: event.eventId,
    modelType: modelTypes[event.eventTypeId],
    ...toScoreDetails(event),
    mediaTypes: listMedia(event),
    playerProps: createPlayerPropStats(world, event),
    selections: createSelectionStats(world, event),
  };
}
