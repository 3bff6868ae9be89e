import type { LogicalClock } from '#/services/betBuilder/experienceDocuments';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { worldState } from '../service.ts';
import { findOpenMarkets } from '../wire/markets.ts';

const kinds = ['price', 'status', 'structure'] as const;
type Kind = (typeof kinds)[number];

/** What each clock watches: it moves when this text is another one. */
const texts: Record<Kind, (markets: readonly Market[]) => string> = {
  price: (markets) => markets.flatMap(({ runners }) => runners.map(({ decimalOdds }) => decimalOdds)).join(' '),
  status: (markets) =>
    markets.map(({ status, runners }) => [status, ...runners.map((runner) => runner.status)].join(' ')).join(),
  structure: (markets) => markets.map(({ marketId }) => marketId).join(),
};

const lastSeen = worldState(() => new Map<string, { text: string; movedAt: number }>());

/** World time at which each kind of news was first noticed: it only moves on. */
export function clocksOf(world: World, event: SportEvent): Required<LogicalClock> {
  const markets = findOpenMarkets(world, event.marketIds);
  const read = (kind: Kind) => {
    const key = `${event.eventId} ${kind}`;
    const text = texts[kind](markets);
    const seen = lastSeen(world).get(key);
    if (seen?.text === text) return seen.movedAt;
    const movedAt = world.clock.now();
    lastSeen(world).set(key, { text, movedAt });
    return movedAt;
  };
  return { price: read('price'), status: read('status'), structure: read('structure') };
}

/** Only the clocks that have moved since. */
export function clocksMoved(world: World, event: SportEvent, previous: LogicalClock = {}): LogicalClock {
  const clocks = clocksOf(world, event);
  return Object.fromEntries(
    kinds.filter((kind) => clocks[kind] !== previous[kind]).map((kind) => [kind, clocks[kind]]),
  );
}
