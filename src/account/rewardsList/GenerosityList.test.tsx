import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import { hideBalance } from '#/store/session/sessionActions';
import { GenerosityList } from './GenerosityList';

const atStart = rootReducer(undefined, { type: 'test' });
const state: RootState = {
  ...atStart,
  account: { ...atStart.account, loginStatus: 'LOGGED_IN' },
  rewards: {
    ...atStart.rewards,
    rewardTypes: {
      BET_BACK: { ids: [1], numberOfRewardTokens: 2 },
      OF_ANOTHER_YEAR: { ids: [2], numberOfRewardTokens: 1 },
    },
  },
  wallets: {
    ...atStart.wallets,
    collection: {
      coreAccountWallets: {},
      xSellWallets: {
        USER_CASINO_BONUS: { type: 'USER_CASINO_BONUS', currency: 'USD', balance: 25, description: 'Casino bonus' },
      },
    },
  },
};

test('rewards can be folded away; a casino bonus leads to the casino; all hide with the balance', async () => {
  const { screen, store, navigate, log } = await renderInApp(<GenerosityList moduleName="account" />, {
    state,
    dependencies: { featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText('2 Bet Back Tokens')).toBeVisible();
  expect(screen.getByText(/OF_ANOTHER_YEAR/).elements()).toEqual([]);
  await screen.getByRole('link').click();
  expect(navigate.mock.calls[0]?.[0]).toBe('casino');
  expect(log).toHaveBeenLastCalledWith('Rewards Module Link Clicked', {
    eventCategory: 'sportsbook',
    eventName: 'View All Casino Bonus',
    eventLabel: 'casino',
    module: 'account',
  });

  await screen.getByRole('button', { name: 'Your rewards' }).click();
  expect(screen.getByText('$25.00').query()).toBeNull();
  expect(log).toHaveBeenLastCalledWith(
    'Rewards Module Viewed',
    expect.objectContaining({ isRewardsHidden: 'Your Rewards Collapsed' }),
  );

  store.dispatch(hideBalance(true));
  await expect.poll(() => screen.getByText('Your rewards').query()).toBeNull();
});

test('in the popup they are seen once it is open', async () => {
  const surroundings = { state, dependencies: { featureFlags: createTestFlags() } };
  const closed = await renderInApp(<GenerosityList moduleName="account_panel" />, surroundings);
  expect(closed.log).not.toHaveBeenCalled();
  const open = await renderInApp(<GenerosityList moduleName="account_panel" isOpen />, surroundings);
  await expect.poll(() => open.log.mock.calls).toHaveLength(1);
  for (const status of ['background', 'active'] as const) {
    open.store.dispatch(appStateActions.updateAppState(status));
    await new Promise(requestAnimationFrame);
  }
  expect(open.log).toHaveBeenCalledOnce();
});

test('rewards that come later than the list stay folded until the customer wants them', async () => {
  const { screen, store } = await renderInApp(<GenerosityList moduleName="account" />, {
    state: { ...state, rewards: atStart.rewards },
    dependencies: { featureFlags: createTestFlags() },
  });
  const title = screen.getByRole('button', { name: 'Your rewards' });
  await expect.element(title).toBeVisible();
  store.dispatch(rewardsActions.rewardsFailed());
  await title.click();
  await expect.element(screen.getByText(/can’t be shown right now/)).toBeVisible();
  await title.click();
  store.dispatch(rewardsActions.setRewards({ rewardTypes: state.rewards.rewardTypes }));
  await title.click();
  await expect.element(screen.getByText('2 Bet Back Tokens')).toBeVisible();
});
