import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { APP_START } from '#/store/core/appStart';
import { staticActions } from '#/store/static/staticSlice';
import { interestedMaintenanceMode$, interestedUSStateChange$ } from './siteStreams';
import { createStreamBench } from '#/testing/streamBench';

afterEach(() => void vi.useRealTimers());

test('a request that nobody answers is given up, and the next one comes', async () => {
  const { store, run } = createStreamBench();
  const cancelToken = { cancel: vi.fn() };
  const fetch = vi.fn(() => ({
    promise: withTimeLimit({ promise: new Promise(() => undefined), cancelToken } as never),
    cancelToken,
  }));
  run(
    interestedMaintenanceMode$({
      store,
      methods: { [HostType.MAINTENANCE]: { getMaintenanceMode: { fetch } } } as never,
      runtimeEnv: { target: 'PROD', getApiKey: () => 'key' } as never,
      featureFlags: createTestFlags(),
    }),
  );
  store.dispatch({ type: APP_START });
  await vi.advanceTimersByTimeAsync(3 * 60_000);
  expect(cancelToken.cancel).toHaveBeenCalledTimes(2);
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('the sports are asked for again a minute after a failure, or as soon as the customer wants it', async () => {
  const { store, run } = createStreamBench();
  const fetch = vi.fn(() => ({ promise: Promise.reject({ status: 404 }), cancelToken: { token: {} } }));
  run(
    interestedUSStateChange$({
      store,
      methods: { [HostType.SB_API]: { getApplicationContext: { fetch } } } as never,
      runtimeEnv: { target: 'PROD', getApiKey: () => 'key' } as never,
      featureFlags: createTestFlags(),
    }),
  );
  store.dispatch({ type: APP_START });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetch).toHaveBeenCalledTimes(2);
  store.dispatch(staticActions.askForNavData());
  await vi.advanceTimersByTimeAsync(0);
  expect(fetch).toHaveBeenCalledTimes(3);
});
