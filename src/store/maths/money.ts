/** Of sums of whole cents. Doubles miss these by less than a billionth: 0.1 + 0.2 are 0.3. */
export const roundToCents = (dollars: number) => Math.round(dollars * 100) / 100;

const wholeDollars = new Intl.NumberFormat('en-US', { maximumFractionDigits: 0 });
const dollarsAndCents = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "1,234.50", without a currency sign. The formatter rounds to the nearest cent, halves away from zero. */
export function formattedStringRoundingUp(value: number, isWholeOnly?: boolean): string {
  return (isWholeOnly ? wholeDollars : dollarsAndCents).format(value);
}

export { formattedStringRoundingUp as wagerFormatter };

/** "20" for whole dollars, "20.50" otherwise. */
export function totalWagerFormatter(value: number): string {
  return formattedStringRoundingUp(value, Number.isInteger(value));
}

// A formatter takes far longer to make than to use, and lists of bets are full of amounts.
const dollarFormats = new Map<number, Intl.NumberFormat>();

function getDollarFormat(fractionDigits: number): Intl.NumberFormat {
  const known = dollarFormats.get(fractionDigits);
  if (known) return known;
  const format = new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: fractionDigits,
    maximumFractionDigits: fractionDigits,
  });
  dollarFormats.set(fractionDigits, format);
  return format;
}

/** "$1,234.50", with cents unless told otherwise. */
export const dollarFormatter = (amount: number, fractionDigits = 2): string =>
  getDollarFormat(fractionDigits).format(amount);
