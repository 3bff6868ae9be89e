import type { AppThunk } from '#/store/storeTypes';
import { betslipActions, type ToggledSelection } from '../model/betslipSlice';
import { BetslipMode, type Selection, ToggleSelectionIntention } from '../model/betslipTypes';

/** Takes one selection off the betslip; nothing happens if it is off already. */
export const removeSelectionByBetKey =
  (marketSelectionId: string, interaction: ToggledSelection['interaction'], source?: Selection['source']): AppThunk =>
  (dispatch, getState) => {
    const { selections } = getState().betslip;
    const entry = selections[marketSelectionId];
    const [runner] = entry?.legs ?? [];
    if (!entry || !runner) return;
    if (Object.keys(selections).length === 1) dispatch(betslipActions.updateMode(BetslipMode.CLOSED));
    dispatch(
      betslipActions.toggleSelection({
        runner,
        source: source ?? entry.source,
        interaction,
        intention: ToggleSelectionIntention.TOGGLE_OFF,
      }),
    );
  };
