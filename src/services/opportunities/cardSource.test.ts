/*
 * Pins winnings to exact figures: 10 at odds 2.5 wins 15.
 */
import { expect, test } from 'vitest';
import { toWinOf } from './cardSource';

test('a card promises the exact winnings of its price', () => {
  expect([2.5, 1.05 * 1.07].map((trueOdds) => toWinOf({ trueOdds }))).toEqual([15, 1.235]);
});
