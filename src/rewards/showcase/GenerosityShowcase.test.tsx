import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { Flag } from '#/config/flags/flag';
import { renderInApp } from '#/testing/renderInApp';
import { rewardsActions } from '../model/rewardsSlice';
import { GenerosityShowcase } from './GenerosityShowcase';

const boost = { id: 5, type: 'PROFIT_BOOST', generosity: 25, numberOfTokens: 3 } as const;
const bonusBet = { id: 6, type: 'BONUS_BET', balance: 10, numberOfTokens: 1 } as const;
const rewardRestrictionMappings = { eventTypes: {}, events: {}, competitions: {}, markets: {} };

const open = (rewards: Omit<Parameters<typeof rewardsActions.setRewards>[0], 'rewardRestrictionMappings'>) =>
  renderInApp(<GenerosityShowcase />, {
    state: rootReducer(undefined, rewardsActions.setRewards({ ...rewards, rewardRestrictionMappings })),
    dependencies: { featureFlags: createTestFlags({ [Flag.FEZZA_REWARDS_HUB_LINK]: true }) },
  });

test('the ribbon counts tokens, not kinds, and leads to the page of rewards', async () => {
  const rewardTypes = { BONUS_BET: { ids: [6], numberOfRewardTokens: 1, totalCashAmount: 10 } };
  const { screen, navigate } = await open({ rewardTokens: { 5: boost, 6: bonusBet }, rewardTypes });
  await expect.element(screen.getByText('4', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('$10.00 in bonus bets')).toBeVisible();
  await screen.getByRole('button').click();
  expect(navigate.mock.lastCall?.[0]).toBe('promotions');
});

test('without any reward there is no ribbon', async () => {
  const { screen } = await open({ rewardTokens: {}, rewardTypes: {} });
  expect(screen.getByRole('button').query()).toBeNull();
});
