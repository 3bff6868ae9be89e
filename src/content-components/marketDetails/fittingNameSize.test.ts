/*
 * Checks when fittingNameSize shrinks names and where it stops.
 */
import { expect, test } from 'vitest';
import { fittingNameSize } from './fittingNameSize';

/**
 * In two lines the longest word decides: "Dunmarrow" is about 5.34 font sizes wide, so at a text
 * scale of 1 a room of 70 allows 13.
 */
const game = ['Westerlund Gales', 'Dunmarrow Otters'];

test('names keep the usual type while they have room, then all get the same smaller one, down to the least', () => {
  const sizes = [90, 70, 60, 20].map((room) => fittingNameSize(game, room));
  expect(sizes).toEqual([undefined, expect.closeTo(13, 0), expect.closeTo(11, 0), 9]);
});

test('a line too many or a word too long needs a smaller type', () => {
  expect(fittingNameSize(['Port Alden Harbors'], 70)).toBeUndefined();
  expect(fittingNameSize(['Port Alden Harbors'], 45, 1)).toBe(9);
  expect(fittingNameSize(['Sea', 'Unpronounceabletown'], 70)).toBe(9);
});
