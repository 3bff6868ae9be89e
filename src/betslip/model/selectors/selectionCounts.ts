import { createSelector } from '@reduxjs/toolkit';
import { getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { getNumberOfSelectionsInBetslip, getSingles } from './betslipSelectors';
import { getClosedOrSuspendedRunners } from './mainSelectors';

export const selectBetslipSelectionByRunnerId = (marketSelectionId: string) => (state: RootState) =>
  getSingles(state)[marketSelectionId];

/** The selections that are known to be open. */
export const getActiveSingleBetCount = createSelector(
  getSingles,
  getRunnerInfos,
  (singles, infos) =>
    Object.keys(singles).filter((marketSelectionId) => !isRunnerPadlocked(infos, { marketSelectionId })).length,
);
export const getIsAnySelectionNotActive = (state: RootState) =>
  getActiveSingleBetCount(state) < Object.keys(getSingles(state)).length;

export const getInactiveSinglesBetsCount = (state: RootState) => getClosedOrSuspendedRunners(state).length;
/** The selections that aren't known to be closed or suspended: one without a price counts. */
export const getActiveSingleBetsCount = (state: RootState) =>
  getNumberOfSelectionsInBetslip(state) - getInactiveSinglesBetsCount(state);
