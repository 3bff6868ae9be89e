import { expect, test } from 'vitest';
import { marketIdsOf } from './useMarketsOfItems';

test('markets deep inside rows and columns are found beside what can’t be drawn', () => {
  const market = (marketId: string) => ({ component: 'MarketLayout', marketGrid: [[{ marketId, selectionId: 1 }]] });
  const column = { component: 'Column', children: [market('3')] };
  const odd = { component: 'Column', children: 'none' };
  const row = { component: 'Row', children: [null, { component: 'Text', children: null }, odd, market('2'), column] };
  expect(marketIdsOf([market('1'), row])).toEqual(['1', '2', '3']);
});
