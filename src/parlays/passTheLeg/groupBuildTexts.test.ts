import { afterEach, expect, test, vi } from 'vitest';
import { getCreatedText, getLegText } from './groupBuildTexts';

afterEach(() => void vi.useRealTimers());

const minute = 60_000;
const day = 24 * 60 * minute;

test.each([
  [-minute, 'Just now'],
  [minute - 1, 'Just now'],
  [60 * minute - 1, '59m ago'],
  [day - 1, '23h ago'],
  [7 * day - 1, '6d ago'],
  [7 * day, 'Jan 5'],
])('%i ms after it was started a group build is from "%s"', (age, text) => {
  vi.useFakeTimers({ now: new Date(2026, 0, 5, 12).getTime() + age });
  expect(getCreatedText(new Date(2026, 0, 5, 12).toISOString())).toBe(text);
});

test('a time that can’t be read is left out', () => {
  expect([undefined, 'soon'].map(getCreatedText)).toEqual(['', '']);
});

test('legs are counted in words', () => {
  expect([0, 1, 24, 25].map(getLegText)).toEqual(['0 legs', '1 leg', '24 legs', '25 legs (max)']);
});
