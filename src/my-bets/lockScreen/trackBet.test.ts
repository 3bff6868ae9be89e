import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { alertActions } from '#/navigation/model/alertSlice';
import { createStreamBench } from '#/testing/streamBench';
import { restoreTracking, type TrackableBet, trackBet, untrackBet } from './trackBet';

const phone = vi.hoisted(() => ({ permission: 'granted', isShown: true }));
vi.mock('#/shell/liveActivities', async (original) => ({
  ...(await original<object>()),
  checkLiveActivitiesPermission: async () => phone.permission,
  hasActiveLiveActivities: async () => phone.isShown,
}));
afterEach(() => {
  vi.useRealTimers();
  Object.assign(phone, { permission: 'granted', isShown: true });
});

const betOn = (eventId: number, change: Partial<TrackableBet> = {}): TrackableBet => ({
  betId: String(eventId),
  eventId,
  activityType: 'straight',
  selections: [{ marketId: '1.1', selectionId: 7 }],
  inPlay: false,
  isSettled: false,
  ...change,
});

function open({ hasSeveral = true, isRefused = false } = {}) {
  const subscribe = vi.fn((_eventId: number) => ({
    promise: isRefused ? Promise.reject(new Error('refused')) : Promise.resolve({}),
    cancelToken: { cancel: () => undefined },
  }));
  const { store, dependencies } = createStreamBench({
    analytics: { log: () => undefined },
    methods: { [HostType.LIVE_ACTIVITY]: { subscribe: { fetch: subscribe } } },
  });
  createTestFlags({ [Flag.TRAVOK_MULTIPLE_LIVE_ACTIVITIES_FOR_BET_TRACKING]: hasSeveral });
  return {
    store,
    storage: dependencies.storage,
    subscribe,
    tracked: () => store.getState().betTracking.subscribedBetIds,
    titles: () => store.getState().alert.dialogQueue.map(({ title }) => title),
    press(buttonId: string) {
      const dialog = store.getState().alert.dialogQueue.at(-1);
      if (!dialog) throw new Error('There is no dialog.');
      store.dispatch(alertActions.promoteToVisible(dialog));
      store.dispatch(alertActions.actionAlert({ dialogId: dialog.id, buttonId }));
    },
  };
}

test('five bets are followed at once, one of each game; the first one is explained', async () => {
  const { store, tracked, titles, subscribe } = open();
  for (const eventId of [1, 2, 3, 4, 5, 6]) await store.dispatch(trackBet(betOn(eventId)));
  expect(tracked()).toEqual(['1', '2', '3', '4', '5']);
  expect(titles()).toEqual(['You’re tracking your first bet', 'Tracking limit reached']);
  store.dispatch(untrackBet(betOn(2)));
  await store.dispatch(trackBet(betOn(3, { betId: 'other' })));
  expect(tracked()).toEqual(['1', '3', '4', '5']);
  expect(subscribe).toHaveBeenCalledTimes(5);
});

test.each([
  ['positive', ['2']],
  ['neutral', ['1']],
])('where one bet can be followed, the customer chooses which: %s', async (buttonId, left) => {
  const { store, tracked, press } = open({ hasSeveral: false });
  await store.dispatch(trackBet(betOn(1)));
  const swap = store.dispatch(trackBet(betOn(2)));
  await vi.advanceTimersByTimeAsync(0);
  press(buttonId);
  await swap;
  expect(tracked()).toEqual(left);
});

test('a refusal leaves the bet as it was', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const { store, tracked } = open({ isRefused: true });
  await store.dispatch(trackBet(betOn(1)));
  expect(tracked()).toEqual([]);
  log.mockRestore();
});

test.each([
  ['is followed on', {}, true, ['1']],
  ['has been taken off the phone', { inPlay: true }, false, []],
  ['is over', { isSettled: true }, true, []],
])('after a restart a bet %s', async (_name, change, isShown, left) => {
  const { store, storage, tracked } = open();
  await store.dispatch(trackBet(betOn(1)));
  const restarted = createStreamBench({ storage });
  phone.isShown = isShown;
  await restarted.store.dispatch(restoreTracking(betOn(1, change)));
  expect(restarted.store.getState().betTracking.subscribedBetIds).toEqual(left);
  expect(tracked()).toEqual(['1']);
});
