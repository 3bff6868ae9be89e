import { expect, test } from 'vitest';
import { parseSearchResponse } from '#/services/search/searchDocuments';
import { findSelectedResult } from './findSelectedResult';

const result = (resultId: number, ...marketIds: string[]) => ({ resultId, display: [{}, { rows: [{ marketIds }] }] });
const response = { results: [result(1, 'a', 'b'), result(2, 'b'), result(3)] };
const answer = parseSearchResponse({ data: { response } });

test.each([
  ['a', 1],
  ['b', 2],
  ['c', undefined],
])('a bet on market %s is one on result %s', (marketId, position) => {
  expect(findSelectedResult(answer, marketId)?.position).toBe(position);
});
