import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestStorage } from '#/config/storage/testStorage';
import { getPollingConfigResolver } from './pollingConfigResolver';

const defaults = { refreshTimeInMs: 5_000, batchSize: 70 };

function createResolver(loginStatus: string, loggedOut = 15_000) {
  const file = { SMP: { getMarketPrices: { prod: { refreshTimeInMs: { loggedOut } } } } };
  const fetch = vi.fn(() => ({ promise: Promise.resolve(file), cancelToken: { cancel: vi.fn() } }));
  const resolve = getPollingConfigResolver(
    { fetch, getPollingConfig: () => ({ refreshTimeInMs: 60_000 }) } as never,
    () => ({ getState: () => ({ account: { loginStatus } }) }) as never,
    createTestStorage(),
    { get: () => true } as never,
    'sportsbook',
  );
  return { fetch, ask: () => resolve(HostType.SMP, 'getMarketPrices', defaults) };
}

test('the file slows polling for logged-out customers; only the newest container reads it again', async () => {
  vi.useFakeTimers();
  const former = createResolver('LOGGED_OUT');
  expect(former.ask()).toEqual(defaults);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(former.ask()).toEqual({ refreshTimeInMs: 15_000, batchSize: 70 });
  expect(former.fetch).toHaveBeenCalledTimes(2);

  const newest = createResolver('LOGGED_IN');
  await vi.advanceTimersByTimeAsync(120_000);
  expect(newest.ask()).toEqual(defaults);
  expect(newest.fetch).toHaveBeenCalledTimes(3);
  expect(former.fetch).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});

test('a file in seconds doesn’t have visitors ask without a pause', async () => {
  const { fetch, ask } = createResolver('LOGGED_OUT', 15);
  await fetch.mock.results[0]?.value.promise;
  await new Promise((resolve) => setTimeout(resolve));
  expect(ask()).toEqual(defaults);
});
