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

/** "$1,234.50", with cents unless told otherwise. */
export function dollarFormatter(amount: number, fractionDigits = 2): string {
  return amount.toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: fractionDigits,
    maximumFractionDigits: fractionDigits,
  });
}
