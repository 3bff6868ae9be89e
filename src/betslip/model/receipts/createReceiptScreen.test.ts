import { expect, test } from 'vitest';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { BetType } from '#/services/documents/betting';
import { betslipActions, betslipReducer, INITIAL_BETSLIP_STATE } from '../betslipSlice';
import { createReceiptScreen } from './createReceiptScreen';
import { bet, bonusBet, documentOf, leg, odds, type WireResult } from './testPlacements';

function place(result: WireResult[], betTypes: BetType[]) {
  const doc = documentOf({ respCode: 'SUCCESS', result });
  const betDefinitions = betTypes.map((betType, index): BetDefinition => ({ betNo: index + 1, betType }));
  return createReceiptScreen(doc.results, betDefinitions, 'AMERICAN_ODDS');
}

test('a lone straight bet has a receipt of its own', () => {
  const boosted = leg(1, { edgeContexts: [{ edge: 'PRICE_BOOST', generosity: 25 }], options: [{ name: 'Cole' }] });
  const details = { legs: [boosted], originalBetPrice: odds(2.2, 120), betFee: 0.5 };
  expect(place([bet(1, details)], ['SINGLE'])).toMatchObject({
    type: 'Single',
    totalWager: '$10.00',
    betId: 'O/1',
    potentialWinnings: '$15.00',
    potentialPayout: '$25.00',
    totalChargeIncludingFee: '$10.50',
    rewardUsed: { type: 'PROFIT_BOOST', generosity: 25 },
    betRow: {
      type: 'StraightSimple',
      runner: { marketId: '7.1', selectionId: 1 },
      placeBetSelectedPitcher: 'Cole',
      oddsDetails: { runnerDisplayPreviousOdds: '+120', runnerDisplayCurrentOdds: '+150' },
    },
  });
});

const groups = (...legGroups: (string | undefined)[]) =>
  legGroups.map((legGroup, index) => leg(index, legGroup ? { legGroup } : {}));
const teaserLeg = leg(1, { edgeContexts: [{ edge: 'TEASER', offset: 6 }] });
const betPrice = { runnerDisplayPreviousOdds: '', runnerDisplayCurrentOdds: '+500' };
const noPrice = { runnerDisplayPreviousOdds: '', runnerDisplayCurrentOdds: '' };

test.each<[string, Partial<WireResult>, BetType, object]>([
  [
    'parlay',
    { legs: [leg(1), leg(2, { edgeContexts: [{ edge: 'EARLY_WIN' }] })] },
    'DOUBLE',
    {
      content: 'parlay',
      oddsDetails: betPrice,
      betRows: [
        { type: 'StraightSimple', oddsDetails: noPrice, legRewardUsed: undefined },
        { type: 'StraightSimple', oddsDetails: noPrice, legRewardUsed: 'EARLY_WIN' },
      ],
    },
  ],
  ['same game parlay', { legs: groups('a', 'a'), betModifiers: ['PRICE_BOOST', 'SGM'] }, 'DOUBLE', { content: 'SGP' }],
  [
    'same game parlay plus',
    { legs: groups('a', 'a', 'b', undefined, undefined), betModifiers: ['SGM_MULTIPLES'] },
    'FIVEFOLD',
    {
      content: 'sgmMultiples',
      sgpMultiples: { sameGameParlaysCount: 2, selectionCount: 2 },
    },
  ],
  [
    'teaser',
    { legs: [teaserLeg, leg(2)], betModifiers: ['TEASER'] },
    'DOUBLE',
    {
      content: 'singleTeaser',
      oddsDetails: betPrice,
      betRows: [{ type: 'TeaserSimple', edgeContext: { offset: 6 } }, { type: 'TeaserSimple' }],
    },
  ],
  [
    'round robin',
    { legs: [leg(1), leg(2), leg(3), leg(4)], numLines: 4 },
    'TREBLE',
    {
      content: 'roundRobin',
      oddsDetails: noPrice,
      betRows: [{ type: 'RoundRobin', betTypeAsNumber: 3, numberOfLines: 4, oddsDetails: undefined }],
    },
  ],
  ['parlay without a number of lines', { legs: [leg(1), leg(2)], numLines: undefined }, 'DOUBLE', { content: 'mixed' }],
])('a lone %s', (_name, details, betType, expected) => {
  expect(place([bet(1, details)], [betType])).toMatchObject({ type: 'List', betId: 'O/1', ...expected });
});

test('several bets stand in one row each, also one that nobody sent', () => {
  const results = [
    bet(1),
    bet(2, { legs: [teaserLeg, leg(2)], betModifiers: ['TEASER'] }),
    bet(8),
    bet(9, { legs: [leg(1), leg(2)] }),
  ];
  expect(place(results, ['SINGLE', 'DOUBLE'])).toMatchObject({
    content: 'mixed',
    betId: '',
    totalWager: '$40.00',
    potentialPayout: '$100.00',
    totalChargeIncludingFee: undefined,
    oddsDetails: noPrice,
    betRows: [
      { type: 'StraightDetail', toWin: '$15.00', oddsDetails: { runnerDisplayCurrentOdds: '+150' } },
      { type: 'Teaser', marketId: '7.1', edgeContext: { offset: 6 }, oddsDetails: betPrice },
      { type: 'StraightDetail' },
      { type: 'Parlay', numberOfLegs: 2 },
    ],
  });
});

test('the winnings of all bets are the sum of their rows, also with several bonus bets', () => {
  const bonusFunds = { type: 'BONUS_CASH', amount: 4 };
  const wallets = [[bonusBet], [bonusFunds, bonusBet], [bonusFunds]];
  const results = wallets.map((paid, index) => bet(index + 1, { wallets: paid }));
  expect(place(results, ['SINGLE', 'SINGLE', 'SINGLE'])).toMatchObject({
    content: 'straights',
    betRows: [{ toWin: '$25.00' }, { toWin: '$25.00' }, { toWin: '$15.00' }],
    potentialWinnings: '$65.00',
    bonusFundsUsedAmount: 8,
    rewardsUsed: {
      nonBoostedRewards: [{ type: 'BONUS_BET', balance: 20 }],
      boostedRewards: [],
      multipleBonusBetsUsed: true,
    },
  });
});

test('the total charge leaves out what a bonus bet pays', () => {
  const partlyPaid = { totalStake: 39, betFee: 0.5, wallets: [bonusBet] };
  expect(place([bet(1, partlyPaid)], ['SINGLE'])).toMatchObject({ totalChargeIncludingFee: '$29.50' });
  expect(place([bet(1, partlyPaid), bet(2, { betFee: 0.5 })], ['SINGLE', 'SINGLE'])).toMatchObject({
    totalChargeIncludingFee: '$40.00',
    betRows: [{ feesDetail: { totalChargeIncludingFee: '$29.50' } }, {}],
  });
});

test('boosts of different sizes share a record without a size', () => {
  const boosted = (generosity: number) => [leg(1, { edgeContexts: [{ edge: 'PRICE_BOOST', generosity }] })];
  const results = [bet(1, { legs: boosted(25) }), bet(2, { legs: boosted(50) })];
  expect(place(results, ['SINGLE', 'SINGLE'])).toMatchObject({
    rewardsUsed: { boostedRewards: [{ type: 'PROFIT_BOOST' }], nonBoostedRewards: [], multipleBonusBetsUsed: false },
  });
  expect(place(results, ['SINGLE', 'SINGLE'])).not.toHaveProperty('rewardsUsed.boostedRewards.0.generosity');
});

const unreadable = { leg: {}, winOdds: { decimalDisplayOdds: { decimalOdds: '2.5' as unknown as number } } };

test.each([
  ['no results', [], { type: 'List', content: 'straights', totalWager: '$0.00', betId: '', betRows: [] }],
  ['an amount missing', [bet(1, { totalPotentialWin: undefined })], { type: 'List', betRows: [] }],
  ['empty legs', [bet(1, { legs: [{ leg: {} }, { leg: {} }] })], { type: 'List', betRows: [{ type: 'Parlay' }] }],
  ['an unreadable price', [bet(1, { legs: [unreadable] })], { type: 'Single', totalWager: '$10.00', betId: 'O/1' }],
])('a success with %s still ends the placement', (_name, result, expected) => {
  const doc = documentOf({ respCode: 'SUCCESS', result });
  const { placingBetStatus } = betslipReducer(INITIAL_BETSLIP_STATE, betslipActions.placeBetSuccess({ doc }));
  expect(placingBetStatus).toMatchObject({ type: 'Success', receiptScreen: expected });
});
