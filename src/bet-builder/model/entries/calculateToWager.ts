import { Decimal } from 'decimal.js';

/** Rounding may miss the stake that people would type: of 1.19 and 1.20 that win the same, it is 1.20. */
export function calculateToWager(toWin: number, decimalOdds: number): number {
  const profit = new Decimal(decimalOdds).minus(1);
  const wager = new Decimal(toWin).div(profit).toDecimalPlaces(2, Decimal.ROUND_HALF_UP);
  const lastDigit = wager.toFixed(2).slice(-1);
  const rounder = lastDigit === '9' ? wager.plus(0.01) : lastDigit === '1' ? wager.minus(0.01) : wager;
  const winsTheSame = rounder.times(profit).toDecimalPlaces(2, Decimal.ROUND_HALF_UP).equals(toWin);
  return (winsTheSame ? rounder : wager).toNumber();
}
