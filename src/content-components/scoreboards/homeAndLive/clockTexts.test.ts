import { expect, test } from 'vitest';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import { getLiveTimeProps } from './clockTexts';

const minute = 60_000;
const added = { regularTimeMilliseconds: 45 * minute, addedTimeMilliseconds: 2 * minute };

test.each([
  ['FootballDetails', { ...added, status: 'FIRST_HALF' }, "1ST HALF · 47'"],
  ['FootballDetails', { ...added, status: 'HALF_TIME' }, 'HALF TIME'],
  ['BasketballDetails', { period: 'Q2', periodRemainingTimeMilliseconds: 0 }, 'HALF TIME'],
  ['BasketballDetails', { period: 'H4', periodRemainingTimeMilliseconds: minute }, 'OT2 1:00'],
  ['AmericanFootballDetails', { currentPeriod: 2, periodRemainingTimeMilliseconds: 0 }, 'HALF TIME'],
  ['AmericanFootballDetails', { currentPeriod: 5, periodRemainingTimeMilliseconds: minute }, 'OT 1:00'],
  ['AmericanFootballDetails', { periodRemainingTimeMilliseconds: 15 * minute }, ''],
  ['IceHockeyDetails', { currentPeriod: 4 }, 'OT'],
  ['TennisDetails', { currentSet: 3 }, '3rd SET'],
  ['TennisDetails', { currentSet: 3, status: 'FINISHED' }, 'FINISHED'],
])('%s %o reads "%s"', (kind, details, time) => {
  expect(getLiveTimeProps({ kind, ...details } as SportDetails).time).toBe(time);
});
