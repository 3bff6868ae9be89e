/*
 * Tries the search on the repository's own files, read relative to the working folder, so moving a
 * test named here changes what is expected.
 */
import { expect, test } from 'vitest';
import { findNearTests, findRemovedTexts } from './nearTests.ts';

test('a change is tried by the tests that import it, then by those further away', () => {
  const [nearest, ...others] = findNearTests(['src/config/dates/dateFormats.ts']);
  expect(nearest).toBe('src/config/dates/dates.test.ts');
  expect(others.length).toBeGreaterThan(10);
  // Nothing imports the guide, and a path that doesn't exist is dropped.
  expect(findNearTests(['README.md', 'src/gone.ts'])).toEqual([]);
});

test('a text that has gone is looked for in the tests that quote it', () => {
  const diff = `--- a/one.ts\n-  title: 'Log in to view account',\n-  key: 'account',\n+  title: 'Log in first',`;
  expect(findRemovedTexts(diff)).toEqual(['Log in to view account']);
  // This file quotes the text as well, but `src` is listed before `tools`.
  const [nearest = ''] = findNearTests([], ['legs of one group are one same game parlay']);
  expect(nearest).toBe('src/bet-builder/fastBet/getHeaderSummary.test.ts');
});
