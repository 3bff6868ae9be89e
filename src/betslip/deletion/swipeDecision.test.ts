/*
 * Pins down the limits of the swipe decisions with plain numbers, without a gesture or a screen.
 */
import { expect, test } from 'vitest';
import { decideSwipe, followFinger, getSlideOutDuration } from './swipeDecision';

test.each([
  [61, 'delete'],
  [60, 'stayOpen'],
  [10, 'stayOpen'],
  [9, 'close'],
  [0, 'close'],
])('a row of 100 that is let go after %i: %s', (distance, outcome) => {
  // Deleting needs more than 0.6 of the width, so 60 of 100 is not enough. Half of the label's 20
  // is 10, which still stays open.
  expect(decideSwipe({ distance, rowWidth: 100, labelWidth: 20 })).toBe(outcome);
});

test('a row that is mostly gone takes the rest of its time; none moves to the right of its place', () => {
  // 90 of 100 is done, which leaves a tenth of 60 ms. The comparison is approximate because of
  // floating-point rounding.
  expect(getSlideOutDuration(60, { distance: 90, rowWidth: 100 })).toBeCloseTo(6);
  // 30 - 0 would be to the right and is cut to 0; 30 - 88 = -58; -30 - 88 = -118.
  expect([followFinger(30, 0), followFinger(30, 88), followFinger(-30, 88)]).toEqual([0, -58, -118]);
});
