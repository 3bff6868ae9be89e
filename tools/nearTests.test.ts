import { expect, test } from 'vitest';
import { findNearTests } from './nearTests.ts';

test('a change is tried by the tests that import it, then by those further away', () => {
  const [nearest, ...others] = findNearTests(['src/config/dates/dateFormats.ts']);
  expect(nearest).toBe('src/config/dates/dates.test.ts');
  expect(others.length).toBeGreaterThan(10);
  expect(findNearTests(['README.md', 'src/gone.ts'])).toEqual([]);
});
