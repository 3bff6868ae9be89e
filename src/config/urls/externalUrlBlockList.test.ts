import { expect, test } from 'vitest';
import { isBlocked } from '#/shell/webPages/isBlocked';
import { externalUrlBlockList, externalUrlBlockListWithPlaystore } from './externalUrlBlockList';

test('hands over outside sites, help pages and the close address; the store only in the longer list', () => {
  const store = 'https://play.example/store/apps';
  expect(externalUrlBlockList).toHaveLength(21);
  expect(externalUrlBlockListWithPlaystore).toHaveLength(22);
  for (const url of [
    'https://support.quorvel.example/s/article',
    'https://x.example/terms',
    'quorvel-webview://close',
  ]) {
    expect(isBlocked(externalUrlBlockList, url)).toBe(true);
  }
  expect(isBlocked(externalUrlBlockList, 'https://account.quorvel.example/deposit')).toBe(false);
  expect([externalUrlBlockList, externalUrlBlockListWithPlaystore].map((list) => isBlocked(list, store))).toEqual([
    false,
    true,
  ]);
});

test('a long address is looked at in no time', () => {
  const start = performance.now();
  expect(isBlocked(externalUrlBlockList, `https://x.example/${'a'.repeat(100_000)}`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});
