import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { COMPETITIONS } from '../data/competitions.ts';
import { createWorld } from '../world.ts';
import { OddsMaker } from './oddsMaker.ts';

const competitions = COMPETITIONS.filter(({ eventTypeId }) => eventTypeId === EventTypeId.AMERICAN_FOOTBALL);
const world = createWorld({ seed: 5, startAt: Date.UTC(2026, 9, 14), competitions });

test('selections of one game pay at least as much together as the longest of them alone', () => {
  const [game] = [...world.events.values()].filter(({ phase }) => phase === 'upcoming');
  const markets = game?.marketIds.slice(0, 3).flatMap((marketId) => world.markets.get(marketId) ?? []) ?? [];
  const selections = markets.flatMap(({ marketId, runners }) => runners.map((runner) => ({ marketId, runner })));
  const pairs = selections.flatMap((one) => selections.map((other) => [one, other] as const));
  const prices = pairs.flatMap((pair) => {
    const parts = pair.map(({ marketId, runner: { selectionId } }) => ({ marketId, selectionId }));
    const leg = pair[0].marketId < pair[1].marketId && new OddsMaker(world).priceLeg(parts);
    return leg
      ? [{ together: leg.decimalOdds, longest: Math.max(...pair.map(({ runner }) => runner.decimalOdds)) }]
      : [];
  });
  expect(prices.length).toBeGreaterThan(6);
  expect(prices.filter(({ together, longest }) => together < longest)).toEqual([]);
});

test('while the clock runs, two selections of a game move together only when one of their markets does', () => {
  const live = createWorld({ seed: 5, startAt: Date.UTC(2026, 9, 14), competitions });
  const game = [...live.events.values()].find(({ phase }) => phase === 'live');
  const markets = ['MONEY_LINE', 'TOTAL'].flatMap(
    (type) => [...live.markets.values()].find((one) => one.eventId === game?.eventId && one.marketType === type) ?? [],
  );
  const prices = Array.from({ length: 600 }, () => {
    live.advance(1000);
    const parts = markets.map(({ marketId, runners }) => ({ marketId, selectionId: runners[0]?.selectionId ?? 0 }));
    const changes = markets.map(({ changedAt }) => changedAt).join();
    return { together: new OddsMaker(live).priceLeg(parts)?.decimalOdds, changes };
  });
  expect(new Set(prices.map(({ together }) => together)).size).toBeGreaterThan(3);
  const isMoveAlone = ({ together, changes }: (typeof prices)[number], second: number) =>
    changes === prices[second - 1]?.changes && together !== prices[second - 1]?.together;
  expect(prices.filter(isMoveAlone)).toEqual([]);
});

test('the line of a game can be moved until it begins', () => {
  const failures = (['upcoming', 'live'] as const).map((wanted) => {
    const game = [...world.events.values()].find(({ phase }) => phase === wanted);
    const markets = game?.marketIds.flatMap((marketId) => world.markets.get(marketId) ?? []) ?? [];
    const market = markets.find(({ lineStep, status }) => lineStep !== undefined && status === 'OPEN');
    const { marketId = '', runners = [] } = market ?? {};
    return new OddsMaker(world).findFailure({ marketId, selectionId: runners[0]?.selectionId ?? 0, teaserPoints: 6 });
  });
  expect(failures).toEqual([undefined, 'TEASER']);
});
