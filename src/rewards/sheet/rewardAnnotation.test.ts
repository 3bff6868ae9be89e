import { expect, test } from 'vitest';
import type { Reward } from '../model/rewardKinds';
import { rewardAnnotationCopy } from './rewardAnnotation';

test.each([
  ['10 up Early Win available', { type: 'EARLY_WIN', offset: 10 }],
  ['30% Boost Builder available', { type: 'BOOST_BUILDER', generosity: 30 }],
  ['$5 Bonus Bet available', { type: 'BONUS_BET', balance: 5 }],
  [' No Sweat Token available', { type: 'NO_SWEAT' }],
])('"%s"', (line, reward) => {
  const { copyValue, copy } =
    rewardAnnotationCopy([{ id: 1, numberOfTokens: 1, ...reward } as Reward], undefined) ?? {};
  expect(`${copyValue} ${copy}`).toBe(line);
});
