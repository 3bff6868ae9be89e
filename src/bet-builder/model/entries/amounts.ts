import { Decimal } from 'decimal.js';
import { getNumberFromText } from '#/store/maths/amountText';
import { calculateToWinFrom } from '#/store/maths/toWin';

/** An amount in dollars and as a field shows it. */
export interface Amount {
  decimal?: number;
  formattedValue: string;
  /** What the same stake wins without the boost. */
  originalPrice?: string;
}

const formats = [0, 2].map(
  (minimumFractionDigits) => new Intl.NumberFormat('en-US', { minimumFractionDigits, maximumFractionDigits: 2 }),
);

/** "1234.5" reads "1,234.5", with two digits of cents "1,234.50". */
export function formatWithThousandsAndDecimals(text: string | undefined, minFractionDigits: 0 | 2 = 0): string {
  const amount = getNumberFromText(text);
  return amount === undefined ? '' : (formats[minFractionDigits / 2]?.format(amount) ?? '');
}

export function formatInputField(decimal: number, unboosted = 0): Amount {
  const amount = { decimal, formattedValue: formatWithThousandsAndDecimals(String(decimal), 2) };
  return unboosted ? { ...amount, originalPrice: formatWithThousandsAndDecimals(String(unboosted), 2) } : amount;
}

const SMALLEST_WAGER = 0.01;
const nothing: Amount = { formattedValue: '' };

export function calculateToWin(decimalOdds: number, wager: number | undefined, boostedOdds?: number): Amount {
  if (wager === undefined) return nothing;
  const unboosted = calculateToWinFrom(wager, decimalOdds, 1);
  if (boostedOdds === undefined) return formatInputField(unboosted);
  return formatInputField(calculateToWinFrom(wager, boostedOdds, 1), unboosted);
}

/** Rounding may miss the stake that people would type: of 1.19 and 1.20 that win the same, it is 1.20. */
export function calculateToWager(decimalOdds: number, toWin: number | undefined): Amount {
  const profit = new Decimal(decimalOdds).minus(1);
  if (toWin === undefined || !profit.greaterThan(0)) return nothing;
  const nearest = new Decimal(toWin).div(profit).toDecimalPlaces(2, Decimal.ROUND_HALF_UP);
  if (!nearest.isFinite()) return nothing;
  // At the longest odds a cent wins more than that, and nothing wins nothing.
  const wager = toWin > 0 ? Decimal.max(nearest, SMALLEST_WAGER) : nearest;
  const lastDigit = wager.toFixed(2).slice(-1);
  const rounder = lastDigit === '9' ? wager.plus(0.01) : lastDigit === '1' ? wager.minus(0.01) : wager;
  const winsTheSame = rounder.times(profit).toDecimalPlaces(2, Decimal.ROUND_HALF_UP).equals(toWin);
  return formatInputField((winsTheSame ? rounder : wager).toNumber());
}
