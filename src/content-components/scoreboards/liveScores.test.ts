import '#/config/copy/QVLocalisedString';
import { expect, test } from 'vitest';
import type { RootState } from '#/store/storeTypes';
import { createGetClockReading } from '#/live/model/clockSelectors';
import {
  createGetCurrentSet,
  createGetIsBoldSets,
  createGetOwnGamesOrLegs,
  createGetOwnScore,
  createGetOwnSets,
  createGetPointsPerPeriod,
} from '#/live/model/scoreSelectors';
import { createGetCurrentBases, createGetIsInPosession } from '#/live/model/situationSelectors';
import { gameClockText } from './gameClockText';
import { scoreDetailsLabel } from './otherSportsAndPlacedBets/ScoreDetails';

const stateWith = (sportDetails?: object) =>
  ({ liveStats: { records: { 7: { eventId: 7, sportDetails } } } }) as unknown as RootState;

const timed = { status: 'IN_PROGRESS', periodRemainingTimeMilliseconds: 605_000 };
const football = { kind: 'AmericanFootballDetails', ...timed };
const basketball = { kind: 'BasketballDetails', ...timed };
const hockey = { kind: 'IceHockeyDetails', ...timed, home: { score: 2 }, away: { score: 2 } };
const soccer = { kind: 'FootballDetails', regularTimeMilliseconds: 2_700_000, addedTimeMilliseconds: 120_000 };
const tennis = { kind: 'TennisDetails', currentSet: 2, status: '' };
const over = { periodRemainingTimeMilliseconds: 0 };

test.each([
  [{ ...football, currentPeriod: 1 }, '1ST QUARTER 10:05', 'Q1 10:05'],
  [{ ...football, currentPeriod: 1, ...over }, 'END OF 1ST QUARTER', 'End of Q1'],
  [{ ...football, currentPeriod: 2, ...over }, 'HALF TIME', 'HT'],
  [{ ...football, currentPeriod: 5 }, 'OVERTIME 10:05', 'OT 10:05'],
  [{ ...basketball, currentPeriod: 2, period: 'H2' }, '2ND HALF 10:05', 'H2 10:05'],
  [{ ...basketball, currentPeriod: 5, period: 'OT' }, 'OVERTIME 10:05', 'OT 10:05'],
  [{ ...basketball, currentPeriod: 3, period: 'H3' }, 'OVERTIME 10:05', 'OT 10:05'],
  [{ ...basketball, period: 'Q2', periodRemainingTimeMilliseconds: undefined }, 'HALF TIME', 'HT'],
  [{ ...hockey, currentPeriod: 3 }, '3RD PERIOD 10:05', '3rd 10:05'],
  [{ ...hockey, currentPeriod: 3, ...over }, 'END OF REGULATION', 'End of 3rd'],
  [{ ...hockey, currentPeriod: 1, ...over }, 'END OF 1ST PERIOD', 'End of 1st'],
  [{ ...soccer, status: 'FIRST_HALF' }, "1ST HALF · 47'", "1st · 47'"],
  [{ ...soccer, status: 'HALF_TIME' }, 'HALF TIME', 'Half time'],
  [tennis, '2ND SET', '2nd set'],
  [{ ...tennis, status: 'RAINDELAY' }, 'RAIN DELAY', 'Rain delay'],
  [{ kind: 'BaseballDetails', currentInning: 11, inningHalf: 'BOTTOM' }, 'BOT 11TH INNING', 'Bot 11th'],
  [{ kind: 'RugbyDetails', timeMilliseconds: 2_850_000 }, "47'", "47'"],
  [{ ...football, currentPeriod: 4, status: 'FINISHED' }, 'FINISHED', 'Finished'],
  [{ kind: 'DartsDetails' }, '', ''],
  [undefined, '', ''],
])('the clock of %o', (sportDetails, full, compact) => {
  const reading = createGetClockReading()(stateWith(sportDetails), { eventId: 7 });
  expect(gameClockText(reading, {})).toBe(full);
  expect(gameClockText(reading, { isCompact: true })).toBe(compact);
});

test('the figures of a side come from its sport; the caller’s record goes first', () => {
  const match = {
    ...tennis,
    serving: 'AWAY',
    home: { points: '40', sets: 1, gamesPerSet: [6, 3] },
    away: { points: '15', sets: 0, gamesPerSet: [4, 5] },
  };
  const state = stateWith(match);
  const home = { eventId: 7, homeOrAway: 'HOME' } as const;
  const away = { eventId: 7, homeOrAway: 'AWAY' } as const;
  expect(createGetOwnScore()(state, home)).toBe('40');
  expect([createGetOwnSets()(state, away), createGetOwnGamesOrLegs()(state, away)]).toEqual(['0', '5']);
  expect([createGetIsBoldSets()(state, home), createGetIsBoldSets()(state, away)]).toEqual([true, false]);
  expect([createGetIsInPosession()(state, home), createGetIsInPosession()(state, away)]).toEqual([false, true]);
  expect(createGetPointsPerPeriod()(state, home)).toEqual([6, 3]);
  expect(createGetCurrentSet()(state, home)).toBe(2);
  expect(createGetCurrentBases()(state, home)).toBeUndefined();

  const baseball = { kind: 'BaseballDetails', home: { runs: 0 }, bases: { first: { loaded: true } } };
  expect(createGetOwnScore()(state, { ...home, sportDetails: baseball })).toBe(0);
  expect(createGetCurrentBases()(state, { ...home, sportDetails: baseball })).toEqual({
    first: { loaded: true },
    second: { loaded: false },
    third: { loaded: false },
  });
});

test('sets and games are read out in the right number', () => {
  expect(scoreDetailsLabel('1', '1', 'game')).toBe('has won 1 set and  has won 1 game ');
  expect(scoreDetailsLabel('2', '3', 'leg')).toBe('has won 2 sets and  has won 3 legs ');
});
