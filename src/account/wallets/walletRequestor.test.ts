import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { myBetsDefaultStateRecordsActions } from '#/my-bets/model/myBetsActions';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { requestWallet } from '#/store/session/sessionActions';
import { walletRequestor$ } from './walletRequestor';

test.each([
  [
    'when bets show what they have won',
    [myBetsDefaultStateRecordsActions.settledBetsReceiveData({ bets: [], moreAvailable: false, numberOfMatches: 0 })],
  ],
  [
    'on the return to the app',
    [QVAppStateStatus.BACKGROUND, QVAppStateStatus.ACTIVE].map((status) => appStateActions.updateAppState(status)),
  ],
])('a balance is asked for %s', (_name, actions) => {
  const dependencies = { storage: createTestStorage(), featureFlags: createTestFlags() } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  const ask = vi.fn();
  const subscription = walletRequestor$(store, { subscribe: () => () => undefined }).subscribe(ask);
  expect(ask).not.toHaveBeenCalled();
  for (const action of actions) store.dispatch(action);
  subscription.unsubscribe();
  expect(ask.mock.calls).toEqual([[expect.objectContaining({ payload: requestWallet(true) })]]);
});
