/*
 * The rows cover values beyond both ends, a negative minimum that counts as 0, rounding (12.5
 * becomes 13), and empty or reversed scales, which give 0.
 */
import { expect, test } from 'vitest';
import { percentageOf } from './percentageOf';

test.each([
  [50, 0, 100, 50],
  [150, 0, 100, 100],
  [-10, 0, 100, 0],
  [25, -50, 100, 25],
  [1, 0, 8, 13],
  [5, 10, 10, 0],
  [5, 0, -1, 0],
])('%d on a scale from %d to %d is %d per cent', (value, min, max, percentage) => {
  expect(percentageOf(value, min, max)).toBe(percentage);
});
