/*
 * Compares what the reducer takes for a push of prices with a plain object spread that ends in the
 * same changes. The store is filled once with round 0, then each round pushes new prices for its
 * first 350 markets. Pushes are built outside the timed part, and what the reducer has changed is
 * picked out between the two timings, to be what the plain object gets.
 */
import '#/config/copy/QVLocalisedString';
import type { OddsRecord } from '#/services/documents/odds';
import { cacheReducer } from '#/app/store/cacheReducer';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import type { MarketRecord } from '#/store/content/contentRecords';
import { median, time } from './timing.ts';

export const name = 'Price push';

const MARKETS_IN_STORE = 2500;
const MARKETS_IN_PUSH = 350;
const ROUNDS = 400;

const odds = (decimalOdds: number): OddsRecord => ({
  trueOdds: { decimalOdds: { decimalOdds } },
  decimalDisplayOdds: { decimalOdds },
  americanDisplayOdds: { americanOddsInt: Math.round((decimalOdds - 1) * 100) },
});

/** Two runners in each market; every second market has a new price in each round. */
function createMarkets(count: number, round: number): Record<string, MarketRecord> {
  const markets: Record<string, MarketRecord> = {};
  for (let index = 0; index < count; index++) {
    // In round 3 the markets with an even index stand at 2.03, those with an odd one still at 2.
    // Round 0 gives 2 for both, which is why the pushes begin with round 1.
    const price = 2 + (index % 2 === 0 ? round / 100 : 0);
    const runner = { handicap: 0, runnerStatus: 'ACTIVE', winRunnerOdds: odds(price) } as const;
    // Ids depend on the index alone, so a push meets markets that the store has already.
    const marketId = `734.${1000 + index}`;
    const runners = [
      { ...runner, selectionId: 1 },
      { ...runner, selectionId: 2 },
    ];
    markets[marketId] = { marketId, marketStatus: 'OPEN', runners };
  }
  return markets;
}

export function run(): string {
  const pushOf = (count: number, round: number) =>
    receiveMarkets({ markets: createMarkets(count, round), marketsIdsToRemove: [] }, true, ReceiveMarketSource.SMP);
  let cache = cacheReducer(
    undefined,
    receiveMarkets({ markets: createMarkets(MARKETS_IN_STORE, 0), marketsIdsToRemove: [] }),
  );
  let plain = cache.runnerInfos;
  const reduced: number[] = [];
  const bare: number[] = [];

  for (let round = 1; round <= ROUNDS; round++) {
    const push = pushOf(MARKETS_IN_PUSH, round);
    const before = cache.runnerInfos;
    reduced.push(time(() => (cache = cacheReducer(cache, push))));
    // Compared by identity: a runner whose price stays must keep its very object in the reducer,
    // or it counts as changed.
    const changed = Object.fromEntries(Object.entries(cache.runnerInfos).filter(([key, info]) => info !== before[key]));
    // Half of the 350 markets have a new price, with two runners each: 175 * 2 = 350, the number
    // of markets again. This holds only while `MARKETS_IN_PUSH` is even; 351 would give 352
    // runners.
    if (Object.keys(changed).length !== MARKETS_IN_PUSH) throw new Error('Only runners with a new price may change.');
    bare.push(time(() => (plain = { ...plain, ...changed })));
  }
  const [inReducer, inPlainObject] = [median(reduced), median(bare)];
  const ratio = (inReducer / inPlainObject).toFixed(1);
  const runners = Object.keys(plain).length;
  return `${MARKETS_IN_PUSH} markets into ${runners} runners ${inReducer.toFixed(2)} ms, plain object update ${inPlainObject.toFixed(2)} ms (${ratio} times)`;
}
