import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { appStateActions, ConnectionStatus, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { createStreamBench } from '#/testing/streamBench';
import { interestedLiveEventIdsChanges$ } from './interestedLiveEventIds';

afterEach(() => void vi.useRealTimers());

test('live scores are asked for at once and again after each answer, a failed one too, until no event is on screen; who comes back to the app gets them at once', async () => {
  const { store, run } = createStreamBench();
  const fetch = vi.fn((_key: unknown, _batches: number[][]) => ({
    promise: Promise.resolve({ liveStats: { 5: { eventId: '5' } } }),
  }));
  fetch.mockImplementationOnce(() => ({ promise: Promise.reject(new Error('offline')) }));
  run(
    interestedLiveEventIdsChanges$({
      store,
      methods: { [HostType.IPS]: { getLiveStats: { fetch } } } as never,
      runtimeEnv: { getApiKey: () => 'key' } as never,
    }),
  );
  store.dispatch(interestedPollingDataActions.addLiveEvents({ home: [5, 5], strip: [6] }));
  await vi.advanceTimersByTimeAsync(100);
  expect(fetch.mock.calls).toEqual([['key', [[5, 6]], undefined]]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(store.getState().liveStats.records).toHaveProperty('5');

  const { BACKGROUND, ACTIVE } = QVAppStateStatus;
  store.dispatch(appStateActions.updateAppState(BACKGROUND));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetch).toHaveBeenCalledTimes(2);
  store.dispatch(appStateActions.updateAppState(ACTIVE));
  await vi.advanceTimersByTimeAsync(100);
  expect(fetch).toHaveBeenCalledTimes(3);
  store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.OFFLINE));
  await vi.advanceTimersByTimeAsync(100);
  store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.ONLINE));
  await vi.advanceTimersByTimeAsync(100);
  expect(fetch).toHaveBeenCalledTimes(5);

  store.dispatch(interestedPollingDataActions.removeLiveEvents(['home', 'strip']));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetch).toHaveBeenCalledTimes(5);
});
