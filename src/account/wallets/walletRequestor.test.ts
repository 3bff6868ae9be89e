import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { myBetsDefaultStateRecordsActions } from '#/my-bets/model/myBetsActions';
import { requestWallet } from '#/store/session/sessionActions';
import { walletRequestor$ } from './walletRequestor';

test('a balance is asked for when bets show what they have won', () => {
  const dependencies = { storage: createTestStorage(), featureFlags: createTestFlags() } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  const ask = vi.fn();
  const subscription = walletRequestor$(store, { subscribe: () => () => undefined }).subscribe(ask);
  store.dispatch(
    myBetsDefaultStateRecordsActions.settledBetsReceiveData({ bets: [], moreAvailable: false, numberOfMatches: 0 }),
  );
  subscription.unsubscribe();
  expect(ask.mock.calls).toEqual([[expect.objectContaining({ payload: requestWallet(true) })]]);
});
