/*
 * Pins the limits at which a start time changes form: above 1440 minutes a date joins the clock,
 * at 60 the clock gives way to minutes, and below 3 the text is highlighted.
 */
import { expect, test } from 'vitest';
import { getRacingTime, omitTrackCountry } from './racingTime';

/**
 * Has no time zone, so it is read as local time and the expected clock is the same wherever the
 * test runs.
 */
const postTime = '2025-07-04T15:05:00';
test.each([
  [1441, '7/4/2025 3:05 PM', false],
  [61, '3:05 PM', false],
  [60, '60 min', false],
  [3, '03 min', false],
  [2, '02 min', true],
  [-2, '-2 min', true],
])('%i minutes to post', (mtp, localTime, textHighlight) => {
  expect(getRacingTime({ postTime, mtp })).toMatchObject({ localTime, textHighlight });
});

test('a track goes without its country, whose name is one word', () => {
  expect(['USA - Belmont Park', 'Great Britain - Ascot'].map(omitTrackCountry)).toEqual([
    'Belmont Park',
    'Great Britain - Ascot',
  ]);
});
