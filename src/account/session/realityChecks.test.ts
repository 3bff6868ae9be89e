import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestStorage } from '#/config/storage/testStorage';
import { createAppStore } from '#/app/store/createAppStore';
import { appStart } from '#/store/core/appStart';
import { accountActions } from '../model/accountSlice';
import { realityChecksAperture } from './realityChecks';

test('the shell is told of each log-in, renewed token, region and log-out once', () => {
  const calls: unknown[][] = [];
  const names = ['updateAPIUrl', 'userLoggedIn', 'updateAuthToken', 'updateStateCode', 'userLoggedOut'];
  const tell = (name: string) => [name, (...args: unknown[]) => void calls.push([name, ...args])];
  // The module must be in place before `realityChecksAperture` is called, because the bridge is
  // looked up at that moment.
  Object.assign(NativeModules, { QVRealityCheckBridge: Object.fromEntries(names.map(tell)) });
  const store = createAppStore({ storage: createTestStorage() } as unknown as Dependencies, 'NJ', 'US', {}, null);
  const effect = vi.fn();
  realityChecksAperture({ store, router: {} as never, accountApiUrl: 'https://account' }).subscribe(effect);

  store.dispatch(appStart());
  // With no user known yet, this token causes no call; it is held until the login below.
  store.dispatch(accountActions.setSessionDetails({ token: 'first', created: null }));
  store.dispatch(accountActions.setUserDetails({ userId: '7' } as never));
  // The same user with a new token is a renewal, not a second login.
  store.dispatch(accountActions.setSessionDetails({ token: 'second', created: null }));
  store.dispatch(accountActions.logout());
  expect(calls).toEqual([
    ['updateAPIUrl', 'https://account'],
    ['updateStateCode', 'NJ'],
    ['userLoggedIn', '7', 'first'],
    ['updateAuthToken', 'second'],
    ['userLoggedOut'],
  ]);
  // The region comes before the login, so its user and token are empty. The log-out reuses the
  // type of the token update, without a payload.
  expect(effect.mock.calls.map(([{ payload }]) => payload)).toEqual([
    { type: 'REALITY_CHECKS_SPORTSBOOK_REGION_UPDATED', payload: { userId: '', authToken: '' } },
    { type: 'REALITY_CHECKS_USER_LOGGED_IN', payload: { userId: '7', authToken: 'first' } },
    { type: 'REALITY_CHECKS_AUTH_TOKEN_UPDATED', payload: { userId: '7', authToken: 'second' } },
    { type: 'REALITY_CHECKS_AUTH_TOKEN_UPDATED' },
  ]);
});
