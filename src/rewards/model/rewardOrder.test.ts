import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { rewardAnnotationCopy } from '../sheet/rewardAnnotation';
import type { Reward } from './rewardKinds';
import { orderRewardTokens, selectSortedRewardTokens, withRewardIds } from './rewardOrder';

createTestFlags();

const reward = (id: number, expiry?: string, more: Partial<Reward> = {}) =>
  ({ id, type: 'BONUS_BET', balance: 5, numberOfTokens: 1, expiry, ...more }) as Reward;
const idsOf = (rewards: readonly Reward[]) => rewards.map(({ id }) => id);

const third = reward(3, '2026-05-03T00:00:00Z');
const endless = reward(4);
const first = reward(1, '2026-05-01T00:00:00Z');
const forMembers = reward(2, '2026-05-09T00:00:00Z', { entitlementTags: ['QVPRO'] });
const exclusive = reward(5, '2026-05-10T00:00:00Z', { exclusivity: { tag: 'PRO' } });

test('what ends first stands first, after what is for members while there is a membership', () => {
  expect(idsOf(orderRewardTokens([third, endless, first]))).toEqual([1, 3, 4]);
  const state = { rewards: { rewardTokens: { 1: first, 2: forMembers, 3: third, 5: exclusive } } } as never;
  expect(idsOf(selectSortedRewardTokens(state, false))).toEqual([1, 3, 2, 5]);
  expect(idsOf(selectSortedRewardTokens(state, true))).toEqual([2, 5, 1, 3]);
});

test('a reward is found by its id with or without a suffix', () => {
  expect(idsOf(withRewardIds([first, third], ['3#a', 7, '1']))).toEqual([1, 3]);
});

test.each([
  [first, { copy: 'Bonus Bet available', copyValue: '$5', expiryDate: '04/30/26', expiryDateColor: 'subCopy' }],
  [
    reward(5, '2026-04-20T10:30:00Z', { type: 'PROFIT_BOOST', generosity: 30 }),
    { copy: 'Profit Boost available', copyValue: '30%', expiryDateColor: 'error' },
  ],
  [reward(6, undefined, { type: 'BET_BACK' }), { copyValue: '', subCopy: expect.any(String), expiryDate: undefined }],
  [
    reward(7, undefined, { type: 'ADAPTIVE', content: { group: { title: 'Second Chance' } } }),
    { copy: 'Second Chances' },
  ],
])('the line on a reward says what it is, its worth and its end', (shown, expected) => {
  vi.useFakeTimers({ now: Date.parse('2026-04-20T10:00:00Z') });
  expect(rewardAnnotationCopy([shown], undefined)).toMatchObject(expected);
  vi.useRealTimers();
});
