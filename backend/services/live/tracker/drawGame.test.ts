import { expect, test } from 'vitest';
import { isValidPlayAction, mergePlaySequence, type QueuedPlay } from '#/tracker/sequence/playQueue';
import { COMPETITIONS } from '../../../world/data/competitions.ts';
import { createWorld } from '../../../world/world.ts';
import { createPlayByPlay } from '../playByPlay.ts';
import { leagueCodeOf } from '../leagues.ts';
import { drawGame } from './drawGame.ts';

/** Every play of one game, as somebody saw it who asked every two seconds. */
function follow(league: string) {
  const world = createWorld({
    seed: 5,
    startAt: Date.UTC(2026, 2, 14, 18, 30),
    competitions: COMPETITIONS.filter((competition) => leagueCodeOf(competition) === league),
  });
  world.advance(60_000);
  const game = [...world.events.values()].find(({ phase }) => phase === 'live');
  if (!game) throw new Error(`No ${league} game is on`);
  const answers = [];
  for (let seconds = 0; seconds < 1500; seconds += 2) {
    world.advance(2000);
    answers.push(drawGame(world, game));
  }
  return { game, answers };
}

test('a football drive moves over the field as the play-by-play tells it', () => {
  const { game, answers } = follow('NFL');
  const plays = [...new Map(answers.flatMap(({ play }) => (play?.key ? [[play.key, play]] : []))).values()];
  const told = createPlayByPlay(game, false).drives?.flatMap((drive) => drive.plays ?? []) ?? [];
  for (const play of plays) {
    const record = told.find(({ key }) => key === play.key);
    expect([play.description, play.location]).toEqual([record?.description, record?.location]);
    for (const { yardStart = 0, yardEnd = 0, scrimmageMarker = 0 } of play.actions ?? []) {
      for (const yard of [yardStart, yardEnd, scrimmageMarker]) expect(yard).toBeOneOf([...Array(101).keys()]);
    }
  }
  // A carry ends where the next down begins.
  const carries = plays.flatMap((play, index) => {
    const lines = play.actions?.find(({ type }) => type === 'LineMarkers');
    const next = plays[index + 1];
    return lines && next ? [[lines.scrimmageMarker, next.scrimmageLine]] : [];
  });
  expect(carries.length).toBeGreaterThan(10);
  expect(carries.filter(([end, start]) => end !== start)).toEqual([]);
});

test('basketball’s plays look the same in every answer, and none is missed between two', () => {
  const { game, answers } = follow('NBA');
  const looks = new Map<string, string>();
  let queue: readonly QueuedPlay[] = answers[0]?.sequence ?? [];
  const seen = new Set<number>();
  for (const { sequence = [] } of answers) {
    for (const { play } of sequence) {
      const look = JSON.stringify(play);
      expect(looks.get(play.key) ?? look).toBe(look);
      looks.set(play.key, look);
      expect(play.actions.every(isValidPlayAction)).toBe(true);
    }
    queue = mergePlaySequence(queue, sequence, queue.at(-1)?.play.key);
    queue.forEach(({ play }) => seen.add(Number(play.key)));
  }
  expect(seen.size).toBe(game.plays.length - Math.min(...seen));
});
