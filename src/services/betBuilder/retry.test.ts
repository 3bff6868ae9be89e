import axios from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { retry } from './retry';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const isBehind = ({ failures }: { failures: string[] }) => failures.includes('BEHIND');
const [behind, fine] = [{ failures: ['BEHIND'] }, { failures: [] }];
const unreadable = {} as typeof fine;

test.each([
  ['one that is accepted', [behind, behind, fine], fine],
  ['the last one, whatever it says', [behind, behind, behind, fine], behind],
  ['a failure when the last one cannot be read', [behind, behind, unreadable, fine], expect.any(TypeError)],
])('of several answers counts %s', async (_name, answers, expected) => {
  const attempt = vi.fn(async () => answers[attempt.mock.calls.length - 1] ?? fine);
  const outcome = retry(attempt, { shouldRetryAgainOnResponse: isBehind }).catch((error: unknown) => error);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await outcome).toEqual(expected);
  expect(attempt).toHaveBeenCalledTimes(3);
});

test('a cancellation ends the wait at once', async () => {
  const { token, cancel } = axios.CancelToken.source();
  const attempt = vi.fn(async () => behind);
  const outcome = retry(attempt, { shouldRetryAgainOnResponse: isBehind, cancelToken: token }).catch(axios.isCancel);
  await vi.advanceTimersByTimeAsync(1_000);
  cancel();
  expect(await outcome).toBe(true);
  expect(attempt).toHaveBeenCalledTimes(1);
});
