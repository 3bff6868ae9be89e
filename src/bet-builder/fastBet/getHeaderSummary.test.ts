/*
 * Checks both header texts against hand-built states that hold just what the selectors read. The
 * subtitle cases vary how legs are grouped; the title cases vary the error on a wager.
 */
import { expect, test } from 'vitest';
import type { RootState } from '#/store/storeTypes';
import { getHeaderSummarySubtitle, getHeaderSummaryTitle } from './getHeaderSummary';

/**
 * Each argument is the group of one leg, and its position becomes the choice id. An undefined
 * group makes the leg a selection of its own.
 */
const stateOf = (...legGroups: (string | undefined)[]) => {
  const sameGameMulti = { choiceCombinations: legGroups.map((legGroup, id) => ({ choiceId: `${id}`, legGroup })) };
  return { obp: { storeKey: 'global', betCombinations: { global: { sameGameMulti } } } } as unknown as RootState;
};

test('legs of one group are one same game parlay; without any there is nothing to sum up', () => {
  expect(getHeaderSummarySubtitle(stateOf('1', '1', '2', '2', undefined))).toBe('Includes: 2 SGP bets + 1 selection');
  expect(getHeaderSummarySubtitle(stateOf(undefined, undefined))).toBeUndefined();
});

test.each([
  [undefined, '$5'],
  ['MAX_STAKE', '$10'],
])('a wager with the error %s: the bar promises what %s wins', (error, wager) => {
  const parlay = { isSGM: false, betType: 'DOUBLE', choiceCombinations: [], winAvgOdds: undefined };
  // TO_WIN is 20 in both rows, so the error alone turns the title from the entered 5 to the
  // preview stake.
  const entry = { WAGER: { decimal: 5, error }, TO_WIN: { decimal: 20 } };
  const obp = {
    storeKey: 'global',
    selectedChoices: {},
    choices: {},
    betCombinations: { global: { parlay } },
    entryValues: { global: { parlay: entry } },
  };
  // The space after the amount matters: "$10 " isn't found in "$100 wins", where "$10" would be.
  expect(getHeaderSummaryTitle({ obp } as unknown as RootState)).toContain(`${wager} `);
});
