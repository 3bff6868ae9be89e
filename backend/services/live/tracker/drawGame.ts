import { EventTypeId } from '#/config/sports/eventTypeId';
import { CommonGameState } from '#/tracker/model/playKinds';
import type { DatavizResponse } from '#/tracker/model/response';
import { clockText } from '../../../world/eventTexts.ts';
import type { SportEvent, Statistic, World } from '../../../world/worldTypes.ts';
import { sideTexts } from '../teams.ts';
import { listBasketballPlays } from './basketballPlay.ts';
import { drawFootballPlay } from './footballPlay.ts';

function gameStateOf(event: SportEvent): { type: CommonGameState; description: string } {
  const { phase, score } = event;
  if (phase === 'upcoming') return { type: CommonGameState.PreGame, description: 'The game is about to start' };
  if (phase === 'finished') return { type: CommonGameState.Finished, description: 'The game is over' };
  if (score.isBreak) return { type: CommonGameState.Break, description: clockText(event) };
  if (score.timeout) {
    return { type: CommonGameState.Timeout, description: `Timeout ${event[score.timeout].name}` };
  }
  return { type: CommonGameState.InPlay, description: clockText(event) };
}

const shownStatistics: readonly (readonly [Statistic, string])[] = [
  ['points', 'PTS'],
  ['rebounds', 'REB'],
  ['assists', 'AST'],
  ['touchdowns', 'TD'],
  ['passingYards', 'PASS YDS'],
  ['rushingYards', 'RUSH YDS'],
  ['receivingYards', 'REC YDS'],
];

/** How those who made the last play have done so far. */
function listPlayerStats({ plays, statistics }: SportEvent) {
  return (plays.at(-1)?.players ?? []).map(({ playerId }) => ({
    playerId,
    stats: shownStatistics.flatMap(([name, label]) => {
      const value = statistics[playerId]?.[name];
      return value === undefined ? [] : [{ label, value }];
    }),
  }));
}

function drawPlays(event: SportEvent): Pick<DatavizResponse, 'play' | 'sequence'> {
  if (event.eventTypeId === EventTypeId.AMERICAN_FOOTBALL) return { play: drawFootballPlay(event) };
  if (event.eventTypeId === EventTypeId.BASKETBALL) {
    const sequence = listBasketballPlays(event);
    return { play: sequence.at(-1)?.play, sequence };
  }
  return { play: { key: String(event.plays.length), description: event.plays.at(-1)?.description ?? '' } };
}

/** What the tracker draws: the last play, who made it, and how the game stands. */
export function drawGame(world: World, event: SportEvent): DatavizResponse {
  return {
    timestamp: new Date(world.clock.now()).toISOString(),
    gameState: gameStateOf(event),
    teamPositions: { left: sideTexts.away, right: sideTexts.home },
    playerStats: listPlayerStats(event),
    ...drawPlays(event),
  };
}
