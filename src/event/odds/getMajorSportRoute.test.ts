/*
 * Runs league names through the path formatter first, so the table also checks that its output
 * matches the lookup's keys.
 */
import { expect, test } from 'vitest';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { getMajorSportRoute } from './getMajorSportRoute';

test.each([
  ["NCAAB Men's Matches", 'ncaab'],
  ['NHL - Matches', 'nhl'],
  ['NFL', 'nfl'],
  ['Larkspur Open', ''],
])('games of %s lead to the page "%s"', (name, pageId) =>
  expect(getMajorSportRoute(formatStringToSafePathComponent(name))).toBe(pageId),
);
