/*
 * Runs the thunk in a real app store whose location manager is a spy. The tests walk through a
 * chain of products and compare which checks were asked for, with which reason, and what became of
 * the open dialogs.
 */
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import type { Dependencies } from '#/app/dependencies';
import type { Product } from '#/config/environment/product';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { alertActions } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { createAppStore } from '#/app/store/createAppStore';
import { setCurrentProductThunk } from './setCurrentProductThunk';

function open() {
  const triggerGeolocation = vi.fn(async (_check: unknown, _reason: string, _source: string) => ({ isSuccess: true }));
  // Holds just the dependencies these tests use, hence the cast.
  const dependencies = {
    storage: createTestStorage(),
    featureFlags: createTestFlags(),
    geolocationManager: { triggerGeolocation },
  } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  const goTo = (product: Product) => store.dispatch(setCurrentProductThunk(product));
  // Leaves out the third argument, the source, so the expectations name only the check and its
  // reason.
  const checks = () => triggerGeolocation.mock.calls.map(([check, reason]) => [check, reason]);
  return { store, goTo, checks };
}

test('a customer who changes the product has their location checked for the new one; its old dialogs go', () => {
  const { store, goTo, checks } = open();
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  store.dispatch(alertActions.showAlert({ id: DialogConstants.DIALOG_ID_GEOCOMPLY_ERROR, contentStyle: 'Alert' }));

  goTo('SB');
  // The store already starts in the sportsbook, so the thunk returns early and the dialog stays.
  expect(store.getState().alert.dialogQueue).toHaveLength(1);
  goTo('CASINO');
  expect(store.getState().alert.dialogQueue).toHaveLength(0);
  // Going straight from the casino to racing is explained by the product that is left, so the
  // reason is the return from the casino and not a racing launch.
  goTo('RACING');
  goTo('SB');
  // Four moves but three checks, since the first one changed nothing. Each check already carries
  // the new product.
  expect(checks()).toEqual([
    [expect.objectContaining({ product: 'CASINO' }), 'Casino Lobby Launch'],
    [expect.objectContaining({ product: 'RACING' }), 'Returns from Casino Cross Sell'],
    [expect.objectContaining({ product: 'SB' }), 'Returns from Racing Cross Sell'],
  ]);
});

test('without a customer only the product changes', () => {
  const { store, goTo, checks } = open();
  goTo('RACING');
  expect(store.getState().appState.currentProduct).toBe('RACING');
  // The product has moved on, yet no location is asked for, because nobody is logged in.
  expect(checks()).toEqual([]);
});
