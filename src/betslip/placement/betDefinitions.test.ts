import { expect, test } from 'vitest';
import type { Bet, BetslipState } from '../model/betslipTypes';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from '../model/selectors/testBetslipState';
import { type BetsToPlace, main, roundRobin, teaser } from './betDefinitions';
import { getWagersKey } from './wantedBets';

test.each([
  ['placed without the leg that had no price', 'ACTIVE', [], false],
  ['refused once a leg that had one is suspended', 'SUSPENDED', [], true],
  ['refused until a selection that was just ticked has its price', 'ACTIVE', ['6-7'], true],
] as const)('round robins with a same game parlay are %s', (_name, runnerStatus, ticked, isIncomplete) => {
  const ids = ['1-7', '2-7', '3-7', '4-7', '5-7'];
  const details: Partial<Bet> = { features: ['SGM_MULTIPLES'], betType: 'DOUBLE', numLines: 3 };
  const double = { ...details, entryValue: wagered(5) };
  const offers: BetslipState['roundRobin']['bets'][] = [
    // Two of the four priced selections are one same game parlay. Nothing says why the fifth had no price.
    {
      TREBLE: multipleOf(ids.slice(0, 4), { ...details, betType: 'TREBLE', numLines: 1 }),
      DOUBLE: multipleOf(ids, double),
    },
    // All together are too long a shot for one bet.
    { DOUBLE: multipleOf(ids, { ...double, missingSelections: ['5-7'] }) },
  ];
  for (const bets of offers) {
    const state = stateOf({
      singles: [...ids, ...ticked].map((id) => singleOf(id)),
      runners: { '1-7': { ...openRunner, runnerStatus }, '5-7': { ...openRunner, runnerStatus: 'SUSPENDED' } },
      roundRobin: { bets },
    });
    expect(roundRobin(state)).toMatchObject({ isIncomplete, betDefinitions: [{ betType: 'DOUBLE' }] });
  }
});

test.each([
  ['can be placed without a selection that nobody can bet on', 'SUSPENDED', false],
  ['wait for their next price once that is open again', 'ACTIVE', true],
] as const)('a teaser and a bet with same game parlays %s', (_name, runnerStatus, isIncomplete) => {
  const bet = multipleOf(['1-7', '2-7'], {
    betType: 'DOUBLE',
    missingSelections: ['3-7'],
    stoppedSelections: ['3-7'],
    entryValue: wagered(5),
  });
  const state = stateOf({
    singles: ['1-7', '2-7', '3-7'].map((id) => singleOf(id)),
    pricedSelections: ['1-7', '2-7', '3-7'],
    runners: { '3-7': { ...openRunner, runnerStatus } },
    sameGameMultiples: { betWithOdds: bet, sameGameParlays: 1, selections: 0 },
    teaser: { isEligible: true, bets: { 1: { groupId: 1, teaserBet: bet, runnerFailures: [], displayLegs: [] } } },
  });
  expect([main(state), teaser(state)]).toMatchObject([{ isIncomplete }, { isIncomplete }]);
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

test('what was promised at the odds of the last pricing is placed at these, the rest at those of the moment', () => {
  const oddsOf = (numerator: number) => ({
    trueOdds: { decimalOdds: { decimalOdds: 1 + numerator }, fractionalOdds: { numerator, denominator: 1 } },
  });
  const reward = { id: 11, type: 'PROFIT_BOOST' as const, generosity: 50, numberOfTokens: 1, odds: oddsOf(6) };
  const details = { entryValue: wagered(5), pricedTrueOdds: oddsOf(4).trueOdds };
  const boosted = { ...details, rewardData: { rewards: { 11: reward }, selectedReward: '11' } };
  const ids = ['1-7', '2-7', '3-7'];
  const doubles = { betType: 'DOUBLE', numLines: 3, entryValue: wagered(5) } as const;
  const state = stateOf({
    singles: ids.map((id) => singleOf(id, id === '1-7' ? boosted : details)),
    runners: Object.fromEntries(ids.map((id) => [id, { ...openRunner, ...oddsOf(2) }])),
    roundRobin: {
      bets: {
        DOUBLE: multipleOf(ids, { ...doubles, features: ['SGM_MULTIPLES'] }, 9),
        TREBLE: multipleOf(ids, { ...doubles, betType: 'TREBLE' }, 9),
      },
      pricedTrueOdds: Object.fromEntries(ids.map((id) => [id, oddsOf(4).trueOdds])),
    },
  });
  const listOdds = ({ betDefinitions }: BetsToPlace) =>
    betDefinitions.map(({ legs }) => legs?.map((leg) => leg.winExpectedOdds?.fractionalOdds?.numerator));
  expect([listOdds(main(state)), listOdds(roundRobin(state))]).toEqual([
    [[4], [2], [2]],
    [
      [4, 4, 4],
      [2, 2, 2],
    ],
  ]);
});

test('of several tokens alike, it is the same bet with any', () => {
  const keyWith = (walletId: string) => getWagersKey([{ betNo: 1, wallets: [{ walletId, type: 'NO_SWEAT' }] }]);
  expect(keyWith('14#2')).toBe(keyWith('14#1'));
});
