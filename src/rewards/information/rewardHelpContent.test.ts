/*
 * Covers the three sources of a reward's help: the fixed copy of its kind, the running sweepstake
 * campaign and the content of an adaptive token. The first two depend on flags, so those tests set
 * them before asking for the content.
 */
import { expect, test } from 'vitest';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import type { Reward } from '../model/rewardKinds';
import { getRewardHelpModalContent } from './rewardHelpContent';

/**
 * Only the fields these tests need, hence the cast; what is passed as more is laid over them.
 */
const rewardOf = (type: Reward['type'], more = {}) => ({ id: 1, type, numberOfTokens: 1, ...more }) as Reward;
/**
 * The rows stand with second before first on purpose: bullets follow the order of the object and
 * not the names of its keys. The space in the promo code shows that it is encoded for the link.
 */
const campaign = {
  account: { heading: '', amountSingular: '', amount: '' },
  betslip: { label: '', drawer: { sectionHeading: '', rowTitle: '' } },
  rewardHelpModal: { title: 'Win a car', rows: { second: 'Bet', first: 'Wait' } },
  rewardsSheet: { label: '', title: '' },
  tag: '',
  iconName: 'Car',
  staticPromoCode: 'CAR 1',
  pillLabel: '',
};

test.each([
  ['BONUS_BET', /\/rewards-101\/bonus-bets$/],
  ['LIVE_PROFIT_BOOST', /\/rewards-101\/profit-boost$/],
  ['NO_SWEAT', /\/rewards-101\/no-sweat$/],
  ['SWEEPSTAKE', /\/rewards-101\/sweepstake$/],
] as const)('%s is explained in the words of its kind', (type, link) => {
  // With no campaign set, a sweepstake too is explained by the fixed copy.
  createTestFlags();
  const { header, body, educationLink } = getRewardHelpModalContent(rewardOf(type));
  expect(educationLink).toMatch(link);
  expect([header !== '', body.length]).toEqual([true, 3]);
});

test('a running campaign explains its entries and leads to its promotion, if it has one', () => {
  createTestFlags({ [Multivariant.FEZZA_SWEEP]: campaign });
  expect(getRewardHelpModalContent(rewardOf('SWEEPSTAKE'))).toMatchObject({
    icon: 'GenerosityRewards',
    header: 'Win a car',
    body: ['Bet', 'Wait'],
    educationLink: expect.stringMatching(/\/promotions\?promoCode=CAR%201$/),
  });
  // An empty promo code counts as none, so the link falls back to the education page while the
  // campaign goes on.
  createTestFlags({ [Multivariant.FEZZA_SWEEP]: { ...campaign, staticPromoCode: '' } });
  expect(getRewardHelpModalContent(rewardOf('SWEEPSTAKE')).educationLink).toMatch(/sweepstake$/);
});

test('an adaptive token brings its own explanation', () => {
  const group = { title: 'Second chance', iconUrl: 'i', learnMoreUrl: 'https://x.example', howItWorksBullets: ['One'] };
  expect(getRewardHelpModalContent(rewardOf('ADAPTIVE', { content: { group } }))).toEqual({
    icon: 'GenerosityRewards',
    remoteIconUrl: 'i',
    header: 'Second chance',
    body: ['One'],
    educationLink: 'https://x.example',
  });
});
