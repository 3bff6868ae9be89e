import { expect, test } from 'vitest';
import type { RootState } from '#/store/storeTypes';
import { getHeaderSummarySubtitle } from './getHeaderSummary';

const stateOf = (...legGroups: (string | undefined)[]) => {
  const sameGameMulti = { choiceCombinations: legGroups.map((legGroup, id) => ({ choiceId: `${id}`, legGroup })) };
  return { obp: { storeKey: 'global', betCombinations: { global: { sameGameMulti } } } } as unknown as RootState;
};

test('legs of one group are one same game parlay; without any there is nothing to sum up', () => {
  expect(getHeaderSummarySubtitle(stateOf('1', '1', '2', '2', undefined))).toBe('Includes: 2 SGP bets + 1 selection');
  expect(getHeaderSummarySubtitle(stateOf(undefined, undefined))).toBeUndefined();
});
