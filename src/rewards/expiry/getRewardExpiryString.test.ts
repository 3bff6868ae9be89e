/*
 * Checks the wording and the colour of an expiry together, against a clock frozen at noon UTC. The
 * rows sit on both sides of the limits: exactly 60 minutes still counts in minutes, exactly 24
 * hours still in hours, and one minute more gives a date.
 */
import { expect, test, vi } from 'vitest';
import { getExpiryStyling } from './getExpiryStyling';
import { getRewardExpiryString } from './getRewardExpiryString';

test.each([
  ['2025-03-06T11:58:30Z', '0 mins', 'error'],
  ['2025-03-06T12:01:30Z', '1 min', 'error'],
  ['2025-03-06T12:59:30Z', '59 mins', 'error'],
  ['2025-03-06T13:00:00Z', '60 mins', 'error'],
  ['2025-03-06T13:01:00Z', '1 hour', 'error'],
  ['2025-03-07T12:00:00Z', '24 hours', 'error'],
  ['2025-03-07T12:01:00Z', '3/7/25', 'subCopy'],
  // On the clocks of the region, whatever the phone's say.
  ['2025-03-09T03:00:00Z', '3/8/25', 'subCopy'],
  ['3/6/25', '3/6/25', 'error'],
  ['soon', 'soon', 'subCopy'],
])('what ends at %s ends in or on "%s"', (expiry, text, color) => {
  vi.useFakeTimers({ now: Date.parse('2025-03-06T12:00:00Z') });
  expect(getRewardExpiryString(expiry, 'NJ')).toBe(text);
  expect(getExpiryStyling(expiry)).toEqual({ color });
  vi.useRealTimers();
});
