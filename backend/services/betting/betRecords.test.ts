import { expect, test } from 'vitest';
import type { Bet, BetLeg } from '../../world/book/bookTypes.ts';
import type { RunnerResult, World } from '../../world/worldTypes.ts';
import { currentOdds, potentialReturnOf, toBetRecord } from './betRecords.ts';

test.each<[string, number, (RunnerResult | undefined)[], number, Bet['state']?]>([
  ['a parlay', 3, [undefined, 'WINNER', undefined], 8],
  ['a parlay with a void leg', 3, [undefined, 'PUSH', undefined], 4],
  ['a round robin with a lost leg', 2, [undefined, 'LOSER', undefined], 4],
  ['a lost parlay, whose receipt may be still to come,', 3, ['WINNER', 'LOSER', 'WINNER'], 8, 'settled'],
])('%s promises what it can still pay', (_name, foldSize, results, dollars, state = 'open') => {
  const legs = results.map((result) => ({ decimalOdds: 2, parts: [{ decimalOdds: 2, result }] }));
  expect(potentialReturnOf({ legs, foldSize, stakePerLine: 100, state } as unknown as Bet, undefined)).toBe(dollars);
});

test.each<[string, (RunnerResult | undefined)[], number]>([
  ['as placed while nothing is void', ['LOSER', undefined], 6],
  ['without its void leg, as it pays', ['PUSH', 'WINNER'], 3],
  ['as placed when it is void as a whole', ['PUSH', 'PUSH'], 6],
])('a parlay has its price %s', (_name, results, odds) => {
  const legs = [2, 3].map((decimalOdds, index) => ({ decimalOdds, parts: [{ decimalOdds, result: results[index] }] }));
  expect(currentOdds(legs as BetLeg[], 6)).toBe(odds);
});

test('a void bet names its fee, which comes back with the wager', () => {
  const bet = {
    legs: [],
    results: ['PUSH'],
    foldSize: 1,
    state: 'settled',
    stakePerLine: 1_546,
    returned: 1_546,
    fee: 50,
    placedAt: 0,
    payment: { deposit: 1_546, winnings: 0, bonus: 0 },
  };
  const record = toBetRecord({} as World, bet as unknown as Bet, undefined, false);
  expect(record).toMatchObject({ betFee: 0.5, pandl: 15.96, result: 'VOID' });
});
