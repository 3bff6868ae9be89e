/*
 * Joins an event's score details, the drawing of its tracker and its players' statistics in one
 * document.
 */
import type { ScoreDocument } from '#/services/documents/live/scores';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { toScoreDetails } from '../wire/scores.ts';
import { createPlayerPropStats } from './players/playerStats.ts';
import { drawGame } from './tracker/drawGame.ts';

export function createScoreDocument(world: World, event: SportEvent): ScoreDocument {
  // The details are spread first, so the two named fields win over any of the same name.
  return {
    ...toScoreDetails(event),
    dataViz: drawGame(world, event),
    playerProps: createPlayerPropStats(world, event),
  };
}
