/*
 * Checks the plain functions that turn live details into text and values for market rows, without
 * rendering anything. The fixtures cover a sport with sets, one with a single score and one with
 * batters and pitchers. Many cases turn on the event's name: "Ash v Oak" has Ash at home, while
 * "Ash @ Oak" has Ash away.
 */
import { expect, test } from 'vitest';
import { describeCompetitor, describeCurrentSet, describeScoreline } from './homeAndLive/competitorRows';
import { getCurrentBatterOrPitcher, getCurrentBatterOrPitcherName } from './currentPlayer';

/**
 * The away side serves and leads 5 to 3 in the second set, while home has won the first and leads
 * on points.
 */
const tennis = {
  kind: 'TennisDetails',
  serving: 'AWAY',
  currentSet: 2,
  status: '',
  home: { points: '40', sets: 1, gamesPerSet: [6, 3] },
  away: { points: '15', sets: 0, gamesPerSet: [4, 5] },
};
const soccer = { kind: 'FootballDetails', status: 'FIRST_HALF', home: { score: 0 }, away: { score: 2 } };
/**
 * Home has both a batter and a pitcher, away just a pitcher, so the order of preference can be
 * seen.
 */
const baseball = {
  kind: 'BaseballDetails',
  status: 'IN_PROGRESS',
  home: { runs: 3, batter: { name: 'Bo Ray' }, pitcher: { name: 'Al Fox' } },
  away: { runs: 0, pitcher: { name: 'Cy Lim' } },
};

test('a side’s row says how it stands; other rows say nothing', () => {
  const match = 'Ash v Oak';
  // Ash is home: 3 games in the current set, then 40 points.
  expect(describeCompetitor('Ash', { name: match, sportDetails: tennis })).toMatchObject({
    scoreList: ['3', '40'],
    hasPossession: false,
  });
  expect(describeCompetitor('Oak', { name: match, sportDetails: tennis })).toMatchObject({
    scoreList: ['5', '15'],
    hasPossession: true,
  });
  // An event that names the away side first.
  expect(describeCompetitor('Ash', { name: 'Ash @ Oak', sportDetails: baseball })).toMatchObject({ scoreList: [0] });
  // A row that names neither side gets nothing, and so does any row when the event's name doesn't
  // hold two sides.
  expect(describeCompetitor('Over 3.5', { name: match, sportDetails: tennis })).toBeUndefined();
  expect(describeCompetitor('Ash', { name: 'Ash', sportDetails: tennis })).toBeUndefined();
  const upcoming = { name: match, awayPitcherName: 'Di Roe', homePitcherName: 'Cy Lim' };
  // This pins the kind of player and that a name is there, not which name.
  expect(describeCompetitor('Ash', upcoming)?.currentPlayer).toEqual({ type: 'PITCHER', name: expect.any(String) });
  // Nobody has said yet how it stands: an empty cell keeps the score's place.
  const awaited = describeCompetitor('Ash', { name: match, isScoreAwaited: true });
  // The cell must exist but be blank once trimmed; the next case, without the flag, has no list at
  // all.
  expect(awaited?.scoreList?.map((score) => String(score).trim())).toEqual(['']);
  expect(describeCompetitor('Ash', { name: match })?.scoreList).toBeUndefined();
  // The end of the match takes away both the serve mark and the current score, though the details
  // still name Oak as serving.
  const finished = { ...tennis, status: 'FINISHED' };
  expect(describeCompetitor('Oak', { name: match, sportDetails: finished })).toMatchObject({
    hasPossession: false,
    showCurrentScore: false,
  });
});

test('the line above a market says what its rows don’t', () => {
  // The numbers follow the order of the names, so the same 0 and 2 turn round with "@". With the
  // last argument true, soccer has nothing to add, while tennis still gives its sets.
  expect(describeScoreline('Ash v Oak', soccer, false)).toBe('0 - 2');
  expect(describeScoreline('Ash @ Oak', soccer, false)).toBe('2 - 0');
  expect(describeScoreline('Ash v Oak', soccer, true)).toBeUndefined();
  expect(describeScoreline('Ash v Oak', tennis, true)).toBe('1 - 0');
  expect(describeCurrentSet('Ash @ Oak', tennis)).toBe('5 - 3');
  expect(describeCurrentSet('Ash v Oak', soccer)).toBeUndefined();
});

test('a batter goes before the pitcher; before the game the expected pitcher is named', () => {
  expect(getCurrentBatterOrPitcher(baseball, 'HOME')).toEqual({ type: 'BATTER', name: 'Bo Ray' });
  expect(getCurrentBatterOrPitcher(baseball, 'AWAY')).toEqual({ type: 'PITCHER', name: 'Cy Lim' });
  expect(getCurrentBatterOrPitcher(baseball, undefined)).toBeUndefined();
  expect(getCurrentBatterOrPitcher(tennis, 'HOME')).toBeUndefined();
  const expected = { type: 'PITCHER', name: 'Di Roe' };
  // The expected pitcher also stands in when there are no details yet. With details, false as the
  // second argument keeps him, and true lets the batter take over.
  expect(getCurrentBatterOrPitcherName(undefined, true, 'HOME', 'Di Roe')).toEqual(expected);
  expect(getCurrentBatterOrPitcherName(baseball, false, 'HOME', 'Di Roe')).toEqual(expected);
  expect(getCurrentBatterOrPitcherName(baseball, true, 'HOME', 'Di Roe')).toMatchObject({ type: 'BATTER' });
  expect(getCurrentBatterOrPitcherName(undefined, true, 'HOME', undefined)).toBeUndefined();
});
