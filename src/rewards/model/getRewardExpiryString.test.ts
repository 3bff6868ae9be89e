import { expect, test, vi } from 'vitest';
import { getRewardExpiryString } from './getRewardExpiryString';

test.each([
  ['2025-03-06T12:59:30Z', '59  mins'],
  ['2025-03-06T13:00:00Z', '60  mins'],
  ['2025-03-06T13:01:00Z', '1  hours'],
  ['2025-03-07T12:00:00Z', '24  hours'],
  ['2025-03-07T12:01:00Z', '3/7/25'],
  ['soon', 'soon'],
])('what ends at %s ends in or on "%s"', (expiry, text) => {
  vi.useFakeTimers({ now: Date.parse('2025-03-06T12:00:00Z') });
  expect(getRewardExpiryString(expiry)).toBe(text);
  vi.useRealTimers();
});
