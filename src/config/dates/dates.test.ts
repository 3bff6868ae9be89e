import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '#/config/copy/QVLocalisedString';
import {
  buildExpiryString,
  createCountDownString,
  formatAbsoluteDatesAbbreviatedWith24HourCountdown,
  formatSessionTime,
} from './countdowns';
import {
  format12HourDateTime,
  formatAbsoluteDatesAbbreviated,
  formatAbsoluteDatesSlashFormat,
  formatShortDatesSlashFormat,
  formatTimeAndDate,
} from './dateFormats';
import {
  liveTimeToMinAndSecFormat,
  liveTimeToMinFormat,
  liveTimeToMinOrSecFormat,
  soccerLiveTimeToMinFormat,
} from './gameClock';
import { ageOf, isDateTimeInPast, isDateTimeOlderThan24Hrs } from './pastTime';
import { currentIANAForState, getCurrentIANAZoneForState } from './regionZones';

const now = Date.parse('2024-09-08T12:00:00Z');
const inMinutes = (minutes: number) => new Date(now + minutes * 60_000).toISOString();

beforeEach(() => void vi.useFakeTimers({ now, toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['NJ', 'Sat, Dec 31, 11:30 PM ET', '12/31/22', '12/31/2022'],
  ['IL', 'Sat, Dec 31, 10:30 PM CT', '12/31/22', '12/31/2022'],
  ['az', 'Sat, Dec 31, 9:30 PM MT', '12/31/22', '12/31/2022'],
  ['NL', 'Sun, Jan 1, 1:00 AM NT', '1/1/23', '1/1/2023'],
  ['??', 'Sat, Dec 31, 11:30 PM ET', '12/31/22', '12/31/2022'],
])('an instant on the clocks of %s', (region, abbreviated, short, long) => {
  const instant = '2023-01-01T04:30:00Z';
  expect(formatAbsoluteDatesAbbreviated(instant, region)).toBe(abbreviated);
  expect(formatShortDatesSlashFormat(instant, region)).toBe(short);
  expect(formatAbsoluteDatesSlashFormat(instant, region)).toBe(long);
});

test('summer time moves the clock; a missing date is no text', () => {
  expect(formatAbsoluteDatesAbbreviated('2024-03-10T06:59:59Z', 'NJ')).toBe('Sun, Mar 10, 1:59 AM ET');
  expect(formatAbsoluteDatesAbbreviated('2024-03-10T07:00:00Z', 'NJ')).toBe('Sun, Mar 10, 3:00 AM ET');
  expect(formatAbsoluteDatesAbbreviated('2024-03-10T05:00:00Z', 'NJ')).toBe('Sun, Mar 10, 12:00 AM ET');
  expect(formatTimeAndDate('2024-07-04T23:05:00.000Z', 'ON')).toEqual({ date: 'Thu, Jul 4', time: '7:05 PM ET' });
  expect(formatShortDatesSlashFormat('', 'NJ')).toBe('');
  expect(formatAbsoluteDatesAbbreviated(undefined, undefined)).toBe('');
  expect(format12HourDateTime('2024-09-08T17:05:00Z')).toBe('SUN 1:05PM ET');
});

test('the zone for requests is empty for an unknown region, the one for display never', () => {
  expect(currentIANAForState('nj')).toBe('America/New_York');
  expect(currentIANAForState('XX')).toBe('');
  expect(getCurrentIANAZoneForState('XX')).toEqual({ name: 'America/New_York' });
});

test.each([
  [24 * 60, 'Mon, Sep 9, 8:00 AM ET'],
  [23 * 60 + 59, 'STARTS IN 23 HOURS'],
  [119, 'STARTS IN 1 HOUR'],
  [59, 'STARTS IN 59 MINUTES'],
  [1, 'STARTS IN 1 MINUTE'],
  [0, 'Sun, Sep 8, 8:00 AM ET'],
])('%i minutes before the start a card reads %s', (minutes, text) => {
  expect(formatAbsoluteDatesAbbreviatedWith24HourCountdown(inMinutes(minutes), 'NJ')).toBe(text);
});

test('countdowns and session lengths', () => {
  expect(createCountDownString(inMinutes(135.7), 'NJ')).toBe('02:15:42');
  expect(createCountDownString(inMinutes(3 * 24 * 60 + 5), 'NJ')).toBe('3d 00:05:00');
  expect(createCountDownString(inMinutes(-5), 'NJ')).toBe('00:00:00');
  expect(buildExpiryString(inMinutes(309), true)).toEqual({
    expiryText: '05H 09M',
    accessibilityLabel: '5 hours 9 minutes',
  });
  expect(buildExpiryString(inMinutes(5.15), true)).toEqual({
    expiryText: '05M 09S',
    accessibilityLabel: '5 minutes 9 seconds',
  });
  // Callers pass start minus present.
  expect(formatSessionTime(-(26 * 3600 + 65) * 1000)).toBe('26:01:05');
});

test('past times by the device clock', () => {
  expect(isDateTimeOlderThan24Hrs(inMinutes(-25 * 60))).toBe(true);
  expect(isDateTimeOlderThan24Hrs(inMinutes(-23 * 60))).toBe(false);
  expect(isDateTimeOlderThan24Hrs('')).toBe(true);
  expect(isDateTimeInPast(inMinutes(-1))).toBe(true);
  expect(isDateTimeInPast(inMinutes(1))).toBe(false);
  // The second as after the clock was set back.
  expect([now - 5, now + 5].map(ageOf)).toEqual([5, 5]);
});

test('game clocks', () => {
  expect(liveTimeToMinFormat(47 * 60_000 + 59_999)).toBe("47'");
  expect(soccerLiveTimeToMinFormat(45 * 60_000, 0)).toBe("45'");
  expect(soccerLiveTimeToMinFormat(45 * 60_000, 130_000)).toBe("47'");
  expect(liveTimeToMinAndSecFormat(725_000)).toBe('12:05');
  expect(liveTimeToMinOrSecFormat(60_000)).toBe('1:00');
  expect(liveTimeToMinOrSecFormat(59_400)).toBe('59s');
});
