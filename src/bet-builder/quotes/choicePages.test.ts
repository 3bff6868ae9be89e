import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { createChoicePages } from './choicePages';

const ids = (count: number) => Array.from({ length: count }, (_, index) => `c${index}`);

function createService() {
  const asked: { page: string[]; settle(error?: Error): void }[] = [];
  const onAnswer = vi.fn();
  const onFailure = vi.fn();
  const ask = (page: string[]) => {
    const cancelToken = axios.CancelToken.source();
    const promise = new Promise<string[]>((resolve, reject) => {
      asked.push({ page, settle: (error) => (error ? reject(error) : resolve(page)) });
      void cancelToken.token.promise.then(reject);
    });
    return { promise, cancelToken };
  };
  return { asked, request: { ask, onAnswer, onFailure } };
}

test('a long list is asked about page by page, each choice once, and again about a page that has failed', async () => {
  const { asked, request } = createService();
  const done = createChoicePages<string[]>().send([...ids(45), 'c0'], request);
  asked[0]?.settle(new Error('no'));
  await vi.waitFor(() => expect(asked).toHaveLength(2));
  asked[1]?.settle();
  await vi.waitFor(() => expect(asked).toHaveLength(3));
  asked[2]?.settle();
  expect(await done).toBe(true);
  expect(asked.map(({ page }) => page.length)).toEqual([20, 20, 5]);
  expect(request.onFailure).toHaveBeenCalledExactlyOnceWith(expect.any(Error), asked[0]?.page);
  expect(request.onAnswer).toHaveBeenCalledTimes(2);

  await vi.waitFor(() => expect(asked).toHaveLength(4), { timeout: 5_000 });
  expect(asked[3]?.page).toEqual(asked[0]?.page);
});

test('choices that are wanted again and again keep nobody from their turn; who leaves ends it', async () => {
  const { asked, request } = createService();
  const pages = createChoicePages<string[]>();
  const done = pages.send(ids(45), request);
  for (let page = 0; page < 4; page++) {
    void pages.send(ids(45), request);
    asked[page]?.settle();
    await vi.waitFor(() => expect(asked).toHaveLength(page + 2));
  }
  const inOrder = [...ids(45), ...ids(45)];
  expect(asked.slice(0, 4).flatMap(({ page }) => page)).toEqual(inOrder.slice(0, 80));

  pages.cancel();
  expect(await done).toBe(false);
  expect(request.onAnswer).toHaveBeenCalledTimes(4);
  expect(request.onFailure).not.toHaveBeenCalled();
});

test('other choices don’t wait until those that have failed are asked about again', async () => {
  const { asked, request } = createService();
  const pages = createChoicePages<string[]>();
  const first = pages.send(['gone'], request);
  asked[0]?.settle(new Error('no'));
  expect(await first).toBe(true);

  const isDone = vi.fn();
  void pages.send(['new'], request).then(isDone);
  await vi.waitFor(() => expect(asked).toHaveLength(2), { timeout: 500 });
  expect(asked[1]?.page).toContain('new');
  expect(isDone).not.toHaveBeenCalled();
  asked[1]?.settle();
  await vi.waitFor(() => expect(isDone).toHaveBeenCalledExactlyOnceWith(true));
  pages.cancel();
});
