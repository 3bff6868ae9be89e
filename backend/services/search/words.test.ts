import { expect, test } from 'vitest';
import { correctSlips } from './words.ts';

test.each([
  ['westerlnd', 'westerlund'],
  ['westerrlund gales', 'westerlund gales'],
  ['wasterl', 'westerlund'],
  ['ewsterlund', 'westerlund'],
  ['Westerl', 'westerl'],
  ['gale', 'gale'],
  ['glas', 'glas'],
  ['basketball', 'basketball'],
])('who types "%s" looks for "%s"', (typed, meant) => {
  expect(correctSlips(typed, ['Westerlund Gales', 'Football'])).toBe(meant);
});
