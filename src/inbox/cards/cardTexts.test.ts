/*
 * Checks two pure helpers of the cards with tables of input and expected output: how a state code
 * gets into a link's host, and how the age of a card is worded.
 */
import { expect, test } from 'vitest';
import { getTimestampLabel } from './getTimestampLabel';
import { urlWithStateCode } from './urlWithStateCode';

// The code goes right before the label "sportsbook", in lower case, unless a two-letter label
// stands there. "mysportsbook" is another label, so that link stays as it is.
test.each([
  ['PA', 'https://sportsbook.quorvel.example/live?a=1#b', 'https://pa.sportsbook.quorvel.example/live?a=1#b'],
  ['pa', 'https://account.sportsbook.quorvel.example/', 'https://account.pa.sportsbook.quorvel.example/'],
  ['pa', 'https://nj.sportsbook.quorvel.example/', 'https://nj.sportsbook.quorvel.example/'],
  ['pa', 'https://app.sportsbook.quorvel.example/', 'https://app.pa.sportsbook.quorvel.example/'],
  ['nj', 'HTTPS://Sportsbook.quorvel.example', 'https://sportsbook.quorvel.example/'],
  ['nj', 'https://account.sportsbook.quorvel.example/', 'https://account.nj.sportsbook.quorvel.example/'],
  ['nj', 'https://account.app.sportsbook.quorvel.example/', 'https://account.app.sportsbook.quorvel.example/'],
  ['pa', 'https://mysportsbook.example/', 'https://mysportsbook.example/'],
  ['pa', '/promotions', '/promotions'],
])('in %s, %s leads to %s', (state, link, expected) => {
  expect(urlWithStateCode(link, state)).toBe(expected);
});

/**
 * Built from local parts, a Wednesday at 3:05pm, so the expected weekdays and hours don't depend
 * on the machine's time zone.
 */
const now = new Date(2024, 0, 17, 15, 5).getTime();
const HOUR_IN_S = 3600;

// Half an hour either way truncates to 0 days and reads the same. Seven days still give a weekday;
// eight, or a day ahead, give a date.
test.each([
  [0.5, '30 minutes ago'],
  [-0.5, '30 minutes ago'],
  [24, 'Tue at 3:05pm'],
  [7 * 24, 'Wed at 3:05pm'],
  [8 * 24, 'Jan 9, 2024'],
  [-24, 'Jan 18, 2024'],
])('a card of %s hours ago says %j', (age, expected) => {
  // The card's time goes in as seconds, the current time as milliseconds.
  expect(getTimestampLabel(now / 1000 - age * HOUR_IN_S, now)).toBe(expected);
});
