import type { LogicalClock } from '#/services/betBuilder/experienceDocuments';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { worldState } from '../service.ts';
import { findOpenMarkets } from '../wire/markets.ts';

const lastSeen = worldState(() => new Map<string, { text: string; movedAt: number }>());

/** World time at which this text was first another one: it only moves on. */
function findMove(world: World, key: string, text: string): number {
  const seen = lastSeen(world).get(key);
  if (seen?.text === text) return seen.movedAt;
  const movedAt = world.clock.now();
  lastSeen(world).set(key, { text, movedAt });
  return movedAt;
}

/** Names what can't be bet on, so that a market made to order is no news. */
const describeObstacles = (markets: readonly Market[]) =>
  markets
    .flatMap(({ status, marketId, runners }) =>
      status === 'OPEN' ? runners.flatMap(({ result, selectionId }) => (result ? String(selectionId) : [])) : marketId,
    )
    .join();

/** How far each kind of news of the event has come. */
export function clocksOf(world: World, event: SportEvent): Required<LogicalClock> {
  const { eventId, marketIds, orderedMarketIds } = event;
  const all = [...marketIds, ...orderedMarketIds].flatMap((marketId) => world.markets.get(marketId) ?? []);
  const open = findOpenMarkets(world, marketIds);
  return {
    price: Math.max(0, ...all.map(({ changedAt }) => changedAt)),
    status: findMove(world, `${eventId} status`, describeObstacles(all)),
    // The cards are dealt from what is open.
    structure: findMove(world, `${eventId} structure`, open.map(({ marketId }) => marketId).join()),
  };
}

const kinds = ['price', 'status', 'structure'] as const;

/** Only the clocks that have moved since. */
export function clocksMoved(world: World, event: SportEvent, previous: LogicalClock = {}): LogicalClock {
  const clocks = clocksOf(world, event);
  return Object.fromEntries(
    kinds.filter((kind) => clocks[kind] !== previous[kind]).map((kind) => [kind, clocks[kind]]),
  );
}
