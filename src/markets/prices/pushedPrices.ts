import type { MarketsAnswer } from '#/store/content/contentActions';
import type { MarketRecord } from '#/store/content/contentRecords';
import { overlay } from '#/store/content/overlay';

/** Live markets move many times a second, and each change of the store costs a slow phone its time. */
const GATHER_IN_MS = 200;

/** Pushed prices that are not yet in the store. */
const waiting = new Set<() => void>();

/** Has the store know every price that has come. Whoever places bets calls this first. */
export function flushPrices() {
  for (const deliver of waiting) deliver();
}

/**
 * A market that comes without its runners, or has closed, speaks for all of them. What tells of some can't be joined
 * with that.
 */
const speakAlike = (earlier: MarketRecord, later: MarketRecord) => !earlier.runners === !later.runners;

/** What the later push leaves out stands as the earlier one has told it. */
function joinMarkets(earlier: MarketRecord, later: MarketRecord): MarketRecord {
  if (!later.runners) return overlay(earlier, later);
  const runners = new Map(earlier.runners?.map((runner) => [runner.selectionId, runner]));
  for (const runner of later.runners) {
    const known = runners.get(runner.selectionId);
    runners.set(runner.selectionId, known ? overlay(known, runner) : runner);
  }
  return { ...overlay(earlier, later), runners: [...runners.values()] };
}

/** Makes one answer of the pushes that come together. */
export function gatherPushes(onAnswer: (answer: MarketsAnswer) => void) {
  /** Nothing for a market that has closed. */
  const markets = new Map<string, MarketRecord | undefined>();
  let delivery: ReturnType<typeof setTimeout> | undefined;

  function end() {
    clearTimeout(delivery);
    waiting.delete(deliver);
    markets.clear();
  }
  function deliver() {
    const marketsIdsToRemove = [...markets.keys()].filter((marketId) => !markets.get(marketId));
    const answer = { markets: Object.fromEntries(markets), marketsIdsToRemove };
    end();
    onAnswer(answer);
  }
  return {
    add({ markets: pushed, marketsIdsToRemove }: MarketsAnswer) {
      const isOfAnotherKind = Object.entries(pushed).some(([marketId, market]) => {
        const earlier = markets.get(marketId);
        return markets.has(marketId) && market && !(earlier && speakAlike(earlier, market));
      });
      if (isOfAnotherKind) deliver();
      for (const marketId of marketsIdsToRemove) markets.set(marketId, undefined);
      for (const [marketId, market] of Object.entries(pushed)) {
        const earlier = markets.get(marketId);
        markets.set(marketId, earlier && market ? joinMarkets(earlier, market) : market);
      }
      if (waiting.has(deliver)) return;
      waiting.add(deliver);
      delivery = setTimeout(deliver, GATHER_IN_MS);
    },
    end,
  };
}
