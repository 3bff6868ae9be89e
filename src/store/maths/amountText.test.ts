import { expect, test } from 'vitest';
import {
  formatWithThousandsAndDecimals,
  getNumberFromText,
  isValidInput,
  readEdit,
  type WrittenAmount,
} from './amountText';

test.each([
  ['1234', '1,234'],
  ['1234.5', '1,234.5'],
  ['1000.0', '1,000.0'],
  ['1.50', '1.50'],
  ['.5', '0.5'],
  ['.', '0.'],
  ['0012', '12'],
  ['1,2,3', '123'],
  ['', ''],
])('%j is shown as %j', (text, shown) => {
  expect(formatWithThousandsAndDecimals(text)).toBe(shown);
});

test('amounts are taken as people write them; a third decimal or a sixteenth digit is not', () => {
  const taken = ['', '.', '5.', '.5', '12', '1,234.56', '1,2', ',234', '123456789012345'];
  const refused = ['1,,234', '1,.5', '1.,5', '1.2,', '1.234', '-5', '1e3', '1 0', '1.2.3', '1234567890123456'];
  expect([...taken, ...refused].filter(isValidInput)).toEqual(taken);
});

/** Written key by key into a field that groups as it goes. */
function write(keys: string): string {
  let field: WrittenAmount = { text: '' };
  for (const key of keys) {
    const shown = formatWithThousandsAndDecimals(field.text);
    const edited = key === '<' ? shown.slice(0, -1) : shown + key;
    const next = readEdit(edited, { ...field, text: shown });
    if (isValidInput(next.text)) field = next;
  }
  return formatWithThousandsAndDecimals(field.text);
}

test.each([
  ['12,50', '12.50'],
  ['12,5', '12.5'],
  ['1,234', '1,234'],
  ['1234,5', '1,234.5'],
  ['12.345', '12.34'],
  ['1.234', '1.23'],
  ['١٢٫٥٠', '12.50'],
  ['۱۲۳', '123'],
])('%j is %j, pasted or typed', (text, amount) => {
  expect(write(text)).toBe(amount);
  // Over nothing, or over an amount that was written with a comma.
  for (const field of [{ text: '' }, { text: '7.50', hasCommaForPoint: true }]) {
    expect(formatWithThousandsAndDecimals(readEdit(` $${text}\n`, field).text)).toBe(amount);
  }
});

test('commas that the field has set only group, also while digits go and come', () => {
  expect([write('12345'), write('1234<'), write('1234<<5'), write('1234567<')]).toEqual([
    '12,345',
    '123',
    '125',
    '123,456',
  ]);
  expect(readEdit('1,234,567.50', { text: '' }).text).toBe('1,234,567.50');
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
