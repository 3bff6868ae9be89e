/*
 * Checks the betting world from the outside: its clock, its prices, how markets settle, and how
 * events and seasons come and go. Worlds are created from fixed seeds and advanced by hand, so
 * days pass without waiting and each run repeats. Listeners on market changes collect what has to
 * be compared later, such as old lines and first prices. The worlds under `prices` and `a day` are
 * shared by the tests of their block, which therefore must not change them.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { calculateToWinFrom } from '#/store/maths/toWin';
import { totalReturn } from './book/payout.ts';
import { COMPETITIONS } from './data/competitions.ts';
import { refreshMarkets } from './markets/marketBook.ts';
import { roundOdds, toAmericanOdds, toFractionalOdds } from './odds.ts';
import { balancedLine } from './model/claims.ts';
import { americanFootball } from './sports/americanFootball.ts';
import { iceHockey } from './sports/iceHockey.ts';
import { combinedProbability, resultAt } from './selections.ts';
import { createWorld } from './world.ts';
import type { Market, Runner, SportEvent, World } from './worldTypes.ts';

/**
 * Not on a whole minute or second, so steps don't happen to line up with either.
 */
const START = Date.UTC(2026, 2, 14, 18, 30, 7, 250);
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * Spread into arrays, as `JSON.stringify` turns a Map into {}. The order of the entries is
 * compared as well.
 */
function everythingIn({ clock, events, outrights, markets }: World) {
  return JSON.stringify([clock.now(), [...events], [...outrights], [...markets]]);
}

function marketsOf(world: World, { marketIds }: { marketIds: string[] }): Market[] {
  return marketIds.flatMap((marketId) => world.markets.get(marketId) ?? []);
}

function eventsOf(world: World, phase: SportEvent['phase']): SportEvent[] {
  return [...world.events.values()].filter((event) => event.phase === phase);
}

describe('time', () => {
  test('the same seed gives the same world for any size of steps, another seed another one', () => {
    const inOneStep = createWorld({ seed: 7, startAt: START });
    const inManySteps = createWorld({ seed: 7, startAt: START });
    inOneStep.advance(10 * MINUTE);
    // 400 steps of 1.5 seconds make the same 10 minutes. As a step isn't a whole number of
    // seconds, a remainder lost between steps would show.
    for (let step = 0; step < 400; step += 1) inManySteps.advance(1500);
    expect(everythingIn(inManySteps)).toBe(everythingIn(inOneStep));
    expect(inOneStep.clock.now()).toBe(START + 10 * MINUTE);
    expect(everythingIn(createWorld({ seed: 8, startAt: START }))).not.toBe(
      everythingIn(createWorld({ seed: 7, startAt: START })),
    );
  });

  test('a step reports exactly the markets that changed in it', () => {
    const world = createWorld({ seed: 3, startAt: START });
    const seen = () =>
      new Map(
        [...world.markets].map(([marketId, { status, runners }]) => [
          marketId,
          JSON.stringify([
            status,
            runners.map(({ decimalOdds, handicap, status: own, result }) => [decimalOdds, handicap, own, result]),
          ]),
        ]),
      );
    const reported: string[] = [];
    const stop = world.onMarketsChanged((marketIds) => reported.push(...marketIds));
    const before = seen();
    world.advance(5000);
    const after = seen();
    const differing = [...after.keys()].filter((marketId) => before.get(marketId) !== after.get(marketId));
    expect(differing.length).toBeGreaterThan(0);
    // Holds if every differing market was reported. Markets reported without a visible difference
    // are allowed, and the next check keeps the number of reports below a tenth of all markets.
    expect(new Set(reported)).toEqual(new Set([...reported, ...differing]));
    expect(reported.length).toBeLessThan(world.markets.size / 10);
    stop();
    const count = reported.length;
    world.advance(MINUTE);
    expect(reported).toHaveLength(count);
  });
});

describe('prices', () => {
  // Runs while the tests are being collected, once for the block. `open` is a list taken then and
  // not renewed.
  const world = createWorld({ seed: 11, startAt: START });
  world.advance(20 * MINUTE);
  const open = [...world.markets.values()].filter((market) => market.status === 'OPEN');
  // Two runners at 1.91 give 2 / 1.91 = 1.047, a margin of 4.7 %.
  const impliedBy = (runners: readonly Runner[]) => runners.reduce((sum, runner) => sum + 1 / runner.decimalOdds, 0);

  test('a margin of about 5 % stays on every market, live ones included', () => {
    // A book is a group of runners of which one wins: the whole market, or each two neighbours of
    // a market in pairs, so six runners make three books. Where any number can win there is no sum
    // to check.
    const books = open.flatMap(({ winners, runners }) => {
      if (winners === 'one') return [runners];
      if (winners === 'any') return [];
      return runners.filter((_, index) => index % 2 === 0).map((_, pair) => runners.slice(2 * pair, 2 * pair + 2));
    });
    const margins = books
      .filter((runners) => runners.every(({ result }) => !result))
      .map((runners) => impliedBy(runners) - 1);
    expect(margins.length).toBeGreaterThan(3000);
    expect(Math.min(...margins)).toBeGreaterThan(0.03);
    expect(Math.max(...margins)).toBeLessThan(0.07);
    // The average has to lie within 0.005 of 0.048, which is tighter than the limits for a single
    // book.
    expect(margins.reduce((sum, margin) => sum + margin, 0) / margins.length).toBeCloseTo(0.048, 2);
    const odds = open.flatMap(({ runners }) => runners.map((runner) => runner.decimalOdds));
    expect(Math.min(...odds)).toBeGreaterThanOrEqual(1.01);
    expect(Math.max(...odds)).toBeLessThanOrEqual(501);
  });

  test('the outcomes of a market are certain together, and a better line costs more', () => {
    for (const { winners, runners, marketName } of open) {
      if (winners === 'one') {
        expect(
          runners.reduce((sum, runner) => sum + runner.probability, 0),
          marketName,
        ).toBeCloseTo(1, 5);
      }
      if (winners !== 'pairs') continue;
      for (const side of ['home', 'away', 'over', 'under'] as const) {
        // Sorted from the hardest line to the easiest: over 48.5 before 44.5, but under 40.5
        // before 44.5 and home -7.5 before -3.5. The probabilities must then already rise; equal
        // ones pass.
        const lines = runners
          .filter((runner) => runner.side === side && !runner.result)
          .toSorted((a, b) => (side === 'over' ? b.handicap - a.handicap : a.handicap - b.handicap));
        const probabilities = lines.map((runner) => runner.probability);
        expect(probabilities, marketName).toEqual(probabilities.toSorted((a, b) => a - b));
      }
    }
  });

  test('selections on one event depend on each other and never beat the least likely', () => {
    for (const event of eventsOf(world, 'upcoming').slice(0, 40)) {
      const markets = marketsOf(world, event).filter((market) => market.marketType !== 'CORRECT_SCORE');
      const legs = markets.flatMap(({ marketId, runners }) =>
        runners.slice(0, 1).map(({ selectionId, probability }) => ({ marketId, selectionId, probability })),
      );
      for (let size = 2; size <= 4; size += 1) {
        const together = combinedProbability(world, legs.slice(0, size));
        // Things can't all happen more often than the rarest of them does. 1e-9 allows for
        // rounding in the sums.
        expect(together).toBeLessThanOrEqual(Math.min(...legs.slice(0, size).map((leg) => leg.probability)) + 1e-9);
        expect(together).toBeGreaterThan(0);
      }
      // Takes every outcome of the event's first market. They exclude each other, so exactly 0 is
      // expected.
      const [moneyLine] = markets;
      const bothWays = (moneyLine?.runners ?? []).map(({ selectionId }) => ({
        marketId: moneyLine?.marketId ?? '',
        selectionId,
      }));
      expect(combinedProbability(world, bothWays)).toBe(0);
    }
  });

  test('a bet wins what its American price says, in every notation', () => {
    // Below 2 the price is the stake that wins 100, from 2 on what a stake of 100 wins: 1.91 gives
    // -100 / 0.91 = -110.
    expect([1.01, 1.5, 1.91, 2, 2.5, 501].map(toAmericanOdds)).toEqual([-10000, -200, -110, 100, 150, 50000]);
    // 1.86 is rounded to an American price of -116. That is 100 / 116 = 25 / 29, so 10 dollars win
    // 8.62.
    const [short, long] = [roundOdds(1.86), roundOdds(2.5)];
    expect([short, long].map(toFractionalOdds)).toEqual([
      { numerator: 25, denominator: 29 },
      { numerator: 3, denominator: 2 },
    ]);
    expect(calculateToWinFrom(10, short, 1)).toBe(8.62);
    // 8.375 dollars: half a cent, but for the noise of the price.
    const even = roundOdds(1.83);
    // One function counts in dollars without the stake, the other in cents with it: 1,005 + 838 =
    // 1,843. Both must round the half cent up.
    expect([calculateToWinFrom(10.05, even, 1), totalReturn(1_005, [even], 1, undefined)]).toEqual([8.38, 1_843]);
  });
});

test('a game that has its break when the world opens can be bet on', () => {
  const world = createWorld({ seed: 9, startAt: Date.UTC(2026, 9, 14, 18) });
  // Looked up before any `advance`, with more than two minutes of the pause left, so the status
  // belongs to the break and not to a restart close by.
  const inBreak = eventsOf(world, 'live').filter(({ score }) => score.isBreak && score.pauseInSeconds > 120);
  expect(inBreak.length).toBeGreaterThan(0);
  for (const event of inBreak) expect(marketsOf(world, event)[0]?.status, event.name).toBe('OPEN');
});

describe('a day', () => {
  const world = createWorld({ seed: 5, startAt: START });
  // The lowest numbers seen at any report, so they start above every possible one.
  const fewest = { liveSports: Infinity, toCome: Infinity };
  /** Live lines as they once stood, to be settled as bets taken then. */
  const taken: { event: SportEvent; marketId: string; selectionId: number; handicap: number }[] = [];

  // The day is played once for the whole block, and the listener samples it at each report of
  // changes.
  beforeAll(() => {
    world.onMarketsChanged(() => {
      const live = eventsOf(world, 'live');
      fewest.liveSports = Math.min(fewest.liveSports, new Set(live.map((event) => event.eventTypeId)).size);
      fewest.toCome = Math.min(fewest.toCome, live.length + eventsOf(world, 'upcoming').length);
      for (const event of live) {
        const total = marketsOf(world, event).find((market) => market.marketType === 'TOTAL');
        const over = total?.runners[0];
        // The line is copied as it stands now, while `event` stays the same object and later shows
        // the final score. `over` is spread last, so its fields replace those of the same name in
        // the market.
        if (total && over) taken.push({ event, ...total, ...over });
      }
    });
    world.advance(DAY);
  }, 60_000);

  test('events go on and on, and old ones are forgotten with their markets', () => {
    // Live and upcoming events together never fall below 200, and each of the six sports has a
    // live event at every report.
    expect(fewest.toCome).toBeGreaterThanOrEqual(200);
    expect(fewest.liveSports).toBe(6);
    // A day later, no finished event is left that opened five hours or more before the world did.
    expect(eventsOf(world, 'finished').every((event) => Date.parse(event.openDate) > START - 5 * HOUR)).toBe(true);
    expect(world.events.size).toBeLessThan(450);
    for (const { eventId } of world.markets.values()) {
      expect(world.events.has(eventId) || world.outrights.has(eventId)).toBe(true);
    }
  });

  test('every market of a finished event settles as its score says', () => {
    const finished = eventsOf(world, 'finished');
    expect(new Set(finished.map((event) => event.eventTypeId)).size).toBe(6);

    for (const event of finished) {
      const { score, statistics, isCancelled } = event;
      const isTennis = event.eventTypeId === 2;
      const sumOf = (side: 'home' | 'away', first = 1, last = Infinity) =>
        score.periods.slice(first - 1, last).reduce((sum, period) => sum + period[side], 0);
      // In tennis `home` and `away` are sets, while the periods hold games.
      if (!isTennis) expect([score.home, score.away]).toEqual([sumOf('home'), sumOf('away')]);

      for (const market of marketsOf(world, event)) {
        const results = market.runners.map((runner) => runner.result);
        const label = `${event.name}, ${market.marketName}, ${JSON.stringify(score.periods)}`;
        expect(market.status, label).toBe('CLOSED');
        expect(results, label).not.toContain(undefined);
        if (isCancelled) {
          expect(new Set(results), label).toEqual(new Set(['PUSH']));
          continue;
        }
        if (market.winners === 'one' && !results.includes('PUSH')) {
          expect(
            results.filter((result) => result === 'WINNER'),
            label,
          ).toHaveLength(1);
        }
        const [first] = market.runners;
        // Only the first runner is checked, home or over, and `margin` is taken from its view:
        // home -3.5 at 24-20 has 0.5 and wins.
        const settles = (margin: number) => expect(first?.result, label).toBe(winnerBy(margin));
        const handicap = first?.handicap ?? 0;
        switch (market.marketType) {
          case 'MONEY_LINE':
            settles(score.home - score.away);
            break;
          case 'SPREAD':
            settles(sumOf('home') - sumOf('away') + handicap);
            break;
          case 'TOTAL':
            settles(sumOf('home') + sumOf('away') - handicap);
            break;
          case 'FIRST_HALF_TOTAL':
            // A half is one period in soccer and two in the other sports that offer this market.
            settles(sumOf('home', 1, isSoccer(event) ? 1 : 2) + sumOf('away', 1, isSoccer(event) ? 1 : 2) - handicap);
            break;
          case 'PLAYER_TO_SCORE':
            for (const { playerId = 0, result } of market.runners) {
              // One goal gives 0.5 and wins, none gives -0.5 and loses; a push can't occur.
              expect(result, label).toBe(winnerBy((statistics[playerId]?.goals ?? 0) - 0.5));
            }
        }
      }
    }
  });

  test('a bet taken at a line that has moved since settles at its own', () => {
    const ended = taken.filter(({ event }) => event.phase === 'finished');
    const moved = ended.filter(
      ({ marketId, handicap }) => world.markets.get(marketId)?.runners[0]?.handicap !== handicap,
    );
    expect(moved.length).toBeGreaterThan(20);
    for (const selection of ended) {
      const points = selection.event.score.periods.reduce((sum, { home, away }) => sum + home + away, 0);
      // `resultAt` has to go by the line in the selection, not by the one that the market shows
      // now. Bets whose line didn't move are checked along with the rest.
      expect(resultAt(world, selection)).toBe(winnerBy(points - selection.handicap));
    }
  });

  test('every bet on a cancelled event is void', () => {
    for (const event of eventsOf(world, 'upcoming').slice(-12)) {
      // Cloned because `refreshMarkets` writes the results into the markets it gets, and the world
      // is shared with the other tests of the block.
      const markets = structuredClone(marketsOf(world, event));
      refreshMarkets({ ...event, phase: 'finished', isCancelled: true }, markets, () => () => 0);
      const results = markets.flatMap(({ runners }) => runners.map(({ result }) => result));
      expect(new Set(results)).toEqual(new Set(['PUSH']));
    }
  });

  test('live prices close in on the result', () => {
    const lastViews = eventsOf(world, 'finished')
      .filter((event) => !event.isCancelled && Date.parse(event.openDate) > START)
      .flatMap((event) => marketsOf(world, event).filter(({ marketType }) => marketType === 'MONEY_LINE'))
      .flatMap(({ runners }) => runners.filter(({ result }) => result === 'WINNER'));
    // The limit is on the average, not on each game, since a late turn can let an unlikely side
    // win.
    const average = lastViews.reduce((sum, { probability }) => sum + probability, 0) / lastViews.length;
    expect(average).toBeGreaterThan(0.85);
  });
});

test('shortly before the end, both sides of a total can still win', () => {
  const [game] = eventsOf(createWorld({ seed: 5, startAt: START }), 'upcoming').filter(
    ({ eventTypeId }) => eventTypeId === americanFootball.eventTypeId,
  );
  if (!game) throw new Error('No game is ahead');
  const score = {
    home: 17,
    away: 27,
    periods: [],
    currentPeriod: 4,
    clockInSeconds: 170,
    isBreak: false,
    pauseInSeconds: 0,
  };
  const forecast = americanFootball.forecast({ ...game, phase: 'live', score });
  // 44 points are on the board. At 43.5 the over would have won already; at 44.5 any further score
  // wins it for the over and none for the under.
  expect(balancedLine(forecast({ of: 'total' }), 0.5)).toBe(44.5);
});

test('a level game that can’t end in a draw is sure to have another goal', () => {
  const world = createWorld({ seed: 5, startAt: START });
  const game = eventsOf(world, 'upcoming').find(({ eventTypeId }) => eventTypeId === iceHockey.eventTypeId);
  if (!game) throw new Error('No game is ahead');
  const score = {
    home: 3,
    away: 3,
    periods: [],
    currentPeriod: 4,
    clockInSeconds: 290,
    isBreak: false,
    pauseInSeconds: 0,
  };
  const forecast = iceHockey.forecast({ ...game, phase: 'live', score });
  expect(forecast({ of: 'total' })(6.5)).toBeCloseTo(1, 1);
  // One side gets its fourth goal and the other doesn't, so the two chances make up 1, give or
  // take 0.05.
  expect(forecast({ of: 'home' })(3.5) + forecast({ of: 'away' })(3.5)).toBeCloseTo(1, 1);
});

test('plays decide the markets on what comes next, each outcome about as often as its price says', () => {
  const world = createWorld({ seed: 5, startAt: START });
  const offered = new Map<string, { event: SportEvent; chances: number[] }>();
  const outcomes = new Map<string, { expected: number; won: number; count: number }>();
  world.onMarketsChanged((marketIds) => {
    for (const event of eventsOf(world, 'live')) {
      for (const { marketId, runners } of marketsOf(world, { marketIds: event.nextMarketIds })) {
        // Kept from the first sight of the market: later prices could already know part of the
        // outcome.
        if (!offered.has(marketId))
          offered.set(marketId, { event, chances: runners.map((runner) => runner.probability) });
      }
    }
    for (const marketId of marketIds) {
      const market = world.markets.get(marketId);
      const { event, chances } = offered.get(marketId) ?? {};
      if (market?.status !== 'CLOSED' || !event || !chances) continue;
      offered.delete(marketId);
      const results = market.runners.map(({ result }) => result);
      // Only the end of the game leaves a market without a winner.
      if (results.includes('PUSH')) expect(event.phase).toBe('finished');
      else expect(results.filter((result) => result === 'WINNER')).toHaveLength(1);
      market.runners.forEach((_runner, index) => {
        const key = `${market.marketType} ${index}`;
        const sum = outcomes.get(key) ?? { expected: 0, won: 0, count: 0 };
        sum.expected += chances[index] ?? 0;
        sum.won += results[index] === 'WINNER' ? 1 : 0;
        sum.count += 1;
        outcomes.set(key, sum);
      });
    }
  });
  for (let step = 0; step < 2400; step += 1) world.advance(5000);
  expect(new Set([...outcomes.keys()].map((key) => key.split(' ')[0])).size).toBe(9);
  for (const [key, { expected, won, count }] of outcomes) {
    // One result has a standard deviation of 0.5 at most, so the sum of independent ones has at
    // most half the root of `count`. The limit is three times that, plus 2 for outcomes seen only
    // a few times: 17 for 100 markets.
    expect(Math.abs(expected - won), key).toBeLessThan(1.5 * Math.sqrt(count) + 2);
  }
}, 60_000);

test('a larger world has so many times the games, and no team twice', () => {
  const [usual, larger] = [1, 12].map((size) =>
    createWorld({ seed: 5, startAt: START, size, competitions: COMPETITIONS.slice(-4) }),
  );
  expect((larger?.events.size ?? 0) / (usual?.events.size ?? 1)).toBeCloseTo(12, 0);
  const teams = [...(larger?.outrights.values() ?? [])].flatMap((season) => season.teams);
  // A team in two seasons would make the set smaller than the list.
  expect(new Set(teams.map(({ teamId }) => teamId)).size).toBe(teams.length);
  expect(new Set(teams.map(({ name }) => name)).size).toBe(teams.length);
});

function winnerBy(margin: number) {
  // A line on a whole number can be met exactly, which is a push; one on a half never is.
  return margin === 0 ? 'PUSH' : margin > 0 ? 'WINNER' : 'LOSER';
}

function isSoccer({ eventTypeId }: SportEvent) {
  return eventTypeId === 1;
}

test('a league plays on for a week, and its season fills every place', () => {
  const world = createWorld({ seed: 9, startAt: START, competitions: COMPETITIONS.slice(1, 2) });
  // The season at the start. By the end of the week it must be gone from the world, so its closed
  // markets are collected on the way.
  const [season] = world.outrights.values();
  const settled = new Map<string, Market>();
  world.onMarketsChanged((marketIds) => {
    for (const marketId of marketIds) {
      const market = world.markets.get(marketId);
      if (market?.status === 'CLOSED' && market.eventId === season?.eventId) settled.set(market.marketName, market);
    }
  });
  world.advance(7 * DAY);
  expect(eventsOf(world, 'upcoming').length).toBeGreaterThan(15);
  expect([...world.outrights.values()].map(({ eventId }) => eventId)).not.toContain(season?.eventId);
  // Teams that are level share a place.
  const places = [...settled.values()].map(({ runners }) =>
    runners.reduce((sum, { result, wonShare = 1 }) => sum + (result === 'WINNER' ? wonShare : 0), 0),
  );
  // Two teams level on one place win half of it each, so the shares still add up to 1. The list is
  // in the order in which the markets were first seen closed.
  expect(places).toEqual([1, 2, 4].map((count) => expect.closeTo(count, 9)));
}, 30_000);
