import { expect, test, vi } from 'vitest';
import type { OfferedRewards } from '../../model/betRewards/rewardReducers';
import {
  type BetNowSituation,
  calculateFeesForInsufficientFunds,
  getBetNowDisabledState,
  getIsProfitBoosted,
} from './betNowRules';

vi.mock('#/config/storage/isLocalStorageAvailable', () => ({ isLocalStorageAvailable: () => true }));

const ready: BetNowSituation = {
  isLoggedIn: true,
  shouldDownloadGeoComply: false,
  isGeoComplyLocationVerified: true,
  allBetsHaveRef: true,
  wageredBetCount: 1,
  hasWagerErrorsInBets: false,
  totalToWin: 10,
  winHigherThanTotalCharge: true,
};

test.each<[string, Partial<BetNowSituation>, boolean]>([
  ['a good bet', {}, false],
  ['a guest, whatever they bet', { isLoggedIn: false, wageredBetCount: 0 }, false],
  ['an unknown location', { isGeoComplyLocationVerified: false }, true],
  [
    'one that can be found out',
    { isGeoComplyLocationVerified: false, shouldDownloadGeoComply: true, totalToWin: 0 },
    false,
  ],
  ['a selection without a quote', { allBetsHaveRef: false }, true],
  ['no wager', { wageredBetCount: 0 }, true],
  ['a wager in error beside good ones', { hasWagerErrorsInBets: true }, true],
  ['nothing to win', { totalToWin: 0 }, true],
  ['less to win than it costs', { winHigherThanTotalCharge: false }, true],
])('the button for %s', (_name, change, isDisabled) => {
  expect(getBetNowDisabledState({ ...ready, ...change })).toBe(isDisabled);
});

const field = (decimal: number) => ({ decimal, formattedValue: String(decimal), updatedBy: 'USER' as const });
const rewards = (bonusBetAmount: number): OfferedRewards => ({
  bonusBet: { w1: { id: 'w1', type: 'BONUS_BET', amount: bonusBetAmount } },
  profitBoost: { '77#1': { id: '77#1', type: 'PROFIT_BOOST', amount: 30 } },
});

test.each([
  [10, undefined, 10, 1.5],
  [10, 'w1', 10, 0],
  [10, 'w1', 9.99, 1.5],
  [0, undefined, 10, 0],
])('a wager of %s with reward %s of %s costs a fee of %s', (wager, appliedRewardId, bonusBetAmount, fee) => {
  const bet = { appliedRewardId, betFee: { value: 1.5 } };
  const entryValue = { WAGER: field(wager), TO_WIN: field(wager) };
  expect(calculateFeesForInsufficientFunds([{ bet, entryValue }], rewards(bonusBetAmount))).toBe(fee);
});

test('a boost is known by the beginning of its token’s id', () => {
  const isBoosted = (appliedRewardId: string) => getIsProfitBoosted([{ bet: { appliedRewardId } }], rewards(1));
  expect(['77', 'w1'].map(isBoosted)).toEqual([true, false]);
});
