/*
 * Renders the rewards container in the app's test setup and checks what a customer sees for
 * several store states. The states come from the real root reducer and the rewards actions, so the
 * tests cover reducer, selectors and components together. The last test also follows a click
 * through to navigation and logging.
 */
import { expect, test } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { rewardsActions } from '../model/rewardsSlice';
import { RewardsContainer } from './RewardsContainer';

/**
 * Running the reducer on `undefined` yields the initial state, which serves as the visitor's.
 */
const start = rootReducer(undefined, { type: 'start' });
/**
 * A copy, so `start` stays logged out for the visitor's row.
 */
const customer = { ...start, account: { ...start.account, loginStatus: 'LOGGED_IN' as const } };
const open = (state: RootState) =>
  renderInApp(<RewardsContainer />, { state, dependencies: { featureFlags: createTestFlags() } });

// The first item of a row is the test's name, the second the state, the third a text that must
// show up.
test.each([
  ['a visitor is led to the log-in', start, 'Log in or join to see your rewards'],
  ['rewards that can’t be had', rootReducer(customer, rewardsActions.rewardsFailed()), 'Try again'],
  ['a customer without any', rootReducer(customer, rewardsActions.setRewards({})), 'No rewards right now'],
])('%s', async (_who, state, text) => {
  const { screen } = await open(state);
  await expect.element(screen.getByText(text, { exact: false })).toBeVisible();
});

test('rewards and a casino bonus stand side by side, counted together, each with what it is good for', async () => {
  // Three tokens of $12.50 make the total of 37.5.
  const state = rootReducer(
    customer,
    rewardsActions.setRewards({
      rewardTokens: { 5: { id: 5, type: 'BONUS_BET', balance: 12.5, numberOfTokens: 3 } },
      rewardTypes: { BONUS_BET: { ids: [5], numberOfRewardTokens: 3, totalCashAmount: 37.5 } },
    }),
  );
  const casinoBonus = { type: 'USER_CASINO_BONUS', currency: 'USD', balance: 25, description: 'Casino bonus' };
  const wallets = {
    ...state.wallets,
    collection: { coreAccountWallets: {}, xSellWallets: { USER_CASINO_BONUS: casinoBonus } },
  };
  const { screen, navigate, log } = await open({ ...state, wallets });
  // Three tokens and one casino bonus make 4, though they fill two cards.
  await expect.element(screen.getByLabelText('Rewards available: 4')).toBeVisible();
  await expect.element(screen.getByLabelText('$37.50 in bonus bets')).toBeVisible();
  await expect.element(screen.getByLabelText('3 times $12.50 Bonus Bet')).toBeVisible();
  await expect.element(screen.getByText('Use it on eligible casino games')).toBeInTheDocument();

  await screen.getByRole('link', { name: 'Play Casino' }).click();
  expect(navigate.mock.lastCall?.[0]).toBe('casino');
  // A wallet has no id, so the click is logged with `null`.
  expect(log).toHaveBeenCalledWith('Your Rewards CTA Clicked', expect.objectContaining({ rewardId: null }));
});
