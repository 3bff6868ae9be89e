import { createSelector } from '@reduxjs/toolkit';
import { getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { getSingles } from './betslipSelectors';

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
