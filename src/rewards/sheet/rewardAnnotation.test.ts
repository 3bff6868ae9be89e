import { expect, test } from 'vitest';
import type { Reward } from '../model/rewardKinds';
import { rewardAnnotationCopy } from './rewardAnnotation';

test.each([
  ['10 up Early Win available', { type: 'EARLY_WIN', offset: 10 }],
  ['30% Boost Builder available', { type: 'BOOST_BUILDER', generosity: 30 }],
  [' Boost Builder available', { type: 'BOOST_BUILDER', generosity: 0 }],
  ['$5 Bonus Bet available', { type: 'BONUS_BET', balance: 5 }],
  [' No Sweat Token available', { type: 'NO_SWEAT' }],
])('"%s"', (line, reward) => {
  const { copyValue, copy } =
    rewardAnnotationCopy([{ id: 1, numberOfTokens: 1, ...reward } as Reward], undefined) ?? {};
  expect(`${copyValue} ${copy}`).toBe(line);
});

test('a reward ends by the service’s clock, whatever the phone’s says', () => {
  const end = new Date(Date.now() - 3_600_000).toISOString();
  const reward = { id: 1, numberOfTokens: 1, type: 'NO_SWEAT', expiry: end } as Reward;
  const sayEnd = (serverTimeOffset: number) => rewardAnnotationCopy([reward], undefined, 'NJ', serverTimeOffset);
  expect(sayEnd(-3 * 3_600_000)).toMatchObject({ expiryDate: expect.stringMatching(/^(2 hours|1 hour)$/) });
  expect(sayEnd(-50 * 3_600_000)).toMatchObject({
    expiryDate: expect.stringMatching(/^\d/),
    expiryDateColor: 'subCopy',
  });
});
