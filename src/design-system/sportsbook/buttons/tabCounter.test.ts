/*
 * Checks the text at both limits, 1 and 99, and for input that is no count.
 */
import { expect, test } from 'vitest';
import { tabCounter } from './tabCounter';

// The string `'5'` fails the type check, and NaN fails `count >= 1`.
test.each([
  [0, undefined],
  [-3, undefined],
  ['5', undefined],
  [NaN, undefined],
  [1, '1'],
  [1.5, '1.5'],
  [99, '99'],
  [100, '99+'],
])('%s shows %s', (count, text) => {
  expect(tabCounter(count)).toBe(text);
});
