/*
 * Expects ids as numbers or texts to come out as numbers, anything else as undefined.
 */
import { expect, test } from 'vitest';
import { readId } from './readId';

test.each([
  [12, 12],
  ['12', 12],
  ['', undefined],
  ['12a', undefined],
  [0, undefined],
  [null, undefined],
])('the id %j is %s', (given, id) => expect(readId(given)).toBe(id));
