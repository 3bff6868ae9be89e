import { expect, test } from 'vitest';
import {
  formatInput,
  formatWithThousandsAndDecimals,
  getNumberFromText,
  isValidInput,
  withoutDecoration,
} from './amountText';

test.each([
  ['1234', '1,234', '1,234'],
  ['1234.5', '1,234.5', '1,234.5'],
  ['1000.0', '1000.0', '1,000.0'],
  ['1.50', '1.5', '1.50'],
  ['.5', '0.5', '0.5'],
  ['.', '.', '0.'],
  ['0012', '12', '12'],
  ['1,2,3', '123', '123'],
  ['', '', ''],
])('%j is shown as %j, in a field that keeps the cents as %j', (text, formatted, kept) => {
  expect([formatInput(text), formatWithThousandsAndDecimals(text)]).toEqual([formatted, kept]);
});

test('amounts are taken as people write them; a third decimal or a sixteenth digit is not', () => {
  const taken = ['', '.', '5.', '.5', '12', '1,234.56', '1,2', ',234', '123456789012345'];
  const refused = ['1,,234', '1,.5', '1.,5', '1.2,', '1.234', '-5', '1e3', '1 0', '1.2.3', '1234567890123456'];
  expect([...taken, ...refused].filter(isValidInput)).toEqual(taken);
  expect(withoutDecoration(' $1,000.50\n')).toBe('1,000.50');
});

test('a text that is no number yet has no value', () => {
  expect(['1,234.5', '.5', '12.', ',', '.', '', undefined].map(getNumberFromText)).toEqual([
    1234.5,
    0.5,
    12,
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});
