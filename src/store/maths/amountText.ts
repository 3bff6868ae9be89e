// The text of an amount in dollars, from what a person types or pastes to what the field shows.

export const stripCommas = (text: string) => text.replaceAll(',', '');

/** Reads "12", "1." and ".5"; nothing for a text that is no number yet, such as a lone point. */
export function getNumberFromText(text: string | undefined): number | undefined {
  const plain = stripCommas(text ?? '');
  if (plain.trim() === '') return undefined;
  const amount = Number(plain);
  return Number.isNaN(amount) ? undefined : amount;
}

const grouped = new Intl.NumberFormat('en-US', { maximumFractionDigits: 2 });

/**
 * Digits with single commas among them, as many as the betslip takes, then at most two digits of cents: one more would
 * show another amount.
 */
export const isValidInput = (text: string) => /^(?!.*,[,.])(,?\d){0,15},?(\.\d{0,2})?$/.test(text);

/** "1234.50" reads "1,234.50" and ".5" reads "0.5", with every digit of the cents as it was typed. */
export function formatWithThousandsAndDecimals(text: string): string {
  const [dollars = '', cents] = stripCommas(text).split('.');
  if (dollars === '' && cents === undefined) return '';
  return grouped.format(Number(dollars)) + (cents === undefined ? '' : `.${cents}`);
}

/** What people paste with an amount: "$1,000 ". */
const withoutDecoration = (text: string) => text.replace(/[$\s]/g, '');

/** A phone's keyboard may write the digits, the point and the comma of Arabic or Persian. */
const inLatin = (text: string) =>
  text
    // Each row of digits begins at a multiple of 16.
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replace('٫', '.')
    .replaceAll('٬', ',');

/** An amount in a field, with a point before its cents. */
export interface WrittenAmount {
  text: string;
  /** The customer has written the point as a comma: "1,00" may yet become "1,000". */
  hasCommaForPoint?: boolean;
}

/** A key changes one character; more than that was pasted. */
function isByKey(text: string, shown: string): boolean {
  let start = 0;
  while (start < text.length && text[start] === shown[start]) start += 1;
  const rest = text.slice(start);
  return [shown.slice(start), shown.slice(start + 1)].some((tail) => tail === rest || tail === rest.slice(1));
}

/** What lies beyond the cents isn't taken, typed or pasted. */
const withoutFractions = (text: string) => text.replace(/(\.\d{2})\d+$/, '$1');

/**
 * Many people write 12.50 as "12,50". A comma with three digits after it groups thousands, any other one is a decimal
 * point. The commas that the field itself has set go on grouping, whatever a key does to the digits around them.
 */
export function readEdit(edited: string, { text: shown, hasCommaForPoint = false }: WrittenAmount): WrittenAmount {
  const text = withoutDecoration(inLatin(edited));
  const isTyped = isByKey(text, shown);
  if (hasCommaForPoint && isTyped && /^\d+\.\d{3}$/.test(text)) return { text: text.replace('.', '') };
  const lastComma = isTyped && shown.includes(',') ? /^([^.]*),()$/ : /^([^.]*),(\d*)$/;
  const [, dollars = '', cents] = lastComma.exec(text) ?? [];
  return cents === undefined || cents.length === 3
    ? { text: withoutFractions(text), hasCommaForPoint: isTyped && hasCommaForPoint && text.includes('.') }
    : { text: withoutFractions(`${dollars}.${cents}`), hasCommaForPoint: true };
}
