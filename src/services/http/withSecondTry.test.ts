import axios from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { withSecondTry } from './withSecondTry';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function open(...outcomes: (() => Promise<string>)[]) {
  const start = vi.fn(() => ({
    promise: outcomes[start.mock.calls.length - 1]!(),
    cancelToken: axios.CancelToken.source(),
  }));
  const handle = withSecondTry(start);
  const outcome = handle.promise.catch((error: { status?: number }) => error.status ?? 'cancelled');
  return { start, handle, outcome };
}
const failing = (status: number) => () => Promise.reject({ status });

test.each([
  ['one failure stays unseen', [failing(500), () => Promise.resolve('page')], 'page', 2],
  ['two are told', [failing(500), failing(503)], 503, 2],
  ['a page that does not exist is asked for once', [failing(404)], 404, 1],
] as const)('%s', async (_case, outcomes, expected, requests) => {
  const { start, outcome } = open(...outcomes);
  await vi.runAllTimersAsync();
  expect(await outcome).toBe(expected);
  expect(start).toHaveBeenCalledTimes(requests);
});

test('nobody asks again for a page that the customer has left', async () => {
  const { start, handle, outcome } = open(failing(500));
  await vi.advanceTimersByTimeAsync(500);
  handle.cancelToken.cancel();
  await vi.runAllTimersAsync();
  expect(await outcome).toBe('cancelled');
  expect(start).toHaveBeenCalledOnce();
});
