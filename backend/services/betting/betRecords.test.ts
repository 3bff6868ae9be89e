import { expect, test } from 'vitest';
import type { Bet } from '../../world/book/bookTypes.ts';
import type { RunnerResult } from '../../world/worldTypes.ts';
import { potentialReturnOf } from './betRecords.ts';

test.each<[string, number, (RunnerResult | undefined)[], number]>([
  ['a parlay', 3, [undefined, 'WINNER', undefined], 8],
  ['a parlay with a void leg', 3, [undefined, 'PUSH', undefined], 4],
  ['a round robin with a lost leg', 2, [undefined, 'LOSER', undefined], 4],
])('%s promises what it can still pay', (_name, foldSize, results, dollars) => {
  const legs = results.map((result) => ({ decimalOdds: 2, parts: [{ decimalOdds: 2, result }] }));
  expect(potentialReturnOf({ legs, foldSize, stakePerLine: 100 } as unknown as Bet, undefined)).toBe(dollars);
});
