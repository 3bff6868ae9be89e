import axios, { type CancelToken } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { askBeside } from './askBeside';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** What becomes of each try: its answer, or "lost", and after how many seconds. */
function open(...tries: [outcome: string, seconds: number][]) {
  const source = axios.CancelToken.source();
  const startedAt = Date.now();
  const tokens: CancelToken[] = [];
  const outcome = askBeside((token) => {
    const [answer, seconds] = tries[tokens.length] ?? ['lost', 0];
    tokens.push(token);
    return new Promise<string>((resolve, reject) => {
      void token.promise.then(reject);
      if (answer === 'refused') setTimeout(() => reject(new Error(answer)), seconds * 1_000);
      else if (answer !== 'lost') setTimeout(() => resolve(answer), seconds * 1_000);
    });
  }, source.token).then(
    (answer) => `${answer} after ${(Date.now() - startedAt) / 1_000}`,
    (error: unknown) => (axios.isCancel(error) ? 'cancelled' : `refused after ${(Date.now() - startedAt) / 1_000}`),
  );
  return { source, tokens, outcome };
}

test.each<[string, Parameters<typeof open>, string, number]>([
  ['an answer in time is asked for once', [['first', 9]], 'first after 9', 1],
  ['so is a refusal', [['refused', 1]], 'refused after 1', 1],
  ['what was lost comes with the next try', [['lost', 0], ['second', 1]], 'second after 10', 2], // prettier-ignore
  ['a slow service is waited for', [['first', 17], ['second', 17]], 'first after 17', 2], // prettier-ignore
  ['whatever becomes of the other try', [['first', 15], ['refused', 1]], 'first after 15', 2], // prettier-ignore
  ['two refusals are one', [['refused', 15], ['refused', 1]], 'refused after 15', 2], // prettier-ignore
])('%s', async (_case, tries, expected, count) => {
  const { tokens, outcome } = open(...tries);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toBe(expected);
  expect(tokens).toHaveLength(count);
  expect(tokens.every(({ reason }) => reason)).toBe(true);
});

test('who cancels ends all tries', async () => {
  const { source, tokens, outcome } = open();
  await vi.advanceTimersByTimeAsync(10_000);
  source.cancel();
  expect(await outcome).toBe('cancelled');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(tokens).toHaveLength(2);
});
