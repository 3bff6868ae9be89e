/*
 * Compares drawn rows with their reckoned heights in a narrow and a wide window.
 */
import { test } from 'vitest';
import { page } from 'vitest/browser';
import { expectRowsAsReckoned } from '#/testing/expectRowsAsReckoned';

test.each([390, 900])('every row is as high as was reckoned, in a window of %i', async (width) => {
  await page.viewport(width, 844);
  await expectRowsAsReckoned();
});
