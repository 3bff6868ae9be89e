import type { Market, Runner, SportEvent } from '../worldTypes.ts';
import { setPrice, setStatus } from './marketBook.ts';
import type { MarketRegistry } from './marketRegistry.ts';

/** What happens next of one kind, with all ways in which it can turn out and their probabilities. */
export interface UpNext {
  /** As the sport records it with `happen`. */
  kind: string;
  marketType: string;
  marketName: string;
  outcomes: readonly (Pick<Runner, 'name' | 'side' | 'teamId' | 'playerId'> & { chance: number })[];
}

/** One happening, by its place among those of its kind, and the market on it. */
interface Pending {
  kind: string;
  place: number;
  market: Market;
}

const HOUR = 3_600_000;
/** Bets are settled once an hour at the latest. */
const KEPT_AFTER_CLOSING = 1.1 * HOUR;

function settle({ market }: Pending, outcome: number | undefined): true {
  market.status = 'CLOSED';
  market.runners.forEach((runner, index) => {
    runner.status = 'REMOVED';
    if (outcome === undefined) runner.result = 'PUSH';
    else runner.result = index === outcome ? 'WINNER' : 'LOSER';
  });
  return true;
}

/** Without a price it waits: who was to bat next may have to wait for another inning. */
function price({ market }: Pending, next: UpNext | undefined): boolean {
  if (!next) return setStatus(market, 'SUSPENDED');
  const hasReopened = setStatus(market, 'OPEN');
  const hasMoved = market.runners.map((runner, index) => setPrice(market, runner, next.outcomes[index]?.chance ?? 0));
  return hasReopened || hasMoved.includes(true);
}

/** The markets on what happens next in live events: each play settles those on it and opens others. */
export function createNextMarkets(registry: MarketRegistry) {
  const pendingByEvent = new Map<number, Pending[]>();
  const closed: { from: number; marketId: string }[] = [];

  function open({ eventId, happenings }: SportEvent, { kind, marketType, marketName, outcomes }: UpNext): Pending {
    const runners = outcomes.map(({ chance: _chance, ...outcome }) => ({ ...outcome, handicap: 0 }));
    const market = registry.open(eventId, { marketType, marketName, inPlay: true, winners: 'one', runners });
    return { kind, place: (happenings[kind]?.length ?? 0) + 1, market };
  }

  return {
    refresh(event: SportEvent, upNext: readonly UpNext[], now: number) {
      const changed: Market[] = [];
      const pending = (pendingByEvent.get(event.eventId) ?? []).filter((entry) => {
        const outcome = event.happenings[entry.kind]?.[entry.place - 1];
        const isOver = outcome !== undefined || event.phase === 'finished';
        const next = upNext.find(({ kind }) => kind === entry.kind);
        if (isOver ? settle(entry, outcome) : price(entry, next)) changed.push(entry.market);
        if (isOver) closed.push({ from: now + KEPT_AFTER_CLOSING, marketId: entry.market.marketId });
        return !isOver;
      });
      for (const next of upNext) {
        if (pending.some(({ kind }) => kind === next.kind)) continue;
        const entry = open(event, next);
        price(entry, next);
        pending.push(entry);
        changed.push(entry.market);
      }
      // A market that follows another one takes its place.
      const placeOf = ({ kind }: Pending) => upNext.findIndex((next) => next.kind === kind);
      pending.sort((a, b) => placeOf(a) - placeOf(b));
      registry.noteChanges(changed, now);
      event.nextMarketIds = pending.map(({ market }) => market.marketId);
      if (event.phase === 'finished') pendingByEvent.delete(event.eventId);
      else pendingByEvent.set(event.eventId, pending);
    },

    marketsOf: ({ eventId }: SportEvent): Market[] => (pendingByEvent.get(eventId) ?? []).map(({ market }) => market),

    forgetOld(now: number) {
      const count = closed.findIndex(({ from }) => from > now);
      const old = closed.splice(0, count < 0 ? closed.length : count);
      registry.forget(old.map(({ marketId }) => marketId));
    },
  };
}
