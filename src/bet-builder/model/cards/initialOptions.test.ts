/*
 * Checks how addNewCards hands a static-line card's period and line down to its player sub cards,
 * first without former state and then after a change by the customer.
 */
import { expect, test } from 'vitest';
import { addNewCards } from './initialOptions';

type Experience = Parameters<typeof addNewCards>[0];

const player = (id: string) => ({ id, subType: 'PLAYER', defaultOptions: { players: [id], periods: ['GAME'] } });
const card = {
  id: 'yards',
  type: 'STATIC_LINE',
  defaultOptions: { periods: ['GAME'] },
  staticLines: [{ period: 'GAME', value: 70, min: 10, max: 90 }],
};
/**
 * The cast lets the fixture carry only the fields that addNewCards reads.
 */
const experienceWith = (...players: string[]) =>
  ({ content: { cards: [{ ...card, subCards: players.map(player) }] } }) as unknown as Experience;

test('all players of a card are measured as it says, also one who comes after the customer has changed it', () => {
  const lines = { value: 70, min: 10, max: 90, increment: 1 };
  const first = addNewCards(experienceWith('p1'), undefined);
  expect(first.selectedOptions).toEqual({
    CARD_yards: { periods: ['GAME'], lines },
    'CARD_yards:SUBCARD_p1': { players: ['p1'], periods: ['GAME'], lines },
  });
  const changed = { periods: ['HALF'], lines: { ...lines, value: 30 } };
  // Only the card itself is known here, so p2 is built anew: its own period GAME gives way to the
  // card's HALF, and its line starts at 30 instead of 70.
  const later = addNewCards(experienceWith('p1', 'p2'), { ...first, selectedOptions: { CARD_yards: changed } });
  expect(later.selectedOptions['CARD_yards:SUBCARD_p2']).toEqual({ players: ['p2'], ...changed });
});
