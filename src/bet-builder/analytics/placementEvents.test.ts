import { expect, test } from 'vitest';
import { getBonusFundsUtilizationForPlaceBetRequest, getCardPositionForChoice } from './placementEvents';

const bonusBet = (amount: number) => [{ type: 'BONUS_CASH', amount, nonRedeemableAmount: amount }];

test.each([
  [5, 0, [], 'none'],
  [10, 5, [], 'partial'],
  [5, 10, [], 'full'],
  [5, 10, bonusBet(5), 'none'],
  [5, 10, bonusBet(3), 'partial'],
])('a wager of %s with bonus funds of %s', (wager, bonusFundsUsableAmount, wallets, expected) => {
  expect(getBonusFundsUtilizationForPlaceBetRequest({ wager, bonusFundsUsableAmount, wallets })).toBe(expected);
});

test('a choice stands where its card does, also when it is one of a sub card', () => {
  const cards = [
    { id: 'one', displayOrder: 4 },
    { id: 'two', displayOrder: 7, subCards: [{ id: 'sub' }] },
  ];
  const positionOf = (template: string) =>
    getCardPositionForChoice(cards, { CARD_one: 't1', 'CARD_two:SUBCARD_sub': 't2' }, template);
  expect(['t1', 't2', 't3', ''].map(positionOf)).toEqual([4, 7, undefined, undefined]);
});
