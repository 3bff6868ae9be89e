import { expect, test } from 'vitest';
import { chooseSearchTips } from './SearchTips';

test.each([
  ['recent searches are enough', { searchTermLength: 2, historyLength: 1 }, undefined],
  ['an idea for who has none', { searchTermLength: 2 }, 'suggestion'],
  ['nothing found', { existingData: [], incomingDataLength: 0 }, 'nothingFound'],
  ['results are there', { existingData: [1] }, undefined],
])('%s', (_case, input, tips) => {
  expect(chooseSearchTips({ searchTermLength: 3, ...input })).toBe(tips);
});
