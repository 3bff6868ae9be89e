import { expect, test } from 'vitest';
import { BetStateId } from '#/store/maths/betInput';
import type { SameGameParlay, Selection } from '../betslipTypes';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from './testBetslipState';
import {
  getFastBetErrorFromBetKey,
  getFastBetHasWager,
  getFastBetKey,
  getNeedsExactPrice,
  getWagersByPlace,
} from './fastBetSelectors';
import { getToWinForParlay, getToWinForSGP } from './previewToWin';

const singles = [singleOf('A-1', { entryValue: wagered(5) }), singleOf('B-1')];
const suspended = { ...openRunner, runnerStatus: 'SUSPENDED' as const };
const betWithOdds = multipleOf(['A-1', 'B-1'], { entryValue: wagered(2) }, 3.5);
const conflict: SameGameParlay = { type: 'CONFLICT', eventId: 7, expanded: false, runnerConflicts: singles[1]!.legs };
const bettable: SameGameParlay = { ...conflict, type: 'BETTABLE', eventId: 8, runnerConflicts: [], betWithOdds };
const single = { id: BetStateId.SINGLE, marketSelectionId: 'A-1' };

test.each([
  ['an empty betslip', {}, undefined, undefined],
  ['one selection, before its first price', { singles: singles.slice(0, 1) }, single, undefined],
  [
    'selections without a common bet',
    { singles, currentBetType: 'STRAIGHT', pricedSelections: singles.map(({ id }) => id) },
    single,
    'conflict',
  ],
  [
    'a selection that was just added to another',
    { singles, currentBetType: 'STRAIGHT', pricedSelections: singles.slice(0, 1).map(({ id }) => id) },
    single,
    undefined,
  ],
  [
    'the first selection that can be bet on',
    { singles, currentBetType: 'STRAIGHT', runners: { 'A-1': suspended } },
    { id: BetStateId.SINGLE, marketSelectionId: 'B-1' },
    'suspended',
  ],
  [
    'the same one until a suspended one that can be bet on again is priced',
    {
      singles,
      currentBetType: 'STRAIGHT',
      pricedSelections: singles.map(({ id }) => id),
      stoppedAtPricing: ['A-1'],
    },
    { id: BetStateId.SINGLE, marketSelectionId: 'B-1' },
    undefined,
  ],
  ['a parlay', { singles, currentBetType: 'PARLAY', parlay: { betWithOdds } }, { id: BetStateId.PARLAY }, undefined],
  [
    'a parlay with a suspended leg',
    { singles, currentBetType: 'PARLAY', parlay: { betWithOdds }, runners: { 'B-1': suspended } },
    { id: BetStateId.PARLAY },
    'suspended',
  ],
  ['a same game parlay without an event', { singles, currentBetType: 'SGP' }, undefined, undefined],
  [
    'selections of one event that exclude each other',
    { singles, currentBetType: 'SGP', sameGameParlay: { 7: conflict } },
    { id: BetStateId.SAME_GAME, eventId: 7 },
    'conflict',
  ],
  [
    'a same game parlay',
    { singles, currentBetType: 'SGP', sameGameParlay: { 8: bettable } },
    { id: BetStateId.SAME_GAME, eventId: 8 },
    undefined,
  ],
  [
    'same game parlays that a selection keeps apart',
    { singles, currentBetType: 'SGP_PLUS' },
    { id: BetStateId.SAME_GAME_MULTIPLE },
    'conflict',
  ],
  [
    'the same game parlay beside a suspended selection',
    {
      singles: [...singles, singleOf('C-1')],
      currentBetType: 'SGP_PLUS',
      sameGameParlay: { 8: bettable },
      stoppedAtPricing: ['C-1'],
      runners: { 'C-1': suspended },
    },
    { id: BetStateId.SAME_GAME, eventId: 8 },
    'suspended',
  ],
] as const)('the closed betslip shows %s', (_case, situation, betKey, error) => {
  const state = stateOf(situation);
  expect(getFastBetKey(state)).toEqual(betKey);
  expect(getFastBetErrorFromBetKey(getFastBetKey(state))(state)).toBe(error);
});

test('wager and winnings are those of the bet on show', () => {
  const state = stateOf({ singles, currentBetType: 'PARLAY', parlay: { betWithOdds } });
  expect([getFastBetHasWager(state), getToWinForParlay(state), getToWinForSGP(state)]).toEqual([true, '$25.00', '']);
  expect(getFastBetHasWager(stateOf({ singles: singles.slice(1) }))).toBe(false);
});

test.each([
  ['SGP', { onAll: 2, inList: 5 }],
  // Without the selection that can't be bet on there is no bet on all.
  ['SGP_PLUS', { onAll: 0, inList: 7 }],
] as const)('the open betslip says where wagers lie (%s)', (currentBetType, wagers) => {
  const stoppedAtPricing = currentBetType === 'SGP' ? [] : ['C-1'];
  const situation = { singles, currentBetType, stoppedAtPricing, sameGameParlay: { 8: bettable } };
  expect(getWagersByPlace(stateOf(situation))).toEqual(wagers);
});

test('a single with a wager keeps its exact price behind a parlay: it may take its place', () => {
  const parlay = { betWithOdds: multipleOf(['A-1', 'B-1'], {}, 3.5) };
  const isNeeded = (first: Selection) =>
    getNeedsExactPrice(stateOf({ singles: [first, singleOf('B-1')], currentBetType: 'PARLAY', parlay }));
  expect([isNeeded(singleOf('A-1', { entryValue: wagered(5) })), isNeeded(singleOf('A-1'))]).toEqual([true, false]);
});
