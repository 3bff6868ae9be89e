/*
 * Checks both halves of the pill logic: which pills are offered, and which one's content shows.
 */
import { expect, test } from 'vitest';
import { choosePill } from './choosePill';
import { pillEnhancer } from './pillEnhancer';

const everywhere = { showLoggedOut: true, showPreLive: true };
/**
 * The last spread wins, so `pill('odds', nowhere)` has both flags false, while `pill('odds')` has
 * both true.
 */
const pill = (id: string, where: Partial<typeof everywhere> = {}) => ({ id, title: id, ...everywhere, ...where });
const nowhere = { showLoggedOut: false, showPreLive: false };
const hasBoxScore = { isBoxScoreAvailable: true };
const hasAll = { isBoxScoreAvailable: true, isPbpAvailable: true };

// In the first row play-by-play is dropped although its data is available, whereas the odds stay
// with the very same flags.
test.each([
  [
    'logged out before the game',
    [pill('odds', nowhere), pill('box-score'), pill('play-by-play', nowhere)],
    hasAll,
    false,
    ['odds', 'box-score'],
  ],
  ['odds keep their place', [pill('box-score'), pill('odds')], hasBoxScore, true, ['box-score', 'odds']],
  ['odds alone are no choice', [pill('odds'), pill('box-score')], {}, true, []],
  ['bets have a tab', [pill('odds'), pill('my-bets'), pill('box-score')], hasBoxScore, true, ['odds', 'box-score']],
  ['no pills', undefined, hasAll, true, []],
])('%s', (_name, pills, eventStatus, hasBegun, expected) => {
  // One value feeds both `hasBegun` and `isUserLoggedIn`, so the table covers two combinations:
  // logged out before the game, and logged in after its start.
  const shown = pillEnhancer({ pills, data: undefined, hasBegun, isUserLoggedIn: hasBegun, eventStatus });
  expect(shown.map(({ id }) => id)).toEqual(expected);
});

test.each([
  ['one that is there before the game', ['box-score'], false, 'box-score'],
  ['one of the game’s course, before it', ['play-by-play', undefined], false, 'odds'],
  ['any, once it has begun', ['play-by-play', 'box-score'], true, 'play-by-play'],
  ['none', [undefined], true, 'odds'],
])('the customer has pressed %s', (_name, wanted, hasBegun, expected) => {
  // Play-by-play lacks `showPreLive`, so before the game it is passed over, the undefined after it
  // is skipped, and the odds remain.
  const pills = [pill('odds'), pill('box-score'), pill('play-by-play', nowhere)];
  expect(choosePill({ wanted, pills, hasBegun })).toBe(expected);
});
