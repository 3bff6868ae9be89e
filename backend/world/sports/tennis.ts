/*
 * Plays a best-of-three tennis match point by point and prices it by working through the ways its
 * sets can end. A side's `expected` is its chance to win a point on its own serve; from it come
 * the chances of a game, then of each set score, then of the match. `matchNow` turns the live
 * state into those set chances, on which `forecastMatch` and `possibleFinals` both build.
 * `playPoint` advances the shared state: points, games in the last period, sets in `home` and
 * `away`, and the server in `possession`.
 */
import {
  alternateSpreads,
  alternateTotals,
  correctScore,
  moneyLine,
  type Scope,
  sideTotals,
  spread,
  total,
} from '../markets/marketDrafts.ts';
import { combine, type Forecast, measure, resultOf } from '../model/claims.ts';
import type { UpNext } from '../markets/nextMarkets.ts';
import type { EventScore, Quantity, SideName, SportEvent } from '../worldTypes.ts';
import { happen, otherSide, recordPlay } from './plays.ts';
import type { SportRules } from './sportRules.ts';

const SETS_TO_WIN = 2;
const SECONDS_PER_POINT = 30;
const SET_BREAK_IN_SECONDS = 120;
const GAMES_TO_WIN = 6;

interface Games {
  home: number;
  away: number;
}

const SIDES = ['home', 'away'] as const;
const LOVE_ALL: Games = { home: 0, away: 0 };

/** The chance to win a race to `target` points, two clear, when each point is won with the same probability. */
function winsRace(pointWon: number, own: number, other: number, target: number): number {
  const pointLost = 1 - pointWon;
  // From level, pairs of points repeat until one side takes both. At 0.6 that is 0.36 / (0.36 +
  // 0.16) = 0.69.
  const winsFromLevel = pointWon ** 2 / (pointWon ** 2 + pointLost ** 2);
  // From one short of the target for both on, only the lead counts.
  const excess = Math.max(Math.min(own, other) - (target - 1), 0);
  // At 5-4 with a target of 4 the excess is 1: the leader needs 0 and the other 1, just as at 4-3.
  // A need of 0 means being one point ahead after level.
  const needed = target - own + excess;
  const otherNeeds = target - other + excess;
  if (needed === 0) return pointWon + pointLost * winsFromLevel;
  if (otherNeeds === 0) return pointWon * winsFromLevel;

  let wins = 0;
  // The chance to win with exactly `lost` further points lost, grown from one count to the next.
  // From 0-0 with a target of 4 the numbers of paths are 1, 4 and 10.
  let winsAfterLosing = pointWon ** needed;
  for (let lost = 0; lost < otherNeeds - 1; lost += 1) {
    wins += winsAfterLosing;
    winsAfterLosing *= (pointLost * (needed + lost)) / (lost + 1);
  }
  // The last step went on to wins from one short on both sides. Taking the winning point out again
  // leaves the chance to get level, 20 * p^3 * q^3 from 0-0 with a target of 4. `pointWon` must be
  // above 0 for this division.
  const getsLevel = winsAfterLosing / pointWon;
  return wins + getsLevel * winsFromLevel;
}

interface Serving {
  expected: SportEvent['expected'];
  /** The server of the coming game. */
  server: SideName;
  points: Games;
}

function homeWinsGame({ expected, server, points }: Serving, isTieBreak: boolean): number {
  // Both sides serve in a tie-break, so a point gets the mean of home's chances on either serve:
  // 0.65 against 0.61 gives (0.65 + 0.39) / 2 = 0.52.
  if (isTieBreak) return winsRace((expected.home + 1 - expected.away) / 2, points.home, points.away, 7);
  const other = otherSide(server);
  const serverWins = winsRace(expected[server], points[server], points[other], 4);
  return server === 'home' ? serverWins : 1 - serverWins;
}

/**
 * 6-4 and 7-5 end a set, 6-5 doesn't; 7-6 does, since the tie-break counts as one game.
 */
const isSetOver = ({ home, away }: Games) =>
  Math.max(home, away) > GAMES_TO_WIN || (Math.max(home, away) === GAMES_TO_WIN && Math.abs(home - away) >= 2);

interface PossibleSet {
  set: Games;
  probability: number;
}

/** How a set can end from here. */
function possibleSets(from: Games, serving: Serving): PossibleSet[] {
  const { expected, server } = serving;
  const nextServer = otherSide(server);
  // Home's chance by who serves. Only the game in play starts from its points; later ones start
  // from 0-0, so these four numbers do for the whole set.
  const homeWins = {
    now: homeWinsGame(serving, from.home === GAMES_TO_WIN && from.away === GAMES_TO_WIN),
    [server]: homeWinsGame({ expected, server, points: LOVE_ALL }, false),
    [nextServer]: homeWinsGame({ expected, server: nextServer, points: LOVE_ALL }, false),
    tieBreak: homeWinsGame({ expected, server, points: LOVE_ALL }, true),
  } as Record<SideName | 'now' | 'tieBreak', number>;

  const ends: PossibleSet[] = [];
  let open = [{ set: from, probability: 1 }];
  for (let game = 0; open.length > 0; game += 1) {
    // Each round adds one game to all open sets, so `home` alone tells the scores apart, and paths
    // to the same score merge. Sets that are over leave the loop, which therefore ends after 13
    // rounds at most.
    const next = new Map<number, PossibleSet>();
    const add = (home: number, away: number, probability: number) => {
      const known = next.get(home);
      if (known) known.probability += probability;
      else next.set(home, { set: { home, away }, probability });
    };
    for (const { set, probability } of open) {
      const isTieBreak = set.home === GAMES_TO_WIN && set.away === GAMES_TO_WIN;
      const chance =
        game === 0 ? homeWins.now : homeWins[isTieBreak ? 'tieBreak' : game % 2 === 0 ? server : nextServer];
      add(set.home + 1, set.away, probability * chance);
      add(set.home, set.away + 1, probability * (1 - chance));
    }
    ends.push(...[...next.values()].filter(({ set }) => isSetOver(set)));
    open = [...next.values()].filter(({ set }) => !isSetOver(set));
  }
  return ends;
}

interface Match {
  /** Sets won so far, without the one in play. */
  home: number;
  away: number;
  /** How the set in play, and how any later one, can end. */
  current: PossibleSet[];
  later: PossibleSet[];
}

function matchNow({ score, expected }: SportEvent): Match {
  // Before the match and between sets no set is in play: the last period is then missing or
  // already counted in `home` and `away`.
  const isWithinSet = score.currentPeriod > 0 && !score.isBreak;
  const games = (isWithinSet && score.periods.at(-1)) || LOVE_ALL;
  const server = score.possession ?? 'home';
  return {
    home: score.home,
    away: score.away,
    current: possibleSets(games, { expected, server, points: score.points ?? LOVE_ALL }),
    later: possibleSets(LOVE_ALL, { expected, server, points: LOVE_ALL }),
  };
}

const isMatchOver = ({ home, away }: Games) => home === SETS_TO_WIN || away === SETS_TO_WIN;

function withSet({ home, away }: Games, set: Games): Games {
  return set.home > set.away ? { home: home + 1, away } : { home, away: away + 1 };
}

/** Sets won by both sides as one number, which still adds up: 2-1 is 21. */
const SCORE_BASE = 10;

/** What one set adds to a quantity. The totals count sets, periods count games. */
function worth(set: Games, number: number, quantity: Quantity): number {
  const isHomes = set.home > set.away;
  if (quantity.of === 'score') return isHomes ? SCORE_BASE : 1;
  if (quantity.of === 'player' || quantity.of === 'players') return 0;
  if (!quantity.periods) return combine(quantity.of, isHomes ? 1 : 0, isHomes ? 0 : 1);
  const [first, last] = quantity.periods;
  return number < first || number > last ? 0 : combine(quantity.of, set.home, set.away);
}

/** The probabilities of the values from `from` on. */
interface Ends {
  from: number;
  chances: readonly number[];
}

const NOTHING_ADDED: Ends = { from: 0, chances: [1] };

function mix(parts: readonly (Ends & { probability: number })[]): Ends {
  // Adds up distributions by weight, each moved to its own start: 0.6 at value 0 and 0.4 at value
  // 2 become `from` 0 with [0.6, 0, 0.4]. `parts` must not be empty.
  const from = Math.min(...parts.map((part) => part.from));
  const to = Math.max(...parts.map((part) => part.from + part.chances.length));
  const chances = Array.from({ length: to - from }, () => 0);
  for (const part of parts) {
    part.chances.forEach((chance, index) => {
      const place = part.from - from + index;
      chances[place] = (chances[place] ?? 0) + chance * part.probability;
    });
  }
  return { from, chances };
}

/**
 * Gives, for a quantity, a function from a bound to the chance that the final value lies above it.
 * The sets to come are worked out once per quantity, and each bound then only sums a tail.
 */
function forecastMatch(event: SportEvent): Forecast {
  const match = matchNow(event);
  const played = match.home + match.away;

  /** What the sets to come can add to the quantity. */
  const endsOf = (quantity: Quantity) => {
    // Kept by set score, since 1-0 can come from several set results and the rest of the match is
    // the same after each.
    const known = new Map<number, Ends>();
    const endsFrom = (sets: Games): Ends => {
      if (isMatchOver(sets)) return NOTHING_ADDED;
      const key = sets.home * SCORE_BASE + sets.away;
      const number = sets.home + sets.away + 1;
      // Only the set in play starts from its games and points; sets after it start from 0-0.
      const possible = number === played + 1 ? match.current : match.later;
      const ends =
        known.get(key) ??
        mix(
          possible.map(({ set, probability }) => {
            const after = endsFrom(withSet(sets, set));
            return { from: after.from + worth(set, number, quantity), chances: after.chances, probability };
          }),
        );
      known.set(key, ends);
      return ends;
    };
    return endsFrom(match);
  };

  return (quantity) => {
    const { from, chances } = endsOf(quantity);
    if (quantity.of === 'score') {
      // From 1-0, a wanted 2-1 needs one set for each side: 1 * 10 + 1 = 11. Scores that can't be
      // reached any more fall outside `chances` or on a 0.
      const wanted = (quantity.home - match.home) * SCORE_BASE + quantity.away - match.away;
      const probability = chances[wanted - from] ?? 0;
      return (bound) => (bound < 0 ? 1 : bound < 1 ? probability : 0);
    }
    // The set in play is left out, because the ends in `current` already hold the games played in
    // it.
    const soFar = measure({ ...event.score, periods: event.score.periods.slice(0, played) }, quantity);
    return (bound) => {
      // Strictly above: with 10 so far and `from` 6, both 22 and 22.5 give 23 - 10 - 6 = 7, the
      // chance of at least 13 more.
      const first = Math.max(Math.floor(bound) + 1 - soFar - from, 0);
      return chances.reduce((sum, chance, index) => (index < first ? sum : sum + chance), 0);
    };
  };
}

type Final = Pick<EventScore, 'home' | 'away' | 'periods'> & { probability: number };

/** Every way in which the match can end: some 1,500 before it starts. */
function possibleFinals(event: SportEvent): Final[] {
  const match = matchNow(event);
  // The first set to come uses `current`, those after it `later`. Probabilities multiply along a
  // branch, so those of all finals add up to 1.
  const extend = (final: Final, sets: PossibleSet[]): Final[] =>
    isMatchOver(final)
      ? [final]
      : sets.flatMap(({ set, probability }) =>
          extend(
            {
              ...withSet(final, set),
              periods: [...final.periods, set],
              probability: final.probability * probability,
            },
            match.later,
          ),
        );
  const { home, away } = match;
  return extend({ home, away, periods: event.score.periods.slice(0, home + away), probability: 1 }, match.current);
}

/** In a tie-break the serve changes after the first point and then after every two. */
function pointServer({ periods, points, possession = 'home' }: EventScore): SideName {
  const set = periods.at(-1);
  if (!set || !points || set.home < GAMES_TO_WIN || set.away < GAMES_TO_WIN) return possession;
  // After 0 points the rounded half is 0, after 1 and 2 it is 1, after 3 and 4 it is 2; odd means
  // that the other side serves. `possession` stays with whoever opened the tie-break.
  return Math.ceil((points.home + points.away) / 2) % 2 === 0 ? possession : otherSide(possession);
}

function playPoint(event: SportEvent, winner: SideName): number {
  const { score } = event;
  const set = score.periods.at(-1);
  const { points = { home: 0, away: 0 } } = score;
  if (!set) return 0;
  const loser = otherSide(winner);
  const isTieBreak = set.home === GAMES_TO_WIN && set.away === GAMES_TO_WIN;
  happen(event, 'point', SIDES.indexOf(winner));
  points[winner] += 1;
  score.points = points;
  // A game goes on until the winner of the point has 4 points, or 7 in a tie-break, and leads by
  // two: 4-3 plays on, 5-3 ends it.
  if (points[winner] < (isTieBreak ? 7 : 4) || points[winner] - points[loser] < 2) return 0;

  happen(event, 'game', SIDES.indexOf(winner));
  set[winner] += 1;
  score.points = { home: 0, away: 0 };
  // After a tie-break this passes the serve to the side that didn't open it, which then starts the
  // next set.
  score.possession = otherSide(score.possession ?? 'home');
  recordPlay(event, winner, `Game ${event[winner].name}`);
  if (!isSetOver(set)) return 3;

  score[winner] += 1;
  if (score[winner] === SETS_TO_WIN) {
    event.phase = 'finished';
    return 0;
  }
  score.isBreak = true;
  score.pauseInSeconds = SET_BREAK_IN_SECONDS;
  return 10;
}

/** The point to be played, and the game that it belongs to. */
function pointAndGame(event: SportEvent): UpNext[] {
  const { score, expected } = event;
  const set = score.periods.at(-1);
  if (!set) return [];
  const server = pointServer(score);
  // The next point depends on who serves it, which in a tie-break may not be `possession`; the
  // game is priced from the side that opened it.
  const homeWinsPoint = server === 'home' ? expected.home : 1 - expected.away;
  const isTieBreak = set.home === GAMES_TO_WIN && set.away === GAMES_TO_WIN;
  const serving = { expected, server: score.possession ?? 'home', points: score.points ?? LOVE_ALL };
  const sidesAt = (homeWins: number) =>
    SIDES.map((side) => {
      const { name, teamId } = event[side];
      return { name, teamId, side, chance: side === 'home' ? homeWins : 1 - homeWins };
    });
  return [
    { kind: 'point', marketType: 'NEXT_POINT', marketName: 'Next Point', outcomes: sidesAt(homeWinsPoint) },
    {
      kind: 'game',
      marketType: 'CURRENT_GAME_WINNER',
      marketName: 'Current Game Winner',
      outcomes: sidesAt(homeWinsGame(serving, isTieBreak)),
    },
  ];
}

/** Games are counted over the sets, which the score itself doesn't do. */
const ALL_GAMES: Scope = { type: '', name: '', periods: [1, 2 * SETS_TO_WIN - 1] };
const FIRST_SET: Scope = { type: 'FIRST_SET_', name: '1st Set ', periods: [1, 1] };
const SECOND_SET: Scope = { type: 'SECOND_SET_', name: '2nd Set ', periods: [2, 2] };

export const tennis: SportRules = {
  eventTypeId: 2,
  isAwayFirst: false,
  positions: ['Singles'],
  average: { home: 0.63, away: 0.63 },
  spread: 0.07,

  start(event, random) {
    event.phase = 'live';
    event.score.currentPeriod = 1;
    event.score.periods = [{ home: 0, away: 0 }];
    event.score.points = { home: 0, away: 0 };
    event.score.possession = random.chance(0.5) ? 'home' : 'away';
  },

  playSecond(event, random) {
    const { score } = event;
    if (score.pauseInSeconds > 0) {
      score.pauseInSeconds -= 1;
      if (score.pauseInSeconds > 0) return undefined;
      score.isBreak = false;
      score.currentPeriod += 1;
      score.periods.push({ home: 0, away: 0 });
      return 0;
    }
    if (!random.chance(1 / SECONDS_PER_POINT)) return undefined;
    const server = pointServer(score);
    return playPoint(event, random.chance(event.expected[server]) ? server : otherSide(server));
  },

  forecast: forecastMatch,

  jointProbability(event, claims) {
    let winning = 0;
    let counted = 0;
    for (const final of possibleFinals(event)) {
      const results = claims.map((claim) => resultOf(claim, measure(final, claim.quantity)));
      // Finals in which a claim is a push count neither way: with 0.4 winning and 0.2 pushed the
      // result is 0.4 / 0.8 = 0.5. Claims that contradict each other win in no final and give 0.
      if (results.includes('PUSH')) continue;
      counted += final.probability;
      if (!results.includes('LOSER')) winning += final.probability;
    }
    return counted > 0 ? winning / counted : 0;
  },

  upNext: pointAndGame,

  // With `ALL_GAMES` the spreads and totals count games; without a scope, as in Total Sets, the
  // total counts sets.
  offer: (event, forecast) => [
    moneyLine(event),
    spread(event, forecast, 1, ALL_GAMES, 'Game Spread'),
    total(forecast, 1, 'Total Match Games', ALL_GAMES),
    correctScore(event, 'Set Betting', [
      [2, 0],
      [2, 1],
      [0, 2],
      [1, 2],
    ]),
    alternateSpreads(event, forecast, 1, ALL_GAMES, 'Alternate Game Spread'),
    alternateTotals(forecast, 1, 'Alternate Total Match Games', ALL_GAMES),
    ...sideTotals(event, forecast, 1, 'Total Games', ALL_GAMES),
    ...[FIRST_SET, SECOND_SET].flatMap((scope) => [
      moneyLine(event, scope, `${scope.name}Winner`),
      spread(event, forecast, 1, scope, `${scope.name}Game Spread`),
      total(forecast, 1, 'Total Games', scope),
    ]),
    { ...total(forecast, 1, 'Total Sets'), marketType: 'TOTAL_SETS' },
  ],
};
