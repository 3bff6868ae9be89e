import { expect, test } from 'vitest';
import type { RewardsAnswer } from './promotionDocuments';
import { readRewards } from './readRewards';

const bonusBet = { id: 1, type: 'BONUS_BET', numberOfTokens: 2, balance: 10 };

test.each([
  ['is of a new kind', { id: 2, type: 'MYSTERY_BOX' }, undefined],
  ['doesn’t say what it is worth', { id: 2, type: 'PROFIT_BOOST' }, undefined],
  ['has texts for figures', { id: 2, type: 'PROFIT_BOOST', generosity: '25' }, { generosity: 25, numberOfTokens: 1 }],
  ['grows with the bet', { id: 2, type: 'BOOST_BUILDER', generosityLadder: [] }, { generosityLadder: [] }],
  ['ends at no time', { id: 2, type: 'NO_SWEAT', expiry: 12 }, { type: 'NO_SWEAT', expiry: undefined }],
  [
    'has a condition without words',
    { id: 2, type: 'NO_SWEAT', readableRestrictions: [{ type: 'NEW' }, { type: 'BET_TYPE', text: 'Singles' }] },
    { readableRestrictions: [{ text: 'Singles' }] },
  ],
])('a reward that %s costs the customer none of the others', (_what, odd, read) => {
  const { rewardTokens } = readRewards({ rewardTokens: { 1: bonusBet, 2: odd } } as unknown as RewardsAnswer);
  expect(rewardTokens?.[1]).toEqual(bonusBet);
  if (read) expect(rewardTokens?.[2]).toMatchObject(read);
  else expect(rewardTokens).not.toHaveProperty('2');
});
