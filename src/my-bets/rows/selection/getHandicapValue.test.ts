/*
 * Checks that the line comes from the parsed field first, and from the name only for totals.
 */
import { expect, test } from 'vitest';
import { getHandicapValue } from './getHandicapValue';

// The 3 neither ends its name nor precedes a plus, and the 04 has no side.
test.each([
  [{ runnerName: 'Bears', handicap: -1.5, parsedHandicap: 2.5 }, 2.5],
  [{ runnerName: 'Ann Ray Over 45.5', overOrUnder: 'OVER' }, 45.5],
  [{ runnerName: '25+ Points', overOrUnder: 'OVER' }, 25],
  [{ runnerName: 'Over 3 in the first half', overOrUnder: 'OVER' }, undefined],
  [{ runnerName: 'Schalke 04' }, undefined],
])('the line of %o is %s', (selection, line) => {
  expect(getHandicapValue(selection)).toBe(line);
});
