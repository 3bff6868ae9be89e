import '#/config/copy/QVLocalisedString';
import type { MarketsAnswer } from '#/store/content/contentActions';
import { cacheReducer } from '#/app/store/cacheReducer';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { mergeMarketsAnswers, parseMarketsResponse } from '#/services/prices/priceAnswers';
import { median, time } from './timing.ts';

export const name = 'Price answer';

const MARKETS = 350;
const MARKETS_IN_BATCH = 70;
const ROUNDS = 200;

const odds = {
  trueOdds: { decimalOdds: { decimalOdds: 1.9091 }, fractionalOdds: { numerator: 10, denominator: 11 } },
  decimalDisplayOdds: { decimalOdds: 1.91 },
  americanDisplayOdds: { americanOdds: -110, americanOddsInt: -110 },
};
const runner = { handicap: 3.5, runnerStatus: 'ACTIVE', winRunnerOdds: odds, previousWinRunnerOdds: [odds] };

const batches = Array.from({ length: MARKETS / MARKETS_IN_BATCH }, (_, batch) =>
  Array.from({ length: MARKETS_IN_BATCH }, (_market, index) => `734.${batch * MARKETS_IN_BATCH + index}`),
);
const answers = batches.map((marketIds) => ({
  marketIds,
  text: JSON.stringify(
    marketIds.map((marketId) => ({
      marketId,
      marketStatus: 'OPEN',
      inPlay: true,
      runners: [
        { ...runner, selectionId: 1 },
        { ...runner, selectionId: 2 },
      ],
    })),
  ),
}));

const medianTime = (work: () => void) => median(Array.from({ length: ROUNDS }, () => time(work)));

function parseAndMerge(): MarketsAnswer {
  return mergeMarketsAnswers(
    answers.map(({ marketIds, text }) =>
      parseMarketsResponse(
        { data: JSON.parse(text) as unknown, config: { host: 'SMP', metaData: { marketIds } } },
        true,
      ),
    ),
  );
}

/** The prices of 350 markets, from the text of the answers to the store. */
export function run(): string {
  let cache = cacheReducer(undefined, { type: 'bench' });
  const baseline = medianTime(() => answers.forEach(({ text }) => void JSON.parse(text)));
  const parsed = medianTime(parseAndMerge);
  const stored = medianTime(() => {
    cache = cacheReducer(cache, receiveMarkets(parseAndMerge(), false, ReceiveMarketSource.SMP));
  });
  const inMs = (value: number) => `${value.toFixed(2)} ms`;
  return `parsed and merged in ${inMs(parsed)}, stored in ${inMs(stored)} (JSON.parse alone: ${inMs(baseline)})`;
}
