/*
 * Times the way of a price answer in three stages: `JSON.parse` alone, then parsing and merging,
 * then the same with the reducer on top. Each stage contains the one before, so the cost of
 * storing is the difference between the last two figures. The answers are written as text
 * beforehand, in two sets with opposite prices, and `nextAnswers()` hands them out in turn through
 * a counter that the stages share.
 */
import '#/config/copy/QVLocalisedString';
import type { MarketsAnswer } from '#/store/content/contentActions';
import { cacheReducer } from '#/app/store/cacheReducer';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { mergeMarketsAnswers, type PricedMarket, parseMarketsResponse } from '#/services/prices/priceAnswers';
import { median, time } from './timing.ts';

export const name = 'Price answer';

const MARKETS = 350;
const MARKETS_IN_BATCH = 70;
const ROUNDS = 200;

/**
 * The fraction is the decimal odds less the stake, in tenths: 1.9 gives 1.9 * 10 - 10 = 9, so
 * 9/10, and 2 gives 10/10.
 */
const toOdds = (decimalOdds: number, americanOdds: number) => ({
  trueOdds: { decimalOdds: { decimalOdds }, fractionalOdds: { numerator: decimalOdds * 10 - 10, denominator: 10 } },
  decimalDisplayOdds: { decimalOdds },
  americanDisplayOdds: { americanOdds, americanOddsInt: americanOdds },
});
const [shorter, longer] = [toOdds(1.9, -111), toOdds(2, 100)];

/**
 * 350 markets in batches of 70 make five answers. Ids run on across them: index 3 of batch 1 is
 * `734.73`, so no market comes twice in a round.
 */
const batches = Array.from({ length: MARKETS / MARKETS_IN_BATCH }, (_, batch) =>
  Array.from({ length: MARKETS_IN_BATCH }, (_market, index) => `734.${batch * MARKETS_IN_BATCH + index}`),
);

function writeAnswers(odds: object, previousOdds: object) {
  const runner = { handicap: 3.5, runnerStatus: 'ACTIVE', winRunnerOdds: odds, previousWinRunnerOdds: [previousOdds] };
  const runners = [1, 2].map((selectionId) => ({ ...runner, selectionId }));
  return batches.map((marketIds) => ({
    marketIds,
    text: JSON.stringify(marketIds.map((marketId) => ({ marketId, marketStatus: 'OPEN', inPlay: true, runners }))),
  }));
}
/** Every price moves from one round to the next. */
const rounds = [writeAnswers(shorter, longer), writeAnswers(longer, shorter)];
let round = 0;
/**
 * The counter moves before it is used, so the first call gives the second set, the next one the
 * first.
 */
const nextAnswers = () => rounds[(round += 1) % rounds.length] ?? [];

const medianTime = (work: () => void) => median(Array.from({ length: ROUNDS }, () => time(work)));

function parseAndMerge(): MarketsAnswer {
  return mergeMarketsAnswers(
    nextAnswers().map(({ marketIds, text }) =>
      parseMarketsResponse(
        { data: JSON.parse(text) as PricedMarket[], config: { host: 'SMP', metaData: { marketIds } } },
        true,
      ),
    ),
  );
}

/** The prices of 350 markets, from the text of the answers to the store. */
export function run(): string {
  let cache = cacheReducer(undefined, { type: 'bench' });
  const baseline = medianTime(() => nextAnswers().forEach(({ text }) => void JSON.parse(text)));
  const parsed = medianTime(parseAndMerge);
  // The cache is carried from call to call. As the sets alternate, each push brings prices other
  // than those stored, and the reducer can't get by with finding nothing new.
  const stored = medianTime(() => {
    cache = cacheReducer(cache, receiveMarkets(parseAndMerge(), false, ReceiveMarketSource.SMP));
  });
  const inMs = (value: number) => `${value.toFixed(2)} ms`;
  return `parsed and merged in ${inMs(parsed)}, stored in ${inMs(stored)} (JSON.parse alone: ${inMs(baseline)})`;
}
