import { expect, test } from 'vitest';
import type { Bet } from '../model/betslipTypes';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from '../model/selectors/testBetslipState';
import { main, roundRobin } from './betDefinitions';

test.each([
  ['placed without the leg that had no price', 'ACTIVE', false],
  ['refused once a leg that had one is suspended', 'SUSPENDED', true],
] as const)('round robins with a same game parlay are %s', (_name, runnerStatus, isIncomplete) => {
  const ids = ['1-7', '2-7', '3-7', '4-7', '5-7'];
  const details: Partial<Bet> = { features: ['SGM_MULTIPLES'], betType: 'DOUBLE', numLines: 3 };
  const state = stateOf({
    singles: ids.map((id) => singleOf(id)),
    runners: { '1-7': { ...openRunner, runnerStatus }, '5-7': { ...openRunner, runnerStatus: 'SUSPENDED' } },
    roundRobin: {
      bets: {
        // Two of the four priced selections are one same game parlay.
        TREBLE: multipleOf(ids.slice(0, 4), { ...details, betType: 'TREBLE', numLines: 1 }),
        DOUBLE: multipleOf(ids, { ...details, entryValue: wagered(5) }),
      },
    },
  });
  expect(roundRobin(state)).toMatchObject({ isIncomplete, betDefinitions: [{ betType: 'DOUBLE' }] });
});

test('bets with the same kind of token take one each', () => {
  const details: Partial<Bet> = {
    entryValue: wagered(5),
    offers: ['11#4', '11#5'].map((tokenId) => ({ edge: 'PRICE_BOOST', tokenId })),
    rewardData: {
      rewards: { 11: { id: 11, type: 'PROFIT_BOOST', generosity: 25, numberOfTokens: 2 } },
      selectedReward: '11',
    },
  };
  const { betDefinitions } = main(stateOf({ singles: [singleOf('1-7', details), singleOf('2-7', details)] }));
  expect(betDefinitions.map(({ legs }) => legs?.[0]?.edgeContexts?.[0]?.tokenId)).toEqual(['11#4', '11#5']);
});

test('a boosted single is placed at the odds that its boost was made for, a plain one at those of the moment', () => {
  const oddsOf = (decimalOdds: number) => ({ trueOdds: { decimalOdds: { decimalOdds } } });
  const reward = { id: 11, type: 'PROFIT_BOOST' as const, generosity: 30, numberOfTokens: 1, odds: oddsOf(2.3) };
  const details = { entryValue: wagered(5), pricedTrueOdds: oddsOf(2).trueOdds };
  const boosted = { ...details, rewardData: { rewards: { 11: reward }, selectedReward: '11' } };
  const fallen = { ...openRunner, ...oddsOf(1.6) };
  const singles = [singleOf('1-7', boosted), singleOf('2-7', details)];
  const { betDefinitions } = main(stateOf({ singles, runners: { '1-7': fallen, '2-7': fallen } }));
  expect(betDefinitions.map(({ winExpectedOdds }) => winExpectedOdds)).toEqual([oddsOf(2), oddsOf(1.6)]);
});
