import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { REQUEST_WALLET, requestWallet } from '#/store/session/sessionActions';
import { accountActions } from '../model/accountSlice';
import { GetWalletsOrchestration } from './useWallets';

const answering = (answer: () => Promise<unknown>) => ({
  fetch: vi.fn(() => ({ promise: answer(), cancelToken: { cancel: vi.fn() } })),
});

const customer = { userId: '7' } as Parameters<typeof accountActions.setUserDetails>[0];

const collection = { coreAccountWallets: {}, xSellWallets: {} };

test('balances wait for the customer; a failure leaves the last ones, and they are asked for until they come', async () => {
  const succeed = async () => ({ wallets: collection, serverTime: 1_700_000_000_000 });
  let answer: () => Promise<unknown> = succeed;
  const getWallets = answering(() => answer());
  const { store } = await renderInApp(<GetWalletsOrchestration />, {
    dependencies: { methods: { [HostType.ACCOUNT_API]: { getWallets } }, featureFlags: createTestFlags() },
  });
  store.dispatch(requestWallet(true));
  await new Promise((resolve) => setTimeout(resolve, 30));
  expect(getWallets.fetch).not.toHaveBeenCalled();

  store.dispatch(accountActions.setUserDetails(customer));
  await expect.poll(() => store.getState().wallets.requestStatus).toBe('Success');
  expect(store.getState().session).toMatchObject({ getWallet: false });
  expect(store.getState().session.serverTime).toBeDefined();

  answer = () => Promise.reject(new Error('down'));
  store.dispatch(requestWallet(true));
  await expect.poll(() => store.getState().wallets.requestStatus).toBe('Errored');
  expect(store.getState().wallets.collection).toEqual(collection);
  answer = succeed;
  await expect.poll(() => store.getState().wallets.requestStatus, { timeout: 2_000 }).toBe('Success');
  expect(store.getState().session.getWallet).toBe(false);
  expect(getWallets.fetch).toHaveBeenCalledTimes(3);

  // A bet that is placed while balances are on their way isn't among them.
  const unanswered = new Promise<unknown>(() => {});
  answer = () => unanswered;
  store.dispatch(requestWallet(true));
  await expect.poll(() => getWallets.fetch.mock.calls.length).toBe(4);
  answer = succeed;
  store.dispatch(requestWallet(true));
  await expect.poll(() => store.getState().session.getWallet).toBe(false);
  expect(getWallets.fetch).toHaveBeenCalledTimes(5);

  // A wish that comes together with the answer to the one before is served as well.
  store.dispatch(requestWallet(true));
  const ends = store.observe(REQUEST_WALLET).subscribe(() => {
    ends.unsubscribe();
    store.dispatch(requestWallet(true));
  });
  await expect.poll(() => getWallets.fetch.mock.calls.length).toBe(7);
});
