import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { isNewEventPage } from './isNewEventPage';

const competitions = (...supportedCompetitions: string[]) => ({ supportedCompetitions });
const off = { isBaseballFlagEnabled: false, isLongTailSportsFlagEnabled: false };

test.each([
  ['no competition', { eventTypeName: 'baseball' }, { isBaseballFlagEnabled: true }, false],
  ['baseball', { eventTypeName: 'baseball', competitionName: 'x' }, { isBaseballFlagEnabled: true }, true],
  [
    'a long-tail sport',
    { eventTypeName: 'tennis', competitionName: 'x' },
    { isLongTailSportsFlagEnabled: true, eventTypeId: EventTypeId.TENNIS },
    true,
  ],
  [
    'a long-tail sport of unknown id',
    { eventTypeName: 'tennis', competitionName: 'x' },
    { isLongTailSportsFlagEnabled: true },
    false,
  ],
  [
    'football in any case',
    { eventTypeName: 'football', competitionName: 'nfc' },
    { americanFootballCompetitions: competitions('NFC') },
    true,
  ],
  [
    'football has no wildcard',
    { eventTypeName: 'football', competitionName: 'nfc' },
    { americanFootballCompetitions: competitions('*') },
    false,
  ],
  [
    'basketball has one',
    { eventTypeName: 'basketball', competitionName: 'x' },
    { basketballCompetitions: competitions('*') },
    true,
  ],
])('new event page: %s', (_name, params, given, expected) => {
  expect(isNewEventPage({ ...off, ...given, params })).toBe(expected);
});
