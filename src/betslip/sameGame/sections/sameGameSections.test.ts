/*
 * Checks the three lists of rows built from same game parlays: one parlay alone, the legs of a bet
 * on several games, and the section that offers each parlay by itself. Each case builds a betslip
 * state, runs the selectors on it and compares the rows as short drawn strings, so that breaks in
 * the joining line can be read directly.
 */
import { expect, test } from 'vitest';
import type { BetslipState, SameGameParlay } from '../../model/betslipTypes';
import { multipleOf, singleOf, stateOf } from '../../model/selectors/testBetslipState';
import type { BetslipItem } from '../../screen/sections/betslipItem';
import { getSameGameParlayItems } from './useSameGameParlaySection';
import { getSameGameParlayPlusItems } from './useSameGameParlayPlusSection';
import { getSgpExpanderItems } from './useSgpExpanderSection';

/**
 * An id such as 'a-1' gives a leg on market a, which is why the drawn rows show only 'a'.
 */
const legsOf = (ids: readonly string[]) => ids.flatMap((id) => singleOf(id).legs);

/**
 * Without ids the parlay consists of conflicts alone and has no betWithOdds; with ids it can be
 * bet on and may still carry conflicts.
 */
function parlayOf(eventId: number, ids: readonly string[], conflicts: readonly string[] = []): SameGameParlay {
  const runnerConflicts = legsOf(conflicts);
  return ids.length > 0
    ? { type: 'BETTABLE', eventId, expanded: false, runnerConflicts, betWithOdds: multipleOf(ids, {}, 3) }
    : { type: 'CONFLICT', eventId, expanded: false, runnerConflicts };
}

/** A list as the customer sees it: "|" before a row comes from above, after it goes on below. */
function draw(items: readonly BetslipItem[]): string[] {
  const line = (isDrawn: boolean) => (isDrawn ? '|' : ' ');
  // Row types not named here are dropped, so spacing and labels never appear in the expected lists
  // and at(-1) is the last drawn row.
  return items.flatMap((item) => {
    switch (item.type) {
      case 'SameGameParlayDetails':
        return `game ${item.eventId}: ${item.noOfLegs}${item.isPriced ? ' priced' : ''}`;
      case 'SameGameParlayPlusDetails':
        return `${line(item.showTopLine)}game ${item.eventId}${line(item.showBottomLine)}`;
      case 'SameGameParlayRunner':
        return `${line(item.showTopJoiningLine)}${item.marketId}${line(item.showBottomJoiningLine)}`;
      case 'ParlayRunner':
        return `${line(item.showTopJoiningLine)}${item.runner.marketId}${line(item.showBottomJoiningLine)}`;
      case 'JoiningSeparator':
        return `--${line(item.showJoiningLine)}`;
      case 'ConflictsCell':
        return 'conflict:';
      case 'SameGameParlayRunnerConflict':
        return `x ${item.marketId}`;
      case 'SameGameParlayInputs':
        return 'wager';
      case 'BetFeeRow':
        return `fee ${item.betFee.value}`;
      case 'SameGameParlayExpanderHeader':
        return 'header';
      default:
        return [];
    }
  });
}

/** "game 1: 2, a" */
const rowsOf = (...parts: readonly string[]) => parts.flatMap((part) => part.split(', '));

/**
 * All three selectors read the same state, so a case can also prove that the other lists stay
 * empty.
 */
function show(sameGameParlay: BetslipState['sameGameParlay'], betslip: Parameters<typeof stateOf>[0] = {}) {
  const state = stateOf({ sameGameParlay, ...betslip });
  return {
    plain: draw(getSameGameParlayItems(state)),
    plus: draw(getSameGameParlayPlusItems(state)),
    expander: draw(getSgpExpanderItems(state)),
  };
}

// The count comes from the legs when there is a bet, otherwise from the conflicts: two legs and
// one conflict read "2 priced", two conflicts alone read "2". The line ends at the last leg and
// doesn't run into the conflicts.
test.each([
  ['priced', parlayOf(7, ['a-1', 'b-1', 'c-1']), ['game 7: 3 priced', ' a|', '|b|', '|c ']],
  ['in conflict', parlayOf(7, [], ['a-1', 'a-2']), ['game 7: 2', 'conflict:', 'x a', 'x a']],
  [
    'with a selection too many',
    parlayOf(7, ['a-1', 'b-1'], ['c-1']),
    ['game 7: 2 priced', ' a|', '|b ', 'conflict:', 'x c'],
  ],
])('a same game parlay %s stands by itself', (_name, parlay, rows) => {
  expect(show({ 7: parlay })).toEqual({ plain: rows, plus: [], expander: [] });
});

// Game 2 is picked although game 1 comes first in the record.
test('the selections that keep the bet from being made are shown before a parlay that is fine', () => {
  expect(show({ 1: parlayOf(1, ['a-1', 'b-1']), 2: parlayOf(2, [], ['c-1', 'c-2']) }).plain[0]).toBe('game 2: 2');
});

/**
 * The combination with a legGroup stands for a same game parlay and yields no single; each name
 * passed in becomes one, so plusOf('e') adds the leg e.
 */
const plusOf = (...singles: string[]): Parameters<typeof stateOf>[0] => ({
  sameGameMultiples: {
    betCombination: {
      rewardData: { rewards: {} },
      legCombinations: [
        { runners: [{ marketId: 'a', selectionId: 1 }], legGroup: 'SGM-1' },
        ...singles.map((marketId) => ({ runners: [{ marketId, selectionId: 1 }] })),
      ],
    },
  },
});

// With a single after the games, the line runs through both separators down to e. Without one, it
// ends at d, the last leg of the last game.
test('one line joins the legs of a bet on several games, and ends at selections that exclude each other', () => {
  const [first, second] = [parlayOf(1, ['a-1', 'b-1']), parlayOf(2, ['c-1', 'd-1'])];
  expect(show({ 1: first, 2: second }, plusOf('e')).plus).toEqual(
    rowsOf(' game 1|, |a|, |b|, --|', '|game 2|, |c|, |d|, --|, |e '),
  );
  expect(show({ 1: first, 2: second }, plusOf()).plus.at(-1)).toBe('|d ');
  // Game 1 has no legs here, so no line leaves its heading or crosses the separator, and game 2
  // starts a new line.
  const inConflict = parlayOf(1, [], ['a-1', 'a-2']);
  expect(show({ 1: inConflict, 2: second }, plusOf()).plus).toEqual(
    rowsOf(' game 1 , conflict:, x a, x a, -- ', ' game 2|, |c|, |d '),
  );
});

// There are no combinations in this state, so the singles are compared with the parlay: a, b and
// the conflict c belong to game 1 and d remains. No line reaches d, because the game above it ends
// in a conflict.
test('until the bet on several games has a price, what belongs to no same game parlay is a leg of its own', () => {
  const singles = ['a-1', 'b-1', 'c-1', 'd-1'].map((id) => singleOf(id));
  const parlay = parlayOf(1, ['a-1', 'b-1'], ['c-1']);
  expect(show({ 1: parlay }, { singles, currentBetType: 'SGP_PLUS' }).plus.at(-1)).toBe(' d ');
});

test('beside it each same game parlay can be bet on by itself, once the section is unfolded', () => {
  const parlays = { 1: parlayOf(1, ['a-1', 'b-1']), 2: parlayOf(2, [], ['c-1', 'c-2']) };
  // The fee is set on the fixture before the state is built, so that the unfolded list has a fee
  // row to show.
  if (parlays[1].betWithOdds) parlays[1].betWithOdds.bet.betFee = { value: 0.5 };
  expect(show(parlays, plusOf()).expander).toEqual(['header']);
  // Unfolded, the legs have no joining lines, since each parlay is a bet of its own here. Game 2
  // has only conflicts and so gets neither wager nor fee.
  const betslipExpanders = { sgpExpanded: true, straightsExpanded: false, trendingLegsExpanded: false };
  expect(show(parlays, { ...plusOf(), betslipExpanders }).expander).toEqual(
    rowsOf('header, game 1: 2 priced,  a ,  b , wager, fee 0.5', 'game 2: 2, conflict:, x c, x c'),
  );
});
