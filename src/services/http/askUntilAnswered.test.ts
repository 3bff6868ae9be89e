import { DeviceEventEmitter, NativeModules } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { askUntilAnswered } from './askUntilAnswered';

beforeEach(() => {
  vi.useFakeTimers();
  NativeModules.NetworkMonitoring = { addListener: () => undefined, removeListeners: () => undefined };
});
afterEach(() => {
  vi.useRealTimers();
  delete NativeModules.NetworkMonitoring;
});

test('a request that fails is made again after 1, 2, 4 and then every 8 s, at once with the network, and until nobody waits', async () => {
  let isNeeded = true;
  const ask = vi.fn(() => Promise.reject(new Error('down')));
  const answer = askUntilAnswered(ask, () => isNeeded);
  const askedAtSecond: number[] = [];
  for (let second = 0; second <= 24; second += 1) {
    while (askedAtSecond.length < ask.mock.calls.length) askedAtSecond.push(second);
    await vi.advanceTimersByTimeAsync(1_000);
  }
  expect(askedAtSecond).toEqual([0, 1, 3, 7, 15, 23]);

  DeviceEventEmitter.emit('NetworkStatusChanged', { isConnected: false });
  await vi.advanceTimersByTimeAsync(10);
  expect(ask).toHaveBeenCalledTimes(6);
  DeviceEventEmitter.emit('NetworkStatusChanged', { isConnected: true });
  await vi.advanceTimersByTimeAsync(10);
  expect(ask).toHaveBeenCalledTimes(7);

  isNeeded = false;
  await vi.advanceTimersByTimeAsync(8_000);
  expect(await answer).toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(7);
});
