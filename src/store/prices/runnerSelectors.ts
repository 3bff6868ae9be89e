import { createSelector } from '@reduxjs/toolkit';
import { RunnerStatus } from '#/services/documents/betting';
import { getRunnerId } from '../core/getRunnerId';
import type { RootState } from '../storeTypes';
import { OddsChange } from './movement';
import { getTrueOddsOnShow, type RunnerInfo, type RunnerInfos } from './runnerInfo';

// Three ways to ask, by what the caller holds: the whole state, the runner map, or the cache.
interface RunnerKey {
  marketSelectionId: string;
}
type Leg = Parameters<typeof getRunnerId>[0];

export const getRunnerInfos = (state: RootState): RunnerInfos => state.cache.runnerInfos;
export const getRunner =
  (runnerKey: string) =>
  (state: RootState): RunnerInfo | undefined =>
    state.cache.runnerInfos[runnerKey];

export const getMultipleRunners = createSelector(
  getRunnerInfos,
  (_state: RootState, runnerKeys: readonly string[]) => runnerKeys,
  (infos, runnerKeys) => Object.fromEntries(runnerKeys.map((key) => [key, infos[key]])),
);

export const getRunnerHandicap = (cache: Pick<RootState['cache'], 'runnerInfos'>, { marketSelectionId }: RunnerKey) =>
  cache.runnerInfos[marketSelectionId]?.handicap;
export const getRunnerHandicapChange = (infos: RunnerInfos, { marketSelectionId }: RunnerKey) =>
  infos[marketSelectionId]?.handicapChange ?? OddsChange.NONE;
export const getRunnerOddsChange = (infos: RunnerInfos, { marketSelectionId }: RunnerKey) =>
  infos[marketSelectionId]?.oddsChange ?? OddsChange.NONE;
export const getRunnerTrueDecimalOdds = (infos: RunnerInfos, { marketSelectionId }: RunnerKey) =>
  getTrueOddsOnShow(infos[marketSelectionId] ?? {})?.decimalOdds?.decimalOdds;

export const isRunnerSuspended = (infos: RunnerInfos, { marketSelectionId }: RunnerKey) =>
  infos[marketSelectionId]?.runnerStatus === RunnerStatus.SUSPENDED;
export const isRunnerClosed = (infos: RunnerInfos, { marketSelectionId }: RunnerKey) =>
  infos[marketSelectionId]?.runnerStatus === RunnerStatus.REMOVED;
export type RunnerStop = 'closed' | 'notOfferedHere' | 'suspended';
/** Why the customer can't bet on the runner, if so. */
export function getRunnerStop(infos: RunnerInfos, { marketSelectionId }: RunnerKey): RunnerStop | undefined {
  const { runnerStatus, isBlockedHere } = infos[marketSelectionId] ?? {};
  if (runnerStatus === RunnerStatus.REMOVED) return 'closed';
  if (isBlockedHere) return 'notOfferedHere';
  return runnerStatus === RunnerStatus.SUSPENDED ? 'suspended' : undefined;
}
/** The widest test: a runner that nothing is known of is locked, too. */
export const isRunnerPadlocked = (infos: RunnerInfos, { marketSelectionId }: RunnerKey) =>
  infos[marketSelectionId]?.runnerStatus !== RunnerStatus.ACTIVE;
export const isClosedOrSuspendedSingleRunner = (infos: RunnerInfos, marketSelectionId: string) =>
  isRunnerClosed(infos, { marketSelectionId }) || isRunnerSuspended(infos, { marketSelectionId });

/** A bet on all of these legs can't be had now. */
export const getIsOffSale =
  (legs: readonly Leg[]) =>
  (state: RootState): boolean =>
    legs.some((leg) => isClosedOrSuspendedSingleRunner(getRunnerInfos(state), getRunnerId(leg)));

type PitcherOptions = NonNullable<RootState['betslip']['selections'][string]['pitcherOptions']>;
const noOptions: PitcherOptions = [];

export const getPitcherOptions = (state: RootState, { marketSelectionId }: RunnerKey): PitcherOptions =>
  state.betslip.selections[marketSelectionId]?.pitcherOptions ?? noOptions;

/** As the betslip row shows it; the empty text for a runner that isn't there. */
export const getSingleBetName = (selections: RootState['betslip']['selections'], runnerKey: string): string =>
  selections[runnerKey]?.name ?? selections[runnerKey]?.nameAbbr ?? '';
