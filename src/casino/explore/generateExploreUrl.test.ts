import { expect, test } from 'vitest';
import { generateExploreUrl } from './generateExploreUrl';

test.each([
  [undefined, 'https://explore.example/?theme=dark'],
  ['star-players?comp=NBA', 'https://explore.example/star-players?comp=NBA&theme=dark'],
  ['@evil.example/x', 'https://explore.example/@evil.example/x?theme=dark'],
  ['.evil.example', 'https://explore.example/.evil.example?theme=dark'],
])('the path %s never leaves the site', (path, address) => {
  expect(generateExploreUrl('https://explore.example', 'DARK', path)).toBe(address);
});
