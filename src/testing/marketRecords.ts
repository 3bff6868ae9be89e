/*
 * Builds odds and market records for tests and sends them to a store through the content actions.
 * marketOf takes its default prices from oddsOf, and openMarkets wraps such records in the answer
 * that receiveMarkets expects.
 */
import type { OddsRecord } from '#/services/documents/odds';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import type { ContentRunner, MarketRecord } from '#/store/content/contentRecords';
import type { AppStore } from '#/store/storeTypes';

export const oddsOf = (americanOddsInt: number): OddsRecord => {
  // 150 becomes 2.5 and -200 becomes 1.5. Zero isn't a usable input: it would give -Infinity.
  const decimalOdds = americanOddsInt > 0 ? 1 + americanOddsInt / 100 : 1 - 100 / americanOddsInt;
  return {
    trueOdds: { decimalOdds: { decimalOdds } },
    decimalDisplayOdds: { decimalOdds },
    americanDisplayOdds: { americanOddsInt },
  };
};

type Answer = Parameters<typeof receiveMarkets>[0];
/**
 * Keyed by id, so of two markets with the same id the later one stays.
 */
const answerOf = (markets: readonly MarketRecord[]): Answer => ({
  markets: Object.fromEntries(markets.map((market) => [market.marketId, market])),
  marketsIdsToRemove: [],
});

/** As a page document brings them, and as the price service answers right after it. */
export function openMarkets({ dispatch }: Pick<AppStore, 'dispatch'>, ...markets: MarketRecord[]) {
  dispatch(receiveMarkets(answerOf(markets), false, ReceiveMarketSource.MarketFetcher));
  dispatch(receiveMarkets(answerOf(markets), true, ReceiveMarketSource.SMP));
}

/**
 * Each runner is spread last, so its own status or odds win over ACTIVE and +150.
 */
export const marketOf = (marketId: string, ...runners: ContentRunner[]): MarketRecord => ({
  marketId,
  eventId: 1,
  marketName: 'Moneyline',
  marketStatus: 'OPEN',
  runners: runners.map((runner) => ({ runnerStatus: 'ACTIVE', winRunnerOdds: oddsOf(150), ...runner })),
});
