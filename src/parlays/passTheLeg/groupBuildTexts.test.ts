import { expect, test } from 'vitest';
import { getCreatedText, getLegText } from './groupBuildTexts';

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
  const created = new Date(2026, 0, 5, 12);
  expect(getCreatedText(created.toISOString(), created.getTime() + age)).toBe(text);
});

test('a time that can’t be read is left out', () => {
  expect([undefined, 'soon'].map((time) => getCreatedText(time, Date.now()))).toEqual(['', '']);
});

test('legs are counted in words', () => {
  expect([0, 1, 24, 25].map(getLegText)).toEqual(['0 legs', '1 leg', '24 legs', '25 legs (max)']);
});
