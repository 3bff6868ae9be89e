import { DeviceEventEmitter, NativeModules } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createRefreshLoop } from './createRefreshLoop';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the next request waits for the answer; a covered screen asks for nothing and catches up when it returns', async () => {
  let answer = (): void => undefined;
  const refresh = vi.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const loop = createRefreshLoop({ refresh, waitInMs: () => 1_000 });
  loop.resume();
  await vi.advanceTimersByTimeAsync(5_000);
  expect(refresh).toHaveBeenCalledTimes(1);
  answer();
  await vi.advanceTimersByTimeAsync(999);
  expect(refresh).toHaveBeenCalledTimes(1);

  loop.pause();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(refresh).toHaveBeenCalledTimes(1);
  loop.resume();
  expect(refresh).toHaveBeenCalledTimes(2);
  answer();
  await vi.advanceTimersByTimeAsync(0);
  loop.pause();
  loop.resume();
  expect(refresh).toHaveBeenCalledTimes(2);
  loop.end();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(refresh).toHaveBeenCalledTimes(2);
});

test('failures in a row have waits of their own, until one succeeds', async () => {
  const outcomes = [true, false, false, true, true];
  const times: number[] = [];
  const begin = Date.now();
  const refresh = async () => {
    times.push((Date.now() - begin) / 1_000);
    if (!outcomes.shift()) throw new Error('down');
  };
  const loop = createRefreshLoop({
    refresh,
    isImmediate: true,
    waitInMs: (failures) => [10_000, 1_000, 2_000][failures] ?? 0,
  });
  loop.resume();
  await vi.advanceTimersByTimeAsync(24_000);
  loop.end();
  expect(times).toEqual([0, 10, 11, 13, 23]);
});

test('after a failure the network’s return ends the wait', async () => {
  NativeModules.NetworkMonitoring = { addListener: () => undefined, removeListeners: () => undefined };
  const refresh = vi.fn(async () => undefined).mockRejectedValueOnce(new Error('offline'));
  const loop = createRefreshLoop({ refresh, isImmediate: true, waitInMs: () => 30_000 });
  loop.resume();
  await vi.advanceTimersByTimeAsync(1_000);
  const returnNetwork = () => DeviceEventEmitter.emit('NetworkStatusChanged', { isConnected: true });
  returnNetwork();
  expect(refresh).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(1_000);
  returnNetwork();
  expect(refresh).toHaveBeenCalledTimes(2);
  loop.end();
  delete NativeModules.NetworkMonitoring;
});
