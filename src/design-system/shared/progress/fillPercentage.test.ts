/*
 * Checks the clamping of a bar's fill and the rule on when a bar is drawn.
 */
import { expect, test } from 'vitest';
import { displayProgressBar } from './displayProgressBar';
import { fillPercentage } from './fillPercentage';

// 12 of 10 is 120, cut to 95; -3 of 10 is -30, raised to 5; a target of 0 counts as 0 per cent,
// raised to 5.
test.each([
  [0, 10, 5],
  [5, 10, 50],
  [12, 10, 95],
  [-3, 10, 5],
  [5, 0, 5],
])('%d of %d fills %d per cent', (value, target, percentage) => {
  expect(fillPercentage(value, target, { minimum: 5, maximum: 95 })).toBe(percentage);
});

test('a result, even zero, takes the place of a game under way', () => {
  expect(displayProgressBar(1, 'm', 25.5, false, 3, 0)).toBe(true);
  expect(displayProgressBar(1, 'm', 25.5, false, 3)).toBe(false);
  expect(displayProgressBar(1, 'm', 25.5, true, 3)).toBe(true);
});
