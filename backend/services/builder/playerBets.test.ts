/*
 * Plays simulated basketball games to check the player bets from both ends. The first test places
 * many bets and compares how many win with how many their chances promised. The second follows
 * single markets from being ordered to being removed. Both use `createGames`, whose helpers share
 * one world, and time moves only when a test advances it, so what is read before and after an
 * advance differs.
 */
import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { COMPETITIONS } from '../../world/data/competitions.ts';
import type { MarketDraft } from '../../world/markets/marketDrafts.ts';
import { combinedProbability } from '../../world/selections.ts';
import { createWorld } from '../../world/world.ts';
import type { SportEvent } from '../../world/worldTypes.ts';
import {
  chooseLine,
  countTogether,
  draftCombo,
  draftLine,
  draftMatchup,
  forecastOf,
  setStage,
  statisticsOf,
} from './playerBets.ts';

const HOUR = 3_600_000;

/**
 * Months count from zero in `Date.UTC`, so the 2 is March.
 */
function createGames(startAt = Date.UTC(2026, 2, 14, 18, 30)) {
  const competitions = COMPETITIONS.filter(({ eventTypeId }) => eventTypeId === EventTypeId.BASKETBALL);
  const world = createWorld({ seed: 5, startAt, competitions });
  // Index 0 is "Yes", or the first player of a matchup, and 1 is the opposite. The runner itself
  // is returned so that a test can read its result after the world has moved on.
  const order = (event: SportEvent, draft: MarketDraft, index = 0) => {
    const market = world.orderMarket(event.eventId, draft);
    const runner = market?.runners[index];
    if (!market || !runner) throw new Error(`Nobody opens ${draft.marketName}`);
    return { marketId: market.marketId, selectionId: runner.selectionId, runner };
  };
  /** The two best scorers, and what they may do. */
  function draftPoints(event: SportEvent) {
    const [points] = statisticsOf(event);
    const game = points && setStage(world, event, points, 'GAME');
    const half = points && setStage(world, event, points, 'FIRST_HALF');
    const [best, second] = game?.players ?? [];
    // The best scorer of the game need not be the best of the half. Looking the same player up
    // there makes the two bets depend on each other, which the tests on combined chances need.
    const bestInHalf = half?.players.find(({ player }) => player === best?.player);
    if (!points || !game || !half || !best || !second || !bestInHalf) throw new Error('Nobody scores.');
    const both = [best.player, second.player] as const;
    const sum = forecastOf(event)(countTogether(both, points, game.part));
    const lineOf = (tail: typeof sum) => chooseLine(tail, points.step)?.value ?? 0;
    return {
      best,
      lineOf,
      toLine: (line: number) => draftLine(best.player, points, game.part, line),
      inGame: draftLine(best.player, points, game.part, lineOf(best.tail)),
      inHalf: draftLine(best.player, points, half.part, lineOf(bestInHalf.tail)),
      matchup: draftMatchup(both, points, game.part),
      sameMatchup: draftMatchup([second.player, best.player], points, game.part),
      combo: draftCombo(both, points, game.part, lineOf(sum)),
    };
  }
  return { world, order, draftPoints };
}

test('bets on players win about as often as their prices say, alone and together', () => {
  const { world, order, draftPoints } = createGames();
  const bets = new Map<string, { event: SportEvent; selections: ReturnType<typeof order>[]; chance: number }[]>();
  const seen = new Set<SportEvent>();
  for (let hour = 0; hour < 40; hour += 1) {
    for (const event of world.events.values()) {
      // Each event is bet on once, when first seen as upcoming. Later passes skip it, so no game
      // counts twice.
      if (event.phase !== 'upcoming' || seen.has(event)) continue;
      seen.add(event);
      const { inGame, inHalf, matchup, combo } = draftPoints(event);
      // The first element is the name and the rest are drafts that must all win. The last entry
      // has two, which tests the chance of a combination.
      for (const [name, ...drafts] of [
        ['half', inHalf],
        ['matchup', matchup],
        ['combo', combo],
        ['game and half', inGame, inHalf],
      ] as const) {
        const selections = drafts.map((draft) => order(event, draft));
        // The chance has to be taken now, before the world advances, because it is the promise
        // made before the game that is tested.
        const bet = { event, selections, chance: combinedProbability(world, selections) };
        bets.set(name, [...(bets.get(name) ?? []), bet]);
      }
    }
    world.advance(HOUR);
  }
  for (const [name, all] of bets) {
    // Games still running after the last hour do not count, nor do void bets, such as a matchup in
    // which both players score the same.
    const decided = all.filter(
      ({ event, selections }) =>
        event.phase === 'finished' && selections.every(({ runner }) => runner.result && runner.result !== 'PUSH'),
    );
    const won = decided.filter(({ selections }) => selections.every(({ runner }) => runner.result === 'WINNER'));
    // Chances add up to the number of wins to expect: bets at 0.5, 0.5 and 0.3 promise 1.3 wins.
    const expected = decided.reduce((sum, { chance }) => sum + chance, 0);
    expect(decided.length, name).toBeGreaterThan(25);
    // The number of wins among n independent bets has a standard deviation of at most half the
    // root of n, so this allows three of them or more. With 36 bets, the count may be off by less
    // than 9.
    expect(Math.abs(won.length - expected), name).toBeLessThan(1.5 * Math.sqrt(decided.length));
  }
}, 60_000);

test('a market made to order is one for all who order it, and lives as long as its line is open', () => {
  const { world, order, draftPoints } = createGames();
  const event = [...world.events.values()].find(({ phase }) => phase === 'upcoming');
  if (!event) throw new Error('Nothing is to come.');
  const { best, toLine, inGame, inHalf, matchup, sameMatchup } = draftPoints(event);
  // The players are named in opposite order, but the draft sorts them by id, so both orders lead
  // to one market.
  expect(order(event, matchup).marketId).toBe(order(event, sameMatchup).marketId);
  // Who scores in the first half has scored.
  const inHalfYes = order(event, inHalf);
  // Index 1 is "No" to a single point in the game, which contradicts reaching a line in the first
  // half.
  expect(combinedProbability(world, [inHalfYes, order(event, toLine(1), 1)])).toBe(0);
  // Reaching the line in the half makes reaching it in the game likelier, so multiplying the
  // chances would be too low. For two chances of 0.5 the product is 0.25, and the combined one has
  // to exceed 0.3.
  expect(combinedProbability(world, [inHalfYes, order(event, inGame)])).toBeGreaterThan(
    1.2 * inHalfYes.runner.probability * order(event, inGame).runner.probability,
  );

  const first = order(event, toLine(1));
  // Steps of one minute stop soon after the first point, while the game is still live and the
  // higher line is undecided.
  while ((event.statistics[best.player.playerId]?.points ?? 0) < 1) world.advance(HOUR / 60);
  expect(event.phase).toBe('live');
  expect(world.markets.get(first.marketId)?.status).toBe('CLOSED');
  expect(first.runner.result).toBe('WINNER');
  expect(order(event, inGame).runner.result).toBeUndefined();
  while (event.phase === 'live') world.advance(HOUR / 6);
  // With the game over, the world opens no new market on it, whatever the line.
  expect(world.orderMarket(event.eventId, toLine(99))).toBeUndefined();
  // A closed market stays readable for a while, as the checks above rely on; after these hours it
  // has to be gone.
  world.advance(26 * HOUR);
  expect(world.markets.has(first.marketId)).toBe(false);
});
