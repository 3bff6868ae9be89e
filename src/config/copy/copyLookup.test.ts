import { describe, expect, it } from 'vitest';
import { createLookup, getCopy, handlePlurals } from './copyLookup';

const tree = {
  a: {
    text: 'Hello',
    money: 'Place ${total} bet',
    group: { one: '{count} leg', other: '{count} legs', none: 'No legs' },
  },
};
const resolve = getCopy(tree);
const resolvePlural = handlePlurals(tree);
const plural = { zero: 'a.group.none', one: 'a.group.one', other: 'a.group.other' };

describe('getCopy', () => {
  it.each([
    ['a.text', {}, 'Hello'],
    ['a.money', { total: '12.50', unused: 1 }, 'Place $12.50 bet'],
    ['a.money', { total: "$& $1 $'" }, "Place $$& $1 $' bet"],
    ['a.money', { total: null }, 'Place $ bet'],
    ['a.money', undefined, 'Place ${total} bet'],
  ])('fills the text of %s with %o', (key, params, text) => {
    expect(resolve(key, params)).toBe(text);
  });

  it.each(['no.such.key', 'a.txt', 'a.constructor', 'a.text.length', 'toString', 'a.', ''])(
    'gives the key %j back when it names nothing',
    (key) => {
      expect(resolve(key)).toBe(key);
    },
  );

  it('gives a group as it stands', () => {
    expect(resolve('a.group')).toBe(tree.a.group);
  });
});

it.each([null, undefined, ''])('shows nothing for the key %j', (key) => {
  expect(createLookup(tree)(key)).toBe('');
});

describe('handlePlurals', () => {
  it.each([
    [{ quantity: 0, ...plural }, 'No legs'],
    [{ quantity: 0, one: plural.one, other: plural.other }, '7 legs'],
    [{ quantity: 1, ...plural }, '7 leg'],
    [{ quantity: 2, ...plural }, '7 legs'],
    [{ quantity: 2, one: plural.one }, ''],
    [{ quantity: 2, other: 'a.missing' }, 'a.missing'],
  ])('resolves %o', (request, text) => {
    expect(resolvePlural(request, { count: 7 })).toBe(text);
  });
});
