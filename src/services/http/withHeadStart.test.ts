import { expect, test, vi } from 'vitest';
import { settledRequest } from './requests';
import type { OperationHandle } from './httpTypes';
import { withHeadStart } from './withHeadStart';

test('an early request is taken over once by who asks for the same, also when it has failed, unless it is too old', async () => {
  vi.useFakeTimers();
  const send = vi.fn((page: string): OperationHandle<string> => settledRequest(page));
  const { fetch, fetchAhead } = withHeadStart(send);
  const early = fetchAhead('home');
  expect(fetch('live')).not.toBe(early);
  expect(fetch('home')).toBe(early);
  expect(fetch('home')).not.toBe(early);

  const old = fetchAhead('home');
  await vi.advanceTimersByTimeAsync(5_000);
  expect(fetch('home')).not.toBe(old);

  send.mockReturnValueOnce({ ...settledRequest(''), promise: new Promise(() => undefined) });
  const slow = fetchAhead('home');
  await vi.advanceTimersByTimeAsync(20_000);
  expect(fetch('home')).toBe(slow);

  send.mockReturnValueOnce({ ...settledRequest(''), promise: Promise.reject(new Error('No network')) });
  const failed = fetchAhead('home');
  await Promise.resolve();
  expect(fetch('home')).toBe(failed);

  send.mockReturnValueOnce({ ...settledRequest(''), promise: Promise.reject(new Error('No network')) });
  const failedLongAgo = fetchAhead('home');
  await vi.advanceTimersByTimeAsync(1_000);
  expect(fetch('home')).not.toBe(failedLongAgo);
  vi.useRealTimers();
});
