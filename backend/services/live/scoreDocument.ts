import type { ScoreDocument } from '#/services/documents/live/scores';
import { clockText } from '../../world/eventTexts.ts';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { toScoreDetails } from '../wire/scores.ts';
import { statusOf } from './eventStatus.ts';
import { createPlayerPropStats } from './playerStats.ts';

/** Redrawn whenever it differs in more than its time: so it follows clock and play. */
function createVisualisation(world: World, event: SportEvent) {
  const { plays } = event;
  return {
    timestamp: world.clock.now(),
    gameState: { type: statusOf(event), description: clockText(event) },
    play: { key: String(plays.length), description: plays.at(-1)?.description ?? '' },
  };
}

export function createScoreDocument(world: World, event: SportEvent): ScoreDocument {
  return {
    ...toScoreDetails(event),
    dataViz: createVisualisation(world, event),
    playerProps: createPlayerPropStats(world, event),
  };
}
