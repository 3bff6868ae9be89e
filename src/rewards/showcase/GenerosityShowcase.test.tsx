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

const dependencies = { featureFlags: createTestFlags({ [Flag.FEZZA_REWARDS_HUB_LINK]: true }) };

const start = rootReducer(undefined, { type: 'start' });
const account = { ...start.account, loginStatus: 'LOGGED_IN' } as const;

const open = (rewards: Omit<Parameters<typeof rewardsActions.setRewards>[0], 'rewardRestrictionMappings'>) =>
  renderInApp(<GenerosityShowcase />, {
    state: { ...rootReducer(undefined, rewardsActions.setRewards({ ...rewards, rewardRestrictionMappings })), account },
    dependencies,
  });

test('the ribbon counts tokens, not kinds, and leads to the page of rewards', async () => {
  const rewardTypes = { BONUS_BET: { ids: [6], numberOfRewardTokens: 1, totalCashAmount: 10 } };
  const { screen, navigate } = await open({ rewardTokens: { 5: boost, 6: bonusBet }, rewardTypes });
  await expect.element(screen.getByText('4', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('$10.00 in bonus bets')).toBeVisible();
  await screen.getByRole('button').click();
  expect(navigate.mock.lastCall?.[0]).toBe('promotions');
});

test('the ribbon stands until it is known that there is no reward', async () => {
  const { screen, store } = await renderInApp(<GenerosityShowcase />, {
    state: { account },
    dependencies,
  });
  await expect.element(screen.getByRole('button', { name: 'Your rewards' })).toBeVisible();
  store.dispatch(rewardsActions.setRewards({}));
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
});

test('who isn’t logged in gets the way to the log-in', async () => {
  const { screen, navigate } = await renderInApp(<GenerosityShowcase />, { dependencies });
  await screen.getByRole('button', { name: 'Log in or join to see your rewards' }).click();
  expect(navigate.mock.lastCall?.[0]).toBe('login');
});
