/*
 * Checks which reward is read from a bet of the service, and when an answer for the list of bets
 * counts as empty or as failed. The reward cases run a wire bet through `toMyBetDetails` and look
 * at `appliedReward`, so they cover the mapping along with the choice. Flags affect the outcome;
 * they are set up before each test and again within some.
 */
import { beforeEach, expect, test } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { toMyBetDetails, type WireBet } from './myBetRecords';
import { parseMyBetsResponse } from './myBets';

beforeEach(() => void createTestFlags());

const rewardOf = (bet: Partial<WireBet>) => toMyBetDetails({ betId: '1', ...bet }).appliedReward;
/**
 * Where both amounts are equal, the cases below expect a bonus bet; where the second is 0, no
 * reward.
 */
const paidWith = (amount: number, nonRedeemableAmount: number) => ({
  operationInfo: [{ operationType: 'PLACEMENT', wallets: [{ type: 'BONUS_CASH', amount, nonRedeemableAmount }] }],
});
const earlyWinReward = { offset: 10, legNumber: 2, hasTokenLegTriggered: true };

test.each<[string, Partial<WireBet>, object | undefined]>([
  ['no reward', {}, undefined],
  ['a token before a boost', { features: { betBackReward: { tokenPayout: 5 }, priceBoost: {} } }, { type: 'BET_BACK' }],
  ['a no sweat token before an early win', { features: { moneyBackReward: {}, earlyWinReward } }, { type: 'NO_SWEAT' }],
  [
    'an early win with the outcome of its bet',
    { features: { earlyWinReward }, result: 'WON', isSettled: true },
    { type: 'EARLY_WIN', myBetLegNumber: 2, betResult: 'WON', betIsSettled: true },
  ],
  ['a boost without its size', { features: { priceBoost: {} } }, { type: 'PROFIT_BOOST', generosity: 0 }],
  ['features that name none', { features: {}, ...paidWith(5, 5) }, undefined],
  ['a bonus bet', paidWith(5, 5), { type: 'BONUS_BET', balance: 5 }],
  ['bonus funds', paidWith(5, 0), undefined],
])('%s is read from the bet', (_name, bet, reward) => {
  // An undefined `reward` is compared as it is, so those cases demand that there is none; the
  // others may carry members that the table doesn't list.
  expect(rewardOf(bet)).toEqual(reward && expect.objectContaining(reward));
});

test('only a single is an entry for a sweepstake, and only while there are any', () => {
  const entry = paidWith(0.01, 0.01);
  expect(rewardOf({ ...entry, betType: 'SGL' })).toMatchObject({ type: 'BONUS_BET' });
  // The expectation above has to run before this call: the same single is a bonus bet without the
  // variant and a sweepstake entry with it.
  createTestFlags({ [Multivariant.FEZZA_SWEEP]: {} });
  expect(rewardOf({ ...entry, betType: 'SGL' })).toEqual({ type: 'SWEEPSTAKE' });
  expect(rewardOf({ ...entry, betType: 'DBL' })).toMatchObject({ type: 'BONUS_BET' });
});

test('the service may name the reward itself', () => {
  createTestFlags({ [Flag.VESKO_ENABLE_MY_BETS_SERVICE_REWARD_MAPPING]: true });
  expect(rewardOf({ rewardUsed: { type: 'ADAPTIVE', iconUrl: 'a' } })).toEqual({ type: 'ADAPTIVE', iconUrl: 'a' });
  expect(rewardOf({ features: { moneyBackReward: {} } })).toBeUndefined();
});

test('a customer without bets has an empty list; an answer without a list, or without any bet that can be used, is a failure', () => {
  const parse = (data: object) => parseMyBetsResponse({ data, config: { metaData: { eventId: 123 } } } as never);
  const empty = { bets: [], moreAvailable: false, numberOfMatches: 0 };
  // Both return before the asked-for event 123 is attached, so no `eventId` is expected.
  expect([parse({ numberOfMatches: 0 }), parse({ bets: [], moreAvailable: true })]).toEqual([empty, empty]);
  // The first three have no list and a count other than 0. The last has a list, but its bet lacks
  // a `betId`; 'no list' matches that message as well.
  for (const body of [{}, { numberOfMatches: 3 }, { moreAvailable: true }, { numberOfMatches: 1, bets: [{}] }])
    expect(() => parse(body)).toThrow('no list');
});
