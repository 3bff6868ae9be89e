/*
 * Compares runners by market and selection together, since a selection id alone doesn't name a
 * runner; the handicap plays no part.
 */
import { getRunnerId } from '#/store/core/getRunnerId';
import type { BetLeg } from '../betslipTypes';

type Runner = Pick<BetLeg, 'marketId' | 'selectionId'>;

export const hasRunnerIn = (runners: readonly Runner[], { marketId, selectionId }: Runner) =>
  runners.some((runner) => runner.marketId === marketId && runner.selectionId === selectionId);

/**
 * True if at least one runner is in both lists; false if either is empty.
 */
export const hasRunnerInRunners = (first: readonly Runner[], second: readonly Runner[]) =>
  first.some((runner) => hasRunnerIn(second, runner));

/** Each runner once, where it came first. */
export const withoutRepeats = <Leg extends Runner>(runners: readonly Leg[]): Leg[] => {
  // A Map keeps the order of insertion, so the result follows the first appearances.
  const byId = new Map<string, Leg>();
  for (const runner of runners) if (!byId.has(getRunnerId(runner))) byId.set(getRunnerId(runner), runner);
  return [...byId.values()];
};
