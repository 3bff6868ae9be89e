/*
 * Compares rows with their reckoned heights at a text scale of 1.3, with the large-text setup
 * imported before everything else.
 */
import '#/testing/largeTexts';
import { expect, test } from 'vitest';
import { textScale } from '#/config/theme/textScale';
import { expectRowsAsReckoned } from '#/testing/expectRowsAsReckoned';

test('every row is as high as was reckoned when the phone is set to large texts', async () => {
  expect(textScale).toBe(1.3);
  await expectRowsAsReckoned();
});
