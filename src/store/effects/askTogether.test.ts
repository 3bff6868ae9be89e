import { Subject } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { askTogether } from './askTogether';

afterEach(() => void vi.useRealTimers());

/** Each request takes 200 ms; everything is asked for again 1 s after it was answered. */
function start() {
  vi.useFakeTimers();
  const wanted$ = new Subject<readonly string[]>();
  const requests: string[] = [];
  const answers: string[] = [];
  const ask = async (keys: readonly string[]) => {
    requests.push(keys.join());
    await new Promise((resolve) => setTimeout(resolve, 200));
    return keys.join();
  };
  const pause = { lengthInMs: 1_000 };
  const subscription = wanted$
    .pipe(askTogether({ ask, getPauseInMs: () => pause.lengthInMs }))
    .subscribe((answer) => answers.push(answer));
  return { want: (...keys: string[]) => wanted$.next(keys), requests, answers, subscription, pause };
}

const after = (delayInMs: number) => vi.advanceTimersByTimeAsync(delayInMs);

test('what is declared within a moment goes together; a running request is heard out before the next, for what is new', async () => {
  const { want, requests, answers } = start();
  want('a');
  await after(20);
  want('a', 'b');
  await after(40);
  expect(requests).toEqual(['a,b']);
  want('a', 'b', 'c');
  await after(60);
  want('a', 'b', 'c', 'd');
  await after(60);
  expect(requests).toHaveLength(1);
  await after(400);
  expect(requests).toEqual(['a,b', 'c,d']);
  expect(answers).toEqual(requests);
});

test('everything is asked for again after a pause, whatever came up meanwhile, until nothing is wanted', async () => {
  const { want, requests, answers, subscription } = start();
  want('a');
  await after(1_100);
  want('a', 'b');
  await after(400);
  expect(requests).toEqual(['a', 'b', 'a,b']);
  want();
  await after(5_000);
  expect(requests).toHaveLength(3);
  want('b');
  await after(100);
  expect(requests.at(-1)).toBe('b');
  subscription.unsubscribe();
  await after(5_000);
  expect([requests.length, answers.length]).toEqual([4, 3]);
});

test('what has failed is asked for again sooner, also when it came up between two turns', async () => {
  const { want, requests, pause } = start();
  want('a');
  await after(300);
  pause.lengthInMs = 100;
  want('a', 'b');
  await after(450);
  expect(requests).toEqual(['a', 'b', 'a,b']);
});
