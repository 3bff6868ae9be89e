import { Decimal } from 'decimal.js';
import type { RunnerResult } from '../worldTypes.ts';
import type { BetLeg, BetPart, Cents, Reward } from './bookTypes.ts';
import { boostOf } from './rewardRules.ts';

/** All ways to choose `size` of the items, in their order. */
export function combinations<Item>(items: readonly Item[], size: number): Item[][] {
  if (size === 0) return [[]];
  if (size > items.length) return [];
  return items.flatMap((item, index) => combinations(items.slice(index + 1), size - 1).map((rest) => [item, ...rest]));
}

interface PricedLeg extends Pick<BetLeg, 'decimalOdds'> {
  parts: Pick<BetPart, 'decimalOdds' | 'wonShare'>[];
}

/** The odds of a leg without its void selections: 1 when nothing is left of it. */
export function oddsWithoutVoid({ parts, decimalOdds }: PricedLeg, results: readonly (RunnerResult | undefined)[]) {
  if (!results.includes('PUSH')) return decimalOdds;
  const productOf = (isVoid: boolean) =>
    parts.reduce(
      (product, part, index) => ((results[index] === 'PUSH') === isVoid ? product * part.decimalOdds : product),
      1,
    );
  // Selections that hardly go together have long odds as a pair, which one of them is not to keep.
  return Math.max(1, Math.min(decimalOdds / productOf(true), productOf(false)));
}

/** After a dead heat this part of the stake is paid at full odds, and the rest is lost. */
export const wonShareOf = (legs: readonly Pick<PricedLeg, 'parts'>[]): number =>
  legs.flatMap(({ parts }) => parts).reduce((share, { wonShare = 1 }) => share * wonShare, 1);

/** A leg as settled: its odds count, or 1 when it is void, or 0 when it is lost. */
export function settledOdds(leg: PricedLeg, results: readonly RunnerResult[]): number {
  if (results.includes('LOSER')) return 0;
  return oddsWithoutVoid(leg, results) * wonShareOf([leg]);
}

/** Odds are doubles: what lies beyond a millionth of a dollar is their noise. */
const toCents = (amount: Decimal): Cents =>
  amount.toDecimalPlaces(4).toDecimalPlaces(0, Decimal.ROUND_HALF_UP).toNumber();

/** A bonus bet pays up to its amount; the customer pays the rest. */
export const paidByBonusBet = (stake: Cents, reward: Reward | undefined): Cents =>
  reward?.kind === 'BONUS_BET' ? Math.min(stake, reward.amount ?? 0) : 0;

/** The odds count what a dead heat leaves; a reward is for that share of the stake only. */
function exactLineReturn(stake: Cents, odds: readonly number[], reward: Reward | undefined, wonShare: number): Decimal {
  const total = odds.reduce((product, factor) => product.times(factor), new Decimal(stake));
  if (total.isZero()) return total;
  const profit = total.minus(new Decimal(stake).times(wonShare));
  const bonus = new Decimal(paidByBonusBet(stake, reward)).times(wonShare);
  return total.plus(profit.times(boostOf(reward)).div(100)).minus(bonus);
}

/** What a line returns at these odds, with the stake that the customer paid. */
export const lineReturn = (
  stake: Cents,
  odds: readonly number[],
  reward: Reward | undefined,
  wonShare: number,
): Cents => toCents(exactLineReturn(stake, odds, reward, wonShare));

/** What a stake of 1 on each line returns if everything wins. */
export function sumOfLines(legOdds: readonly number[], foldSize: number): number {
  const lines = combinations(legOdds, foldSize);
  return lines.reduce((sum, line) => sum + line.reduce((product, odds) => product * odds, 1), 0);
}

/**
 * What a bet returns, each line at the odds of its legs: fractions of a cent count until all are added up. Bets with a
 * reward have one line, so that the share won is that of all their legs.
 */
export function totalReturn(
  stakePerLine: Cents,
  legOdds: readonly number[],
  foldSize: number,
  reward: Reward | undefined,
  wonShare = 1,
): Cents {
  const lines = combinations(legOdds, foldSize);
  const returns = lines.map((odds) => exactLineReturn(stakePerLine, odds, reward, wonShare));
  return toCents(Decimal.sum(0, ...returns));
}
