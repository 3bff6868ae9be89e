import { expect, test } from 'vitest';
import { getPageTitle } from './pageTitle';

test.each([
  ['https://quorvel.example/sports/nfl', 'NFL'],
  ['/sports/sports-page?tab=game-lines#top', 'Sports Page - Game Lines'],
  ['/sports/', ''],
  [undefined, ''],
])('the page at %s is called "%s"', (url, title) => {
  expect(getPageTitle(url)).toBe(title);
});
