import type { Market } from './worldTypes.ts';

/** What a market's offered probabilities add up to beyond 1. It makes an even choice cost 1.91, or -110. */
const MARGIN = 0.048;
const LOWEST_ODDS = 1.01;
const HIGHEST_ODDS = 501;

/** The bookmaker's ladder: up to this size, American prices go in these steps. */
const LADDER = [
  [200, 1],
  [400, 5],
  [1_000, 10],
  [2_000, 50],
  [5_000, 100],
  [10_000, 500],
] as const;
const LONGEST_STEP = 1_000;

/** The odds offered for a selection that wins with this probability. */
export function offeredOdds(probability: number, { winners, runners }: Market): number {
  const american = toAmericanOdds(1 / priced(probability, winners === 'one' ? runners.length : 2, winners === 'any'));
  const step = LADDER.find(([upTo]) => Math.abs(american) <= upTo)?.[1] ?? LONGEST_STEP;
  const odds = toDecimalOdds(Math.round(american / step) * step);
  return Math.min(Math.max(odds, LOWEST_ODDS), HIGHEST_ODDS);
}

/**
 * The margin is spread over the other outcomes' probability, so that it stays however certain one of them gets. A
 * selection without a counterpart carries its own.
 */
function priced(probability: number, outcomes: number, isAlone: boolean): number {
  if (isAlone) return probability * (1 + 2 * MARGIN * (1 - probability));
  return probability + (MARGIN * (1 - probability)) / (outcomes - 1);
}

/** 2.5 is +150, 1.5 is -200. */
export function toAmericanOdds(decimalOdds: number): number {
  const profit = decimalOdds - 1;
  return profit >= 1 ? Math.round(profit * 100) : -Math.round(100 / profit);
}

/** -116 is 1.862068...: all its digits count, or $10 would win less than the $8.62 that the price promises. */
const toDecimalOdds = (americanOdds: number) => 1 + (americanOdds > 0 ? americanOdds / 100 : -100 / americanOdds);

/** The nearest odds that an American price can say. */
export const roundOdds = (decimalOdds: number) => toDecimalOdds(toAmericanOdds(decimalOdds));

/** 2.5 is 3/2: as exact as the American price. */
export function toFractionalOdds(decimalOdds: number): { numerator: number; denominator: number } {
  const americanOdds = toAmericanOdds(decimalOdds);
  const [numerator, denominator] = americanOdds > 0 ? [americanOdds, 100] : [100, -americanOdds];
  const divisor = greatestCommonDivisor(numerator, denominator);
  return { numerator: numerator / divisor, denominator: denominator / divisor };
}

function greatestCommonDivisor(a: number, b: number): number {
  return b === 0 ? a : greatestCommonDivisor(b, a % b);
}
