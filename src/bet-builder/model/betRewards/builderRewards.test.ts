import { expect, test } from 'vitest';
import {
  type ObpBetReward,
  getOBPAvailableRewardsCount,
  getOBPRewardDisplayValue,
  isOBPRewardDisabled,
} from './builderRewards';

const available = { status: 'AVAILABLE', numberOfTokens: 1, numberOfTokensInUse: 0 } as const;
const boost: ObpBetReward = { ...available, id: '1', type: 'PROFIT_BOOST', amount: 30, numberOfTokens: 3 };
const bonusBet: ObpBetReward = { ...available, id: '2', type: 'BONUS_BET', amount: 25 };
const applied = { status: 'APPLIED' } as const;

test('rewards count as long as there is one left to use', () => {
  const usedUp = { ...boost, numberOfTokensInUse: 1 };
  expect(getOBPAvailableRewardsCount([usedUp, bonusBet, { ...bonusBet, ...applied }])).toBe(3);
  expect(getOBPAvailableRewardsCount([{ ...boost, status: 'DISABLED' }])).toBe(0);
});

test.each([
  ['an applied bonus bet is worth what the wager takes of it', { ...bonusBet, ...applied }, 10.5, '$10.50', false],
  ['and never more than itself', { ...bonusBet, ...applied }, 40, '$25', false],
  ['any other is worth all of it', bonusBet, 10, '$25', false],
  ['one on another bet is out of reach', { ...bonusBet, status: 'APPLIED_TO_OTHER' as const }, 10, '$25', true],
  ['a boost needs a wager', boost, 0, '30%', true],
  ['as far as it is known', boost, undefined, '30%', false],
  ['and a token', { ...boost, numberOfTokensInUse: 3 }, 10, '30%', true],
  ['but can be taken off without', { ...boost, ...applied }, 0, '30%', false],
])('%s', (_name, reward, wager, value, isDisabled) => {
  expect([getOBPRewardDisplayValue(reward, wager), isOBPRewardDisabled(reward, wager)]).toEqual([value, isDisabled]);
});
