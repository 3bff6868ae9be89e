/*
 * Plays a seeded world for three hours and checks that two views of each game agree with its
 * score: the players' figures in the box score, and the play-by-play. Both tests read the same
 * list of games, those that have started and were not cancelled. The seed and the starting time
 * are fixed, so that a failure can be repeated.
 */
import { expect, test } from 'vitest';
import type { PlayByPlayDocument } from '#/services/documents/live/playByPlay';
import type { SideName } from '../../world/worldTypes.ts';
import { COMPETITIONS } from '../../world/data/competitions.ts';
import { createWorld } from '../../world/world.ts';
import { createBoxScore } from './boxScore.ts';
import { leagueCodeOf } from './leagues.ts';
import { createPlayByPlay } from './playByPlay.ts';

const HOUR = 3_600_000;

/**
 * Competitions without a league code are left out: the tests pick their games and their way of
 * counting by that code.
 */
const world = createWorld({
  seed: 5,
  startAt: Date.UTC(2026, 2, 14, 18, 30),
  competitions: COMPETITIONS.filter((competition) => leagueCodeOf(competition)),
});
// Must come before the games are picked, since the first test needs live and finished ones in
// every league.
world.advance(3 * HOUR);
const games = [...world.events.values()].filter(({ phase, isCancelled }) => phase !== 'upcoming' && !isCancelled);

/** What a player's line in a box score says of the score. */
const worthOf: Readonly<Partial<Record<string, (stats: Readonly<Record<string, number | string>>) => number>>> = {
  // Two touchdowns passed, one run in and kicks of "2/3" make 7 * 3 + 3 * 2 = 27; parseInt stops
  // at the slash and so reads the kicks made. Touchdowns received are left out, as they are the
  // passer's seen from the other end.
  NFL: ({ passingTouchdowns = 0, rushingTouchdowns = 0, kicksMade = '0' }) =>
    7 * (Number(passingTouchdowns) + Number(rushingTouchdowns)) + 3 * Number.parseInt(String(kicksMade)),
  NBA: ({ points = 0 }) => Number(points),
  MLB: ({ runsBattedIn = 0 }) => Number(runsBattedIn),
  NHL: ({ goals = 0 }) => Number(goals),
};

test.each(['NFL', 'NBA', 'MLB', 'NHL'])('the players’ figures of an %s game add up to its score', (league) => {
  const ofLeague = games.filter((game) => leagueCodeOf(game) === league);
  // Without this, a league with no games would pass, because the loop below would have nothing to
  // check.
  expect(new Set(ofLeague.map(({ phase }) => phase))).toEqual(new Set(['live', 'finished']));
  for (const game of ofLeague) {
    const rows = Object.values(createBoxScore(game).groups ?? {}).flat();
    const scoreOf = ({ players }: (typeof game)['home']) => {
      const ids = new Set(players.map(({ playerId }) => String(playerId)));
      // The rows mix both teams, so they are sorted out by player id. A player with rows in
      // several tables has all of them added up.
      const own = rows.filter(({ id }) => ids.has(id));
      return own.reduce((sum, { stats = {} }) => sum + (worthOf[league]?.(stats) ?? 0), 0);
    };
    expect([scoreOf(game.home), scoreOf(game.away)]).toEqual([game.score.home, game.score.away]);
  }
});

/** Innings tell their own runs, and so do their halves. */
function sumRuns(innings: NonNullable<PlayByPlayDocument['innings']>) {
  // An inning with halves counts through these, any other through its own score, so that no run is
  // counted twice.
  const scores = innings.flatMap(({ halfs, score }) => halfs?.map((half) => half.score) ?? [score]);
  const sumOf = (side: SideName) => scores.reduce((sum, score) => sum + (score?.[side] ?? 0), 0);
  return { home: sumOf('home'), away: sumOf('away') };
}

test('every play-by-play tells the score of its game, and has one section in progress', () => {
  const withPlays = games.filter((game) => leagueCodeOf(game) !== 'NHL');
  for (const game of withPlays) {
    const { home, away } = game.score;
    const { drives, periods, innings } = createPlayByPlay(game, true);
    // Sections and plays come newest first, so the first score is the latest.
    const latest = drives?.[0]?.score ?? periods?.[0]?.plays?.[0]?.score;
    // A game without any plays yet has to stand at 0:0. Matching loosely lets a play's score also
    // say which side scored.
    expect((innings ? sumRuns(innings) : latest) ?? { home: 0, away: 0 }).toMatchObject({ home, away });
    const sections = drives ?? periods ?? [];
    // Innings mark progress on their halves, not on a section, so baseball expects none here.
    expect(sections.filter(({ inProgress }) => inProgress).length).toBe(game.phase === 'live' && !innings ? 1 : 0);
  }
});
