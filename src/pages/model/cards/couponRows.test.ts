import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { MarketLayoutTemplate } from '#/services/documents/content';
import { marketOf } from '#/testing/marketRecords';
import { buildCouponDisplayList } from './couponRows';

createTestFlags();

test('what editors remark on a kind of bet stands once, under the header that its markets share', () => {
  const ids = ['10', '11', '12'];
  const markets = Object.fromEntries(
    ids.map((id) => {
      const market = marketOf(id, { selectionId: 1 }, { selectionId: 2 });
      return [id, { ...market, competitionId: id === '12' ? 4 : 3, marketType: 'MONEY_LINE' }];
    }),
  );
  const display = {
    marketLayoutTemplate: MarketLayoutTemplate.HeadToHead,
    rows: ids.map((id) => ({ marketIds: [id] })),
  };
  const marketBlurbs = { markets: {}, competitions: { 3: { MONEY_LINE: ['Overtime counts'] } } };
  const { list } = buildCouponDisplayList([display], 'c', { markets, events: {}, marketBlurbs });
  expect(list.map(({ id }) => id)).toEqual(['c-10-header', 'c-10-blurb', 'c-10', 'c-11', 'c-12-header', 'c-12']);
});

test('the handicaps of each game stand under its own sides', () => {
  const markets = Object.fromEntries(
    [1, 2].map((eventId) => [eventId, { ...marketOf(String(eventId), { selectionId: 1 }), eventId }]),
  );
  const rows = Object.keys(markets).map((id) => ({ marketIds: [id] }));
  const display = { marketLayoutTemplate: MarketLayoutTemplate.AlternativeSpreads, rows };
  const { list } = buildCouponDisplayList([display], 'c', { markets, events: {} });
  expect(list.map(({ id }) => id)).toEqual(['c-1-header', 'c-1', 'c-2-header', 'c-2']);
});
