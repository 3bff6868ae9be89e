import { expect, test } from 'vitest';
import { MarketStatus } from '../documents/betting';
import { type PricedMarket, parseMarketsResponse } from './priceAnswers';

const open = { marketId: '1.1', marketStatus: MarketStatus.OPEN };
const closed = { marketId: '1.1', marketStatus: MarketStatus.CLOSED };

test.each<[name: string, asked: string[], answer: PricedMarket[], closed: string[], suspended: string[]]>([
  ['lacks one of several', ['1.1', '1.2'], [open], ['1.2'], []],
  ['calls one closed', ['1.1', '1.2'], [closed], ['1.1', '1.2'], []],
  ['lacks the only one', ['1.1'], [], ['1.1'], []],
  ['has none of several', ['1.1', '1.2'], [], [], ['1.1', '1.2']],
])('an answer that %s', (_name, marketIds, data, gone, suspended) => {
  const { markets, marketsIdsToRemove } = parseMarketsResponse(
    { data, config: { metaData: { marketIds } } } as never,
    false,
  );
  expect(marketsIdsToRemove).toEqual(gone);
  const isSuspended = (id: string) => markets[id]?.marketStatus === MarketStatus.SUSPENDED;
  expect(marketIds.filter(isSuspended)).toEqual(suspended);
});
