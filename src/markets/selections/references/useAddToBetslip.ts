/*
 * Gives components a function that dispatches addReferencedSelections for a list of runner
 * references. The two exported wrappers call the same hook and differ in the context they hand it:
 * the source of the selections and, for My Bets, an optional savedBetKey.
 */
import type { SelectionSource } from '#/betslip/model/betslipTypes';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { addReferencedSelections, type ReferenceContext } from './addReferencedSelections';
import type { RunnerReference } from './fetchMarkets';

/** Adds selections by their ids, whoever noted them. Resolves to false when that was refused. */
export function useHandleAddMarketToState(context: ReferenceContext) {
  const dispatch = useStoreDispatch();
  // The function is not memoised here, so it should not be relied on as a stable effect
  // dependency.
  return (runners: readonly RunnerReference[]) => dispatch(addReferencedSelections(runners, context));
}

/**
 * Made once at module level, so each render passes on the same source object.
 */
const ofMyBets: SelectionSource = { kind: SelectionSourceKinds.MYBETS };
const ofReward: SelectionSource = { kind: SelectionSourceKinds.REWARD };

export const useAddToBetslipViaMyBets = (savedBetKey?: string) =>
  useHandleAddMarketToState({ selectionSource: ofMyBets, savedBetKey });

export const useAddToBetslipViaReward = () => useHandleAddMarketToState({ selectionSource: ofReward });
