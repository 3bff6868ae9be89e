/*
 * Looks a selection up by its id and toggles it off with the runner of its first leg. For the last
 * selection the betslip's mode is set to closed before the toggle, and the router leaves after it.
 */
import type { AppThunk } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';
import type { ToggledSelection } from '../model/selectionReducers';
import { BetslipMode, type Selection, ToggleSelectionIntention } from '../model/betslipTypes';

/** Takes one selection off the betslip, which closes with its last one; nothing happens if it is off already. */
export const removeSelectionByBetKey =
  (marketSelectionId: string, interaction: ToggledSelection['interaction'], source?: Selection['source']): AppThunk =>
  (dispatch, getState, { router }) => {
    // Read before anything is dispatched, so the count still includes the selection to be removed:
    // 1 means that it is the last, 2 that the betslip stays open.
    const { selections } = getState().betslip;
    const entry = selections[marketSelectionId];
    const [runner] = entry?.legs ?? [];
    if (!entry || !runner) return;
    const isLast = Object.keys(selections).length === 1;
    if (isLast) dispatch(betslipActions.updateMode(BetslipMode.CLOSED));
    dispatch(
      betslipActions.toggleSelection({
        runner,
        source: source ?? entry.source,
        interaction,
        intention: ToggleSelectionIntention.TOGGLE_OFF,
      }),
    );
    // Uses the answer from before the toggle; a new count here would no longer include the removed
    // selection.
    if (isLast) router.leaveBetslip();
  };
