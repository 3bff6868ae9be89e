import { describe, expect, test } from 'vitest';
import type { Reward } from '#/rewards/model/rewardKinds';
import { isBetFullyCoveredByBonusBet } from '#/rewards/model/selectedReward';
import {
  type BetslipEntry,
  calculateAdditionalFundsRequired,
  calculateFormattedTotalToWin,
  calculateIsWinHigherThanTotalCharge,
  calculateTotalToWin,
  type Funds,
} from '#/betslip/model/selectors/betslipTotals';
import betValidator, { type EntryValue, parlayAndRoundRobinBetTypes } from './betInput';
import { getBoostedOdds, getRunnerDisplayOdds } from './displayOdds';
import { getTeasedAmount } from './getTeasedAmount';
import { formattedStringRoundingUp, totalWagerFormatter } from './money';
import { calculateToWinFrom, calculateWagerFrom } from './toWin';

test.each([
  ['DECIMAL_ODDS', 1.909090909, -110, '1.91'],
  ['DECIMAL_ODDS', 2, undefined, '2.00'],
  ['DECIMAL_ODDS', 0, 150, undefined],
  [undefined, 3.5, 250, '3.50'],
  ['AMERICAN_ODDS', 1.5, -200, '-200'],
  ['AMERICAN_ODDS', 2.5, 150, '+150'],
  ['AMERICAN_ODDS', 2.5, 0, undefined],
] as const)('odds in %s of %s and %s read %s', (displayType, decimalOdds, american, text) => {
  expect(getRunnerDisplayOdds(displayType, decimalOdds, american)).toBe(text);
});

test('a boosted price shows its display odds, never its true odds', () => {
  const odds = { trueOdds: { decimalOdds: { decimalOdds: 3.52 } }, decimalDisplayOdds: { decimalOdds: 3.5 } };
  expect(getBoostedOdds(odds, 'DECIMAL_ODDS')).toBe('3.50');
  expect(getBoostedOdds(undefined, 'DECIMAL_ODDS')).toBeUndefined();
});

test.each([
  [10, 1.91, 1, 9.1],
  // 9.555, and 9.1 at a price of 1.1 times 1.1: doubles pay a cent less.
  [10.5, 1.91, 1, 9.56],
  [50, 1.1 * 1.1, 1, 10.5],
  [25, 1.5, 1, 12.5],
  [5, 3.25, 3, 33.75],
])('a wager of %s at %s on %s lines wins %s', (wager, odds, lines, toWin) => {
  expect(calculateToWinFrom(wager, odds, lines)).toBe(toWin);
});

test.each([
  [10, 2.1, 1, 9.1],
  [1, 1.2, 1, 5],
  [1.1, 2, 1, 1.1],
  [15, 3.25, 3, 2.23],
  [50, 151, 1, 0.34],
  [100, 16 / 11, 1, 220],
  [0.01, 1.33, 1, 0.03],
])('to win %s at %s on %s lines takes %s a line', (toWin, odds, lines, wager) => {
  expect(calculateWagerFrom(toWin, odds, lines)).toBe(wager);
});

test.each([
  ['over', 44.5, 38.5],
  ['under', 44.5, 50.5],
  [undefined, -7.5, -1.5],
  [undefined, 3, 9],
])('six points of a teaser take the line "%s" from %s to %s', (overUnder, currentHandicap, teased) => {
  expect(getTeasedAmount({ teasedOffset: 6, currentHandicap, overUnder })).toBe(teased);
});

test('money reads as whole dollars only where asked', () => {
  expect(formattedStringRoundingUp(1_000_000, true)).toBe('1,000,000');
  expect(formattedStringRoundingUp(1234.5)).toBe('1,234.50');
  expect([20, 1234, 20.5].map(totalWagerFormatter)).toEqual(['20', '1,234', '20.50']);
});

test.each<[string, EntryValue, 'ACTIVE' | 'SUSPENDED' | undefined, boolean, boolean]>([
  ['filled', { WAGER: { decimal: 10 }, TO_WIN: { decimal: 9.1 } }, 'ACTIVE', true, false],
  ['of unknown status', { WAGER: { decimal: 10 }, TO_WIN: { decimal: 9.1 } }, undefined, false, true],
  ['suspended', { WAGER: { decimal: 10, error: 'x' }, TO_WIN: { decimal: 9.1 } }, 'SUSPENDED', false, false],
  ['below a cent', { WAGER: { decimal: 0.005 }, TO_WIN: { decimal: 1 } }, 'ACTIVE', false, false],
  ['with an empty error', { WAGER: { decimal: 1 }, TO_WIN: { decimal: 1, error: '' } }, 'ACTIVE', false, true],
  ['without a to-win', { WAGER: { decimal: 1 } }, 'ACTIVE', false, false],
])('a bet %s', (_name, entryValue, runnerStatus, isPlaceable, isInError) => {
  expect(betValidator.canPlaceBet({ entryValue }, runnerStatus)).toBe(isPlaceable);
  expect(betValidator.isInError({ entryValue }, runnerStatus)).toBe(isInError);
});

test('multiples of 2 to 25 legs are parlays in both spellings', () => {
  expect(parlayAndRoundRobinBetTypes).toHaveLength(48);
  expect(parlayAndRoundRobinBetTypes).not.toContain('SINGLE');
});

describe('totals', () => {
  const funds: Funds = {
    shouldUseBonusFunds: false,
    usedBonusBetAmount: 0,
    cashBalanceWithBonusCash: 20,
    cashBalance: 12,
  };
  const single = (wager: number, toWin: number, fee?: number, reward?: Partial<Reward>): BetslipEntry => ({
    bet: {
      numLines: 1,
      entryValue: { WAGER: { decimal: wager }, TO_WIN: { decimal: toWin } },
      betFee: fee === undefined ? undefined : { value: fee },
      rewardData: reward && { selectedReward: '7', rewards: { 7: reward as Reward } },
    },
  });
  const bets = [single(10, 9.1, 0.5), single(5, 5)];
  const covered = [single(10, 9.1, 0.5, { type: 'BONUS_BET', balance: 10 }), single(5, 5)];

  test.each([
    ['wagers and fee above the balance', bets, funds, 3.5],
    ['with bonus funds', bets, { ...funds, shouldUseBonusFunds: true }, 0],
    ['a bonus bet pays its bet and drops the fee', covered, { ...funds, usedBonusBetAmount: 10 }, 0],
    ['wallets not known yet', bets, { ...funds, cashBalance: undefined }, 0],
    ['binary noise is no missing cent', [single(0.1, 1), single(0.2, 1)], { ...funds, cashBalance: 0.3 }, 0],
  ])('funds required: %s', (_name, entries, available, required) => {
    expect(calculateAdditionalFundsRequired(entries, available)).toBe(required);
  });

  test('a boost replaces the to-win of its bet, unless the wager is in error', () => {
    const boost = {
      type: 'PROFIT_BOOST',
      odds: { trueOdds: { decimalOdds: { decimalOdds: 2.2 } } },
    } as Partial<Reward>;
    const boosted = single(10, 9.1, undefined, boost);
    expect(calculateTotalToWin([boosted, single(5, 5)])).toBeCloseTo(17, 10);
    expect(calculateFormattedTotalToWin([boosted])).toBe('12.00');
    const inError = {
      bet: { ...boosted.bet, entryValue: { WAGER: { decimal: 10, error: 'x' }, TO_WIN: { decimal: 9.1 } } },
    };
    expect(calculateTotalToWin([inError])).toBe(9.1);
  });

  test.each<[string, BetslipEntry[], boolean]>([
    ['no bets', [], false],
    ['a bet that wins less than its fee, beside a good one', [single(0.5, 0.27, 0.5), single(5, 4, 0.5)], true],
    ['small winnings of each, above its own fee', [single(1, 0.6, 0.5), single(1, 0.6, 0.5)], true],
  ])('%s: what is won is above the charge: %s', (_name, entries, isHigher) => {
    expect(calculateIsWinHigherThanTotalCharge(entries)).toBe(isHigher);
  });

  test('a bonus bet covers a wager up to its balance', () => {
    const withWager = (decimal?: number) => ({ ...covered[0]!.bet, entryValue: { WAGER: { decimal } } });
    expect([10, 10.01, undefined].map((wager) => isBetFullyCoveredByBonusBet(withWager(wager)))).toEqual([
      true,
      false,
      false,
    ]);
  });
});
