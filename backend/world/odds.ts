import type { Market } from './worldTypes.ts';

/** What a market's offered probabilities add up to beyond 1. It makes an even choice cost 1.91, or -110. */
const MARGIN = 0.048;
const LOWEST_ODDS = 1.01;
const HIGHEST_ODDS = 501;

/** The bookmaker's ladder: up to these odds, prices go in these steps. */
const LADDER = [
  [2, 0.01],
  [3, 0.02],
  [5, 0.05],
  [10, 0.1],
  [20, 0.5],
  [50, 1],
  [100, 5],
  [Infinity, 10],
] as const;

/** The odds offered for a selection that wins with this probability. */
export function offeredOdds(probability: number, { winners, runners }: Market): number {
  const odds = 1 / priced(probability, winners === 'one' ? runners.length : 2, winners === 'any');
  const step = LADDER.find(([upTo]) => odds <= upTo)?.[1] ?? 10;
  const rounded = Math.round(Math.round(odds / step) * step * 100) / 100;
  return Math.min(Math.max(rounded, LOWEST_ODDS), HIGHEST_ODDS);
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

/** 2.5 is 3/2. Exact for odds of two decimals. */
export function toFractionalOdds(decimalOdds: number): { numerator: number; denominator: number } {
  const numerator = Math.round((decimalOdds - 1) * 100);
  const divisor = greatestCommonDivisor(numerator, 100);
  return { numerator: numerator / divisor, denominator: 100 / divisor };
}

function greatestCommonDivisor(a: number, b: number): number {
  return b === 0 ? a : greatestCommonDivisor(b, a % b);
}
