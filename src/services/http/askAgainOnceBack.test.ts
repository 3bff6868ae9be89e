import axios, { type CancelToken } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { networkMonitoring } from '#/shell/device/networkMonitoring';
import { askAgainOnceBack } from './askAgainOnceBack';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** What becomes of each try: its answer, or "lost", and after how many seconds. */
function open(...tries: [outcome: string, seconds: number][]) {
  const source = axios.CancelToken.source();
  const startedAt = Date.now();
  const getSeconds = () => ((Date.now() - startedAt) / 1_000).toFixed();
  const tokens: CancelToken[] = [];
  const outcome = askAgainOnceBack((token) => {
    const [answer, seconds] = tries[tokens.length] ?? ['lost', 0];
    tokens.push(token);
    return new Promise<string>((resolve, reject) => {
      void token.promise.then(reject);
      if (answer === 'refused') setTimeout(() => reject(new Error(answer)), seconds * 1_000);
      else if (answer !== 'lost') setTimeout(() => resolve(answer), seconds * 1_000);
    });
  }, source.token).then(
    (answer) => `${answer} after ${getSeconds()}`,
    (error: unknown) => (axios.isCancel(error) ? 'cancelled' : `refused after ${getSeconds()}`),
  );
  return { source, tokens, outcome };
}

const comeBackAfter = (...seconds: number[]) =>
  seconds.forEach((second) => setTimeout(networkMonitoring.tellReturn, second * 1_000));

test.each<[string, returns: number[], Parameters<typeof open>, string, number]>([
  ['a service that is slow is asked once', [], [['first', 25]], 'first after 25', 1],
  ['so is one that refuses', [9], [['refused', 1]], 'refused after 1', 1],
  ['what was lost in a tunnel is asked again after it, once', [10, 15], [['lost', 0], ['second', 9]], 'second after 21', 2], // prettier-ignore
  ['what comes just after it is not', [10], [['first', 11]], 'first after 11', 1],
])('%s', async (_case, returns, tries, expected, count) => {
  comeBackAfter(...returns);
  const { tokens, outcome } = open(...tries);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toBe(expected);
  expect(tokens).toHaveLength(count);
  expect(tokens.map(({ reason }) => reason !== undefined)).toEqual(count === 1 ? [false] : [true, false]);
});

test('who cancels ends all tries', async () => {
  comeBackAfter(10);
  const { source, tokens, outcome } = open();
  await vi.advanceTimersByTimeAsync(15_000);
  source.cancel();
  expect(await outcome).toBe('cancelled');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(tokens).toHaveLength(2);
});
