import type { LogicalClock } from '#/services/betBuilder/experienceDocuments';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { findOpenMarkets } from '../wire/markets.ts';

/** Goes with its event. */
const lastSeen = new WeakMap<SportEvent, Map<string, { text: string; movedAt: number }>>();

/** World time at which this text was first another one: it only moves on. */
function findMove(world: World, event: SportEvent, kind: string, text: string): number {
  const seen = lastSeen.get(event) ?? new Map<string, { text: string; movedAt: number }>();
  lastSeen.set(event, seen);
  const last = seen.get(kind);
  if (last?.text === text) return last.movedAt;
  // Also where time stands still.
  const movedAt = Math.max(world.clock.now(), (last?.movedAt ?? 0) + 1);
  seen.set(kind, { text, movedAt });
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
  const { marketIds, orderedMarketIds } = event;
  const all = [...marketIds, ...orderedMarketIds].flatMap((marketId) => world.markets.get(marketId) ?? []);
  const open = findOpenMarkets(world, marketIds);
  return {
    price: Math.max(0, ...all.map(({ changedAt }) => changedAt)),
    status: findMove(world, event, 'status', describeObstacles(all)),
    // The cards are dealt from what is open, and they come with what is known of the event: that it has begun, say.
    structure: findMove(world, event, 'structure', [event.phase, ...open.map(({ marketId }) => marketId)].join()),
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
