import { expect, test } from 'vitest';
import { getMissing } from './groupBuildRules';

const by = (...names: (string | undefined)[]) => ({
  id: 'g',
  legs: names.map((displayName, index) => ({ id: String(index), contributedBy: { displayName } })),
});

test.each([
  ['nothing yet', undefined, { legCount: 3, friendCount: 2 }],
  ['one friend alone', by('Ann', 'Ann', 'Ann'), { legCount: 0, friendCount: 1 }],
  ['two friends with a leg each', by('Ann', 'Bob'), { legCount: 1, friendCount: 0 }],
  ['a friend without a name', by('Ann', ' ', undefined), { legCount: 0, friendCount: 1 }],
  ['names that differ in their letters’ case', by('Ann', 'ann', 'Ann'), { legCount: 0, friendCount: 0 }],
])('what a group build lacks: %s', (_name, sharedBet, missing) => {
  expect(getMissing(sharedBet)).toEqual(missing);
});
