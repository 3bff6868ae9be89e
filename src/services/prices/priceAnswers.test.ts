import { expect, test } from 'vitest';
import { MarketStatus } from '../documents/betting';
import { type PricedMarket, parseMarketsResponse } from './priceAnswers';

const open = { marketId: '1.1', marketStatus: MarketStatus.OPEN };
const other = { marketId: '1.2', marketStatus: MarketStatus.OPEN };
const closed = { marketId: '1.1', marketStatus: MarketStatus.CLOSED };

/** What the answers of the service say in the end. */
function read(marketIds: string[], ...answers: PricedMarket[][]) {
  const missingIds = new Set<string>();
  const config = { metaData: { marketIds } };
  const results = answers.map((data) => parseMarketsResponse({ data, config } as never, false, missingIds));
  const { markets, marketsIdsToRemove } = results.at(-1)!;
  const isSuspended = (id: string) => markets[id]?.marketStatus === MarketStatus.SUSPENDED;
  return { closed: marketsIdsToRemove, suspended: marketIds.filter(isSuspended) };
}

test.each<[name: string, asked: string[], answers: PricedMarket[][], closed: string[], suspended: string[]]>([
  ['lacks one of several', ['1.1', '1.2'], [[open]], [], ['1.2']],
  ['lacks it again', ['1.1', '1.2'], [[open], [open]], ['1.2'], []],
  ['lacks it again after it was there', ['1.1', '1.2'], [[open], [open, other], [open]], [], ['1.2']],
  ['calls one closed', ['1.1', '1.2'], [[closed, other]], ['1.1'], []],
  ['lacks the only one again', ['1.1'], [[], []], ['1.1'], []],
  ['has none of several again', ['1.1', '1.2'], [[], []], [], ['1.1', '1.2']],
])('an answer that %s', (_name, marketIds, answers, gone, suspended) => {
  expect(read(marketIds, ...answers)).toEqual({ closed: gone, suspended });
});
