import { expect, test } from 'vitest';
import { getFormattedTokenPayout } from './breakdownTexts';

test.each([
  ['BET_BACK', 25, '$25 bonus bet returned'],
  ['BET_BACK', 12.5, '$12.50 bonus bet returned'],
  ['BET_BACK', 0, undefined],
  ['NO_SWEAT', 25, undefined],
])('a %s reward that paid %d', (type, bonusBetBalancePayout, text) => {
  expect(getFormattedTokenPayout({ type, bonusBetBalancePayout })).toBe(text);
});
