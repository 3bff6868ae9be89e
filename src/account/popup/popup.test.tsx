/*
 * Renders the account header for a narrow screen and takes one customer through it: a balance
 * arrives, the popup opens, a link is pressed and the popup closes. The connection lookup and the
 * router are stubs handed in as dependencies, while the state comes from the app's root reducer.
 * The steps build on each other, so their order matters.
 */
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { goTo } from '#/testing/goTo';
import { rootReducer } from '#/app/store/rootReducer';
import { ACCOUNT_DROPDOWN_OPENED } from '#/store/session/sessionActions';
import { walletActions } from '../model/walletsSlice';
import { LoggedInAccountHeader } from './LoggedInAccountHeader';

test('the header shows the balance; its popup asks for a new one, leads on and closes', async () => {
  const navigate = vi.fn();
  // Subscribing gives back a function that unsubscribes, so that a cleanup has something to call.
  const subscribe = () => () => undefined;
  const fetch = () => ({ promise: Promise.resolve({ ip: '' }), cancelToken: { cancel: () => undefined } });
  const { screen, store, log } = await renderInApp(<LoggedInAccountHeader isLargeScreen={false} />, {
    state: rootReducer(undefined, { type: 'test' }),
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.ACCOUNT_API]: { getConnectionInfo: { fetch } } },
      router: { router: { navigate, getState: () => undefined, subscribe }, subscribe },
    },
  });
  const balance = { type: 'SPORTSBOOK_PLAYABLE', currency: 'USD', balance: 12 };
  // The wallets arrive after the first render, so the text below also shows that the header
  // follows the store: 12 in USD becomes $12.00.
  store.dispatch(walletActions.setWallets({ coreAccountWallets: { SPORTSBOOK_PLAYABLE: balance }, xSellWallets: {} }));
  await expect.element(screen.getByText('$12.00')).toBeVisible();

  const onOpened = vi.fn();
  store.observe(ACCOUNT_DROPDOWN_OPENED).subscribe(onOpened);
  await screen.getByRole('button', { name: 'Account' }).click();
  expect(onOpened).toHaveBeenCalledOnce();

  await screen.getByRole('link', { name: 'Preferences' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe('preferences');
  expect(log.mock.lastCall?.[0]).toBe('Navigation Link Clicked');

  // The stubbed `navigate` changes no route, so the test plays the arrival itself. The popup may
  // need another render to close, hence the poll.
  goTo('preferences', {}, { path: '/preferences' });
  await expect.poll(() => screen.getByRole('link', { name: 'Preferences' }).query()).toBeNull();
});
