/*
 * Answers price queries over GraphQL and pushes updates to subscribers. Both paths end in
 * toRecord, so a pushed price has the same shape as a queried one. Queries go through
 * findOpenMarkets, while updates start from the changed IDs, keep those the subscriber named and
 * look them up in the world directly.
 */
import { MockService } from '#/config/environment/mockService';
import type { Market, World } from '../../world/worldTypes.ts';
import { graphqlService } from '../graphqlService.ts';
import { findOpenMarkets, toMarketPrice } from '../wire/markets.ts';

interface MarketIds {
  ids: readonly string[];
}

/**
 * Field names must match the keys that toRecord returns, since by default GraphQL answers null for
 * a nullable field without a value.
 */
const typeDefinitions = /* GraphQL */ `
  type Query {
    getMarketPrices(ids: [String]): [MarketPrice]
  }
  type Subscription {
    onUpdateMarketPrice(ids: [String]): MarketPrice
  }
  type MarketPrice {
    id: String
    marketId: String
    inplay: Boolean
    marketStatus: String
    runnerDetails: [RunnerDetails]
    updatedAt: String
  }
  type RunnerDetails {
    selectionId: Float
    handicap: Float
    runnerStatus: String
    winRunnerOdds: Odds
  }
  type Odds {
    americanDisplayOdds: AmericanOdds
    decimalDisplayOdds: DecimalOdds
    fractionalDisplayOdds: FractionalOdds
    trueOdds: TrueOdds
  }
  type TrueOdds {
    decimalOdds: DecimalOdds
    fractionalOdds: FractionalOdds
  }
  type AmericanOdds {
    americanOdds: Float
    americanOddsInt: Float
  }
  type DecimalOdds {
    decimalOdds: Float
  }
  type FractionalOdds {
    numerator: Float
    denominator: Float
  }
`;

/**
 * Adapts the shared price format to this schema: inPlay becomes inplay, and the fractional display
 * odds are copied from the true odds.
 */
function toRecord(world: World, market: Market) {
  const { marketId, marketStatus, inPlay, runners } = toMarketPrice(world, market, false);
  return {
    id: marketId,
    marketId,
    inplay: inPlay,
    marketStatus,
    runnerDetails: runners.map(({ winRunnerOdds, ...runner }) => ({
      ...runner,
      winRunnerOdds: { ...winRunnerOdds, fractionalDisplayOdds: winRunnerOdds.trueOdds.fractionalOdds },
    })),
    updatedAt: new Date(market.changedAt).toISOString(),
  };
}

export const marketPricesService = graphqlService(MockService.MARKET_PRICES, typeDefinitions, {
  queries: {
    // Only markets that findOpenMarkets returns are answered, so match records by marketId, not by
    // position.
    getMarketPrices: ({ ids }: MarketIds, world) =>
      findOpenMarkets(world, ids).map((market) => toRecord(world, market)),
  },
  subscriptions: {
    // A market that closes is told, too: nobody asks for it again.
    onUpdateMarketPrice: ({ ids }: MarketIds, world, changedMarketIds) =>
      changedMarketIds
        .filter((marketId) => ids.includes(marketId))
        .flatMap((marketId) => world.markets.get(marketId) ?? [])
        .map((market) => toRecord(world, market)),
  },
});
