import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { myBetsDefaultStateRecordsActions } from '#/my-bets/model/myBetsActions';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import { requestWallet } from '#/store/session/sessionActions';
import { walletRequestor$ } from './walletRequestor';

const { settledBetsReceiveData } = myBetsDefaultStateRecordsActions;
const { updateAppState } = appStateActions;

test.each([
  [
    'when bets show what they have won',
    [],
    settledBetsReceiveData({ bets: [], moreAvailable: false, numberOfMatches: 0 }),
  ],
  ['in a browser, where no shell tells of a win, whenever rewards come', [], rewardsActions.setRewards({})],
  [
    'on the return to the app, not on leaving it',
    [updateAppState(QVAppStateStatus.BACKGROUND)],
    updateAppState(QVAppStateStatus.ACTIVE),
  ],
])('a balance is asked for %s', (_name, before, occasion) => {
  const dependencies = { storage: createTestStorage(), featureFlags: createTestFlags() } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  const ask = vi.fn();
  const subscription = walletRequestor$(store, { subscribe: () => () => undefined }).subscribe(ask);
  for (const action of before) store.dispatch(action);
  expect(ask).not.toHaveBeenCalled();
  store.dispatch(occasion);
  subscription.unsubscribe();
  expect(ask.mock.calls).toEqual([[expect.objectContaining({ payload: requestWallet(true) })]]);
});
