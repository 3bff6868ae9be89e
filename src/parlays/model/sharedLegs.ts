import { getRunnerId } from '#/store/core/getRunnerId';
import type { RootState } from '#/store/storeTypes';

/** Of these runners, those that the shared betslip holds, or is about to gain or lose. */
export function selectPassTheLegHighlights(
  { passTheLeg }: RootState,
  collabBetSlipId: string,
  runnerKeys: readonly string[],
): Record<string, true> {
  const { data, pendingOperations = [] } = passTheLeg.sharedBets[collabBetSlipId] ?? {};
  const held = new Set([
    ...(data?.legs ?? []).flatMap(({ parts = [] }) => parts.map(getRunnerId)),
    ...pendingOperations,
  ]);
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
