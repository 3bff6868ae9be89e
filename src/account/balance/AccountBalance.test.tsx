import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { QVBottomSheetModalProvider } from '#/design-system/sportsbook';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { getWallet } from '#/store/session/sessionSelectors';
import { walletActions, type WalletCollection } from '../model/walletsSlice';
import { AccountBalance } from './AccountBalance';

const wallet = (type: string, balance: number) => ({ [type]: { type, currency: 'USD', balance } });
const collection: WalletCollection = {
  coreAccountWallets: { ...wallet('SPORTSBOOK_PLAYABLE', 40), ...wallet('USER_SPORTSBOOK_BONUS', 12.5) },
  xSellWallets: {},
};
const atStart = rootReducer(undefined, { type: 'test' });
const stateWith = (loginStatus: RootState['account']['loginStatus'], balanceHidden = false): RootState => ({
  ...atStart,
  account: { ...atStart.account, loginStatus, user: { userId: '7', username: 'ann' } },
  session: { ...atStart.session, balanceHidden },
});

async function open(state: RootState) {
  const navigate = vi.fn();
  const fetch = () => ({ promise: Promise.resolve({ ip: '' }), cancelToken: { cancel: () => undefined } });
  const dependencies = {
    featureFlags: createTestFlags(),
    methods: { [HostType.ACCOUNT_API]: { getConnectionInfo: { fetch } } },
    router: { router: { navigate, getState: () => undefined, subscribe: () => () => undefined } },
  };
  const content = (
    <QVBottomSheetModalProvider>
      <AccountBalance />
    </QVBottomSheetModalProvider>
  );
  return { ...(await renderInApp(content, { state, dependencies })), navigate };
}

test('the breakdown is hidden with the balance and comes back with it', async () => {
  const { screen, store } = await open(stateWith('LOGGED_IN'));
  const skeleton = screen.getByTestId('accountBalanceSkeleton');
  await expect.element(skeleton).toBeVisible();
  const place = skeleton.element().parentElement;
  const measure = () => place?.firstElementChild?.getBoundingClientRect().height;
  const heightBefore = measure();
  // Money can be moved though nobody knows how much there is.
  store.dispatch(walletActions.fetchFailed());
  await expect.element(screen.getByRole('link', { name: 'Deposit' })).toBeVisible();
  expect(measure()).toBe(heightBefore);
  await screen.getByRole('button', { name: 'Try again' }).click();
  expect(getWallet(store.getState())).toBe(true);
  store.dispatch(walletActions.setWallets(collection));
  await expect.element(screen.getByText('$40.00')).toBeVisible();
  // Otherwise what stands below would move under the finger.
  expect(measure()).toBe(heightBefore);

  await screen.getByRole('button', { name: 'Show details' }).click();
  await expect.element(screen.getByText('$12.50')).toBeVisible();
  await expect.element(screen.getByText('$0.00').first()).toBeVisible();

  await screen.getByRole('button', { name: 'Hide', exact: true }).click();
  expect(screen.getByText('$40.00').query()).toBeNull();
  expect(screen.getByText('$12.50').query()).toBeNull();
  await screen.getByRole('button', { name: 'Show balance' }).click();
  await expect.element(screen.getByText('$12.50')).toBeVisible();

  // A refresh that fails leaves the last balances standing.
  store.dispatch(walletActions.fetchFailed());
  await expect.element(screen.getByText('$40.00')).toBeVisible();
});

test('funds wait for the log-in', async () => {
  const { screen, store, navigate } = await open(stateWith('LOGGING_IN'));
  store.dispatch(walletActions.setWallets(collection));
  await screen.getByRole('link', { name: 'Deposit' }).click({ force: true });
  expect(navigate).not.toHaveBeenCalled();
});

test('who must log in in two steps first is led to where they set that up', async () => {
  const state = stateWith('LOGGED_IN');
  const user = { userId: '7', username: 'ann', mfa: { mandatory: true, enabled: false } };
  const { screen, store, navigate } = await open({ ...state, account: { ...state.account, user } });
  store.dispatch(walletActions.setWallets(collection));
  await screen.getByRole('button', { name: 'Set up two-step log-in to see it' }).click();
  expect(navigate).toHaveBeenCalledWith(RouteNames.ACCOUNT);
  expect(screen.getByText('$40.00').query()).toBeNull();
});
