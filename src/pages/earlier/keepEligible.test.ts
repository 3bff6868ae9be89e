/*
 * Checks which rows and competitions are left after filtering by eligible ids.
 */
import { expect, test } from 'vitest';
import { keepEligible } from './keepEligible';

test('games that may not be watched go, and a competition goes with its last one', () => {
  const row = (eventId: number) => ({ eventId, marketIds: [String(eventId)] });
  const displays = [
    { competitionId: 1, rows: [row(1), row(2)] },
    { competitionId: 2, rows: [row(3)] },
    { competitionId: 3 },
  ];
  // Only row 2 is eligible. Id 4 matches nothing, and competition 3 has no rows at all.
  expect(keepEligible(displays, [2, 4])).toEqual([{ competitionId: 1, rows: [row(2)] }]);
});
