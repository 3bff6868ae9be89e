import { Decimal } from 'decimal.js';

// Stakes and prices are decimal. Doubles would miss the cent of 10.50 at 1.91: it wins 9.555, which pays 9.56.

/** The price of a parlay comes as a double: what lies beyond a millionth of a dollar is its noise. */
const toWholeCents = (dollars: Decimal) =>
  dollars.toDecimalPlaces(6).toDecimalPlaces(2, Decimal.ROUND_HALF_UP).toNumber();

const getProfitOfOneDollar = (decimalOdds: number, numLines: number) =>
  new Decimal(decimalOdds).minus(1).times(numLines);

/** The profit of a stake on each line, to the cent that is paid. */
export function calculateToWinFrom(wager: number, decimalOdds: number, numLines: number): number {
  return toWholeCents(getProfitOfOneDollar(decimalOdds, numLines).times(wager));
}

/** The stake for each line that wins this much, in whole cents. */
export function calculateWagerFrom(toWin: number, decimalOdds: number, numLines: number): number {
  const exactWager = new Decimal(toWin).div(getProfitOfOneDollar(decimalOdds, numLines));
  // What the noise of the price adds must not cost another cent.
  const places = Math.max(3, String(Math.floor(decimalOdds)).length + 1);
  return exactWager.toDecimalPlaces(places).toDecimalPlaces(2, Decimal.ROUND_CEIL).toNumber();
}
