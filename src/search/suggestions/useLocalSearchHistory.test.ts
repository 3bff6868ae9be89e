import { expect, test } from 'vitest';
import { withTerm } from './useLocalSearchHistory';

test.each([
  ['a new search comes first', 'c', 'c,a,b'],
  ['one made before moves there', 'B', 'B,a'],
])('%s', (_case, term, terms) => {
  expect(withTerm(['a', 'b'], term).join()).toBe(terms);
});
