import { expect, test } from 'vitest';
import { getMajorSportRoute } from './getMajorSportRoute';

test.each([
  ["ncaab-men's-matches", 'ncaab'],
  ['nhl---matches', 'nhl'],
  ['nfl', 'nfl'],
  ['larkspur-open', ''],
])('games of %s lead to the page "%s"', (urlName, pageId) => expect(getMajorSportRoute(urlName)).toBe(pageId));
