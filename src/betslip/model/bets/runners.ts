import { getRunnerId } from '#/store/core/getRunnerId';
import type { BetLeg, ImpliedBet } from '../betslipTypes';

type Runner = Pick<BetLeg, 'marketId' | 'selectionId'>;

/** Whatever its line is at the moment. */
export const isSameRunner = (first: Runner, second: Partial<Runner>) =>
  first.marketId === second.marketId && first.selectionId === second.selectionId;

export const hasRunnerIn = (runners: readonly Runner[], wanted: Runner) =>
  runners.some((runner) => isSameRunner(runner, wanted));

/** Of all legs of a priced bet. */
export const getCombinedRunners = ({ legCombinations = [] }: Pick<ImpliedBet, 'legCombinations'>) =>
  legCombinations.flatMap(({ runners = [] }) => runners);

/** Each runner once, where it came first. */
export const withoutRepeats = <Leg extends Runner>(runners: readonly Leg[]): Leg[] => {
  const byId = new Map<string, Leg>();
  for (const runner of runners) if (!byId.has(getRunnerId(runner))) byId.set(getRunnerId(runner), runner);
  return [...byId.values()];
};
