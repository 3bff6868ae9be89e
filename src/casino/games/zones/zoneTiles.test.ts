import { expect, test } from 'vitest';
import { getItemDimensions, toColumns } from './zoneTiles';

const sizesOf = (...[layout, total]: Parameters<typeof toColumns>) =>
  toColumns(layout, total).map((column) =>
    column.map((index) => Object.values(getItemDimensions(layout, index, total)).join(' by ')),
  );

test('games stand in one row or two; in two rows the last one fills both when it is alone', () => {
  const small = '108 by 136';
  const wide = '224 by 136';
  expect(sizesOf('2_row', 5)).toEqual([[small, small], [small, small], ['108 by 280']]);
  expect(sizesOf('spotlight', 6)).toEqual([['224 by 280'], [small, small], [wide, wide], ['108 by 280']]);
  expect(sizesOf('spotlight', 5)).toEqual([['224 by 280'], [small, small], [wide, wide]]);
  expect(sizesOf('tall', 2)).toEqual([['160 by 280'], ['160 by 280']]);
  expect(sizesOf('category', 1)).toEqual([['130 by 166']]);
  expect(getItemDimensions('spotlight', 0, 2, 'tablet')).toEqual({ width: 278, height: 348 });
  expect(getItemDimensions('2_row', 2, 3, 'tablet')).toEqual({ width: 135, height: 348 });
});
