/*
 * Checks which wallets, tokens and adaptive rewards become rewards of a bet, how they are ordered
 * and what they carry. All tests but the last go through mapRewardData by way of one helper, which
 * supplies stake limits of 2 and 5. The feature flags are shared state, set before each test and
 * set again by a test that needs others.
 */
import { beforeEach, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import type { WalletOnWire } from '#/services/documents/implyBets';
import { mapRewardData, type RewardSources } from './mapRewardData';
import { removeIndicators } from './rewardLabels';

// Vitest runs a function returned from this hook as a cleanup; void makes the hook return nothing.
beforeEach(() => void createTestFlags({ VESKO_ENABLE_ADAPTIVE_TOKEN: true }));

/**
 * Passes as a bonus bet unless the details say otherwise: they are spread last.
 */
const bonusBet = (walletId: string, details: Partial<WalletOnWire> = {}): WalletOnWire => ({
  walletId,
  type: 'BONUS_CASH',
  redeemable: false,
  amount: 10,
  label: 'Bonus Bet',
  ...details,
});
/**
 * Each wallet given is applicable by default; a test can override even that, as the sources come
 * last.
 */
const map = (wallets: WalletOnWire[], sources: Partial<RewardSources> = {}) =>
  mapRewardData({
    wallets,
    sweepstakeEnabled: true,
    applicableWallets: wallets.map(({ walletId }) => walletId),
    betMinStake: 2,
    betMaxStake: 5,
    ...sources,
  });

test('bonus bets are listed by expiry, each with the higher of the two minimum stakes', () => {
  const { rewards, ...lists } = map([
    bonusBet('1', { expirationDate: '2030-01-01T12:00:00Z', minStake: 1 }),
    bonusBet('2'),
    bonusBet('3', { expirationDate: '2030-01-01T09:00:00Z', minStake: 3 }),
  ]);
  // Wallet 3 expires at 09:00, wallet 1 at 12:00, and wallet 2 has no date, so it goes last. Kinds
  // without rewards get no list.
  expect(lists).toEqual({ bonusBets: ['3', '1', '2'] });
  // The bet's minimum is 2, so a wallet minimum of 1 is raised to 2 and one of 3 stays.
  expect(rewards).toMatchObject({
    1: { id: '1', type: 'BONUS_BET', balance: 10, restrictions: { minStake: 2 }, expiry: '2030-01-01T12:00:00Z' },
    3: { restrictions: { minStake: 3 } },
  });
});

// Each row breaks one condition. In the first, a minimum of 10 is above the bet's maximum of 5;
// the membership row fails because qvProEnabled is off by default.
test.each([
  ['asks for a higher stake than the bet takes', bonusBet('1', { minStake: 10 }), {}],
  ['can be paid out', bonusBet('1', { redeemable: undefined }), {}],
  ['is for another bet', bonusBet('1'), { applicableWallets: ['2'] }],
  ['is for members', bonusBet('1', { label: 'Bonus %QVP' }), {}],
  ['is a sweepstake entry while none runs', bonusBet('1', { amount: 0.01, label: '%S' }), { sweepstakeEnabled: false }],
])('a wallet is no reward when it %s', (_reason, wallet, sources) => {
  expect(map([wallet], sources)).toEqual({ rewards: {} });
});

test('rewards of the membership never expire, and carry a tag until the exclusivity content replaces it', () => {
  const entry = bonusBet('1', { amount: 0.01, label: 'Entry %S %QVP', expirationDate: '2030-01-01T12:00:00Z' });
  const plain = bonusBet('2', { amount: 0.01, label: 'Entry %S' });
  const { rewards, sweepstakes } = map([entry, plain], { qvProEnabled: true });
  // The date of the first is dropped for its membership marker and the second has none, so they
  // tie and keep the order of their ids.
  expect(sweepstakes).toEqual(['1', '2']);
  expect(rewards[1]).toMatchObject({ expiry: undefined, entitlementTags: ['QVPRO'], exclusivity: { tag: 'QVPRO' } });
  expect(rewards[2]).toMatchObject({ expiry: '', entitlementTags: [], exclusivity: undefined });

  createTestFlags({ VESKO_ENABLE_EXCLUSIVE_REWARD_FRAMEWORK_QV_PRO: true });
  expect(map([entry], { qvProEnabled: true }).rewards[1]?.entitlementTags).toBeUndefined();
});

test('tokens become rewards of their kind, at the price that they give the bet', () => {
  const edgePrice = { trueOdds: { decimalOdds: { decimalOdds: 2.5 } } };
  const boost = { edge: 'PRICE_BOOST', generosity: 25, edgePrice, edgeMaxStake: 50 };
  const eligibleRunners = [{ marketId: '7.1', selectionId: 3 }];
  const { rewards, ...lists } = map([], {
    tokens: {
      '11#4': { ...boost, description: '25% Boost' },
      '11#5': { ...boost, description: '25% Boost' },
      12: { ...boost, inplayRestricted: true },
      13: { ...boost, edge: 'BOOST_BUILDER' },
      14: { edge: 'MONEY_BACK', edgeMaxStake: 20 },
      15: { edge: 'EARLY_WIN', offset: 2, eligibleRunners },
      16: { ...boost, description: 'Boost %U' },
      17: { edge: 'TEASER' },
    },
  });
  // Tokens 16 and 17 are in no list: one is marked as unsupported, the other has an edge that
  // tokenMapper doesn't turn into a reward.
  expect(lists).toEqual({
    profitBoosts: ['11'],
    liveProfitBoosts: ['12'],
    boostBuilders: ['13'],
    noSweatTokens: ['14'],
    earlyWins: ['15'],
  });
  expect(rewards).toMatchObject({
    11: {
      id: 11,
      numberOfTokens: 2,
      type: 'PROFIT_BOOST',
      generosity: 25,
      odds: edgePrice,
      restrictions: { maxStake: 50 },
    },
    12: { numberOfTokens: 1, type: 'LIVE_PROFIT_BOOST' },
    14: { type: 'NO_SWEAT', restrictions: { maxStake: 20 } },
    15: { type: 'EARLY_WIN', offset: 2, eligibleRunners },
  });
});

test('a reward goes by the id that its service has given it, also by one that is no number', () => {
  const boost = { edge: 'PRICE_BOOST', generosity: 25 };
  const { rewards } = map([bonusBet('wal-a'), { ...bonusBet(''), walletId: 7 }], {
    tokens: { 'tok-a#1': boost, 'tok-b#1': boost, '9007199254740993#1': boost },
  });
  // JavaScript puts small whole-number keys such as 7 first and the others in insertion order,
  // here boosts before bonus bets. The longest id is beyond the safe integers, so it must stay
  // text to keep its last digit.
  const ids = Object.values(rewards).map(({ id }) => id);
  expect(ids).toEqual([7, 'tok-a', 'tok-b', '9007199254740993', 'wal-a']);
});

test('an adaptive token needs readable texts', () => {
  const reward = {
    id: '1234#5',
    description: 'Super Token',
    quantity: 3,
    restrictions: [{}, { restrictionType: { stake: { min: 1, max: 9 } } }],
    metadata: { cmsData: '{"betslipName":"Super","group":{"title":"Supers"}}' },
  };
  // The second has texts that can't be parsed and the third holds no reward, so only 1234 is left.
  const applicableRewards = [{ reward }, { reward: { ...reward, id: 6, metadata: { cmsData: '{' } } }, {}];
  expect(map([], { applicableRewards })).toMatchObject({
    adaptiveTokens: ['1234'],
    rewards: {
      1234: {
        id: 1234,
        numberOfTokens: 3,
        restrictions: { minStake: 1, maxStake: 9 },
        content: { betslipName: 'Super', group: { title: 'Supers' } },
      },
    },
  });
  // With the adaptive flag no longer set, the same answer gives nothing.
  createTestFlags();
  expect(map([], { applicableRewards })).toEqual({ rewards: {} });
});

test('no marker leaves half of another behind', () => {
  // The longer marker goes first, leaving "Free %S bet", then the shorter one. The spaces on both
  // sides stay.
  expect(removeIndicators('Free %S%SV bet', '%S', '%SV')).toBe('Free  bet');
});
