import { weakMapMemoize } from '@reduxjs/toolkit';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RootState } from '#/store/storeTypes';
import type { GroupBuild } from './passTheLegSlice';

/** Every grid of prices asks at every change of the store. */
const getHeldRunners = weakMapMemoize(
  ({ data, pendingOperations = [] }: GroupBuild) =>
    new Set([...(data?.legs ?? []).flatMap(({ parts = [] }) => parts.map(getRunnerId)), ...pendingOperations]),
);

/** Of these runners, those that the shared betslip holds, or is about to gain or lose. */
export function selectPassTheLegHighlights(
  { passTheLeg }: RootState,
  collabBetSlipId: string,
  runnerKeys: readonly string[],
): Record<string, true> {
  const groupBuild = passTheLeg.sharedBets[collabBetSlipId];
  if (!groupBuild) return {};
  const held = getHeldRunners(groupBuild);
  return Object.fromEntries(runnerKeys.filter((key) => held.has(key)).map((key) => [key, true]));
}

export const TOGGLE_SHARED_LEG = 'passTheLeg/TOGGLE_SHARED_LEG';

export interface SharedLegPress {
  collabBetSlipId: string;
  marketId: string;
  selectionId: number;
  /** It is on the shared betslip: the press takes it off. */
  isHighlighted: boolean;
}

/** Prices on the page of a shared betslip ask for it to be changed in place of the customer's own. */
export const toggleSharedLeg = (payload: SharedLegPress) => ({ type: TOGGLE_SHARED_LEG, payload });
