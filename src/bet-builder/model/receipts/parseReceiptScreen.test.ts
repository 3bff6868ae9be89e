import { expect, test } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import type { ChoiceBetResult } from '#/services/betBuilder/choiceBets';
import { parseReceiptScreen } from './parseReceiptScreen';

const odds = (decimalOdds: number) => ({ decimalDisplayOdds: { decimalOdds } });
/** A bet of 10 dollars that pays 35. */
const bet = (choiceIds: string, fields: Partial<ChoiceBetResult> = {}): ChoiceBetResult => ({
  betReceiptId: `O/${choiceIds}`,
  totalStake: 10,
  totalPotentialWin: 35,
  betPrice: odds(3.5),
  choices: [...choiceIds].map((id) => ({ id })),
  betPlacedTime: '2026-09-08T18:00:00Z',
  ...fields,
});
const bonusBet = (amount: number) => ({ type: 'BONUS_CASH', amount, nonRedeemableAmount: amount });
const sameGame = { betModifiers: ['SGM'] };
const severalGames = { betModifiers: ['SGM', 'SGM_MULTIPLES'] };
const boost = { edgeContexts: [{ generosity: 25 }], originalBetPrice: odds(3) };

test.each<[string, ChoiceBetResult[], object]>([
  [
    'one bet on one choice',
    [bet('a')],
    {
      type: 'Single',
      betId: 'O/a',
      totalWager: '$10.00',
      potentialWinnings: '$25.00',
      potentialPayout: '$35.00',
      placedDate: '9/8/2026',
      betRow: { type: 'ObpStraight', choiceId: 'a' },
      odds: { winAvgOdds: odds(3.5) },
    },
  ],
  [
    'a bonus bet wins all that is paid out',
    [bet('a', { wallets: [bonusBet(10)] })],
    { potentialWinnings: '$35.00', bonusBetAmount: 10, bonusFundsAmount: 0 },
  ],
  [
    'bonus funds are the customer’s money',
    [bet('a', { wallets: [{ type: 'BONUS_CASH', amount: 5 }] })],
    { potentialWinnings: '$25.00', bonusBetAmount: 0, bonusFundsAmount: 5 },
  ],
  [
    'one bet on several choices has a row for each',
    [bet('abc', { ...sameGame, ...boost })],
    {
      type: 'List',
      content: 'SGP',
      betId: 'O/abc',
      totalOdds: odds(3.5),
      originalTotalOdds: odds(3),
      profitBoostAmount: 25,
      profitBoostUsed: false,
      betRows: ['a', 'b', 'c'].map((choiceId) =>
        expect.objectContaining({ type: 'ObpStraight', choiceId, profitBoostAmount: 25 }),
      ),
    },
  ],
  [
    'a boost that grows with the selections has its own name',
    [bet('ab', { edgeContexts: [{ edge: 'BOOST_BUILDER', generosity: 5 }] })],
    { profitBoostAmount: 5, boostType: 'BOOST_BUILDER' },
  ],
  ['of several games', [bet('ab', severalGames)], { content: 'sgmMultiples' }],
  ['each choice from another game', [bet('ab')], { content: 'parlay' }],
  [
    'several singles',
    [bet('a'), bet('b', boost)],
    {
      content: 'straights',
      totalWager: '$20.00',
      profitBoostAmount: 0,
      profitBoostUsed: true,
      betRows: [{ type: 'ObpStraightDetail', betId: 'O/a', toWin: '$25.00' }, { choiceId: 'b' }],
    },
  ],
  [
    'a mixture',
    [bet('a'), bet('ab'), bet('ab', sameGame), bet('abc', severalGames)],
    {
      content: 'mixed',
      betRows: [{}, { type: 'ObpParlay' }, { type: 'ObpSGP' }, { type: 'ObpSGPPlus', numberOfLegs: 3 }],
    },
  ],
  [
    'fees come on top of what the customer pays',
    [bet('a', { betFee: 0.25 }), bet('b', { betFee: 0.5, wallets: [bonusBet(4)] })],
    {
      totalChargeIncludingFee: '$16.75',
      multiBonusBetsUsed: false,
      betRows: [
        { feesDetail: { totalChargeIncludingFee: '$10.25', fees: '$0.25' } },
        { feesDetail: { totalChargeIncludingFee: '$6.50', fees: '$0.50' } },
      ],
    },
  ],
  [
    'several bonus bets',
    [bet('a', { wallets: [bonusBet(1)] }), bet('b', { wallets: [bonusBet(2)] })],
    { multiBonusBetsUsed: true, bonusBetAmount: 3 },
  ],
])('%s', (_name, placed, receipt) => {
  createTestFlags({ [Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112]: true });
  expect(parseReceiptScreen(placed, 'NJ')).toMatchObject(receipt);
});

test('amounts that the service leaves out are not made up', () => {
  createTestFlags();
  expect(parseReceiptScreen([bet('a'), bet('b', { totalStake: undefined })], 'NJ')).toBeUndefined();
});
