/*
 * Turns the ids of a runner into a toggle action that carries the runner's name and logo and says
 * which way the toggle goes. The thunk reads all of this from one snapshot of the state, taken
 * when it is dispatched. It checks neither price nor limit, so a caller that needs those checks
 * has to make them first.
 */
import { betslipActions } from '#/betslip/model/betslipSlice';
import type { ToggledSelection } from '#/betslip/model/selectionReducers';
import { ToggleSelectionIntention } from '#/betslip/model/betslipTypes';
import type { SelectionSource } from '#/betslip/model/betslipTypes';
import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import { getMarket, getRunnerDetailsNameAndLogo } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getMarketSelectionRunnerDetails } from '#/store/maths/wasPrice';
import type { AppThunk } from '#/store/storeTypes';
import type { SelectionIds } from './analytics/describeSelection';

/** Puts the runner on the betslip under its name, or takes it off. A market that the app doesn't hold stays off. */
export function dispatchSelectionWithName(
  runner: SelectionIds,
  source: SelectionSource | undefined,
  interaction: ToggledSelection['interaction'],
): AppThunk {
  return (dispatch, getState) => {
    const state = getState();
    const market = getMarket(state, runner.marketId);
    // Missing when the market isn't in the store, and also when no details are found for the
    // selection in it. The thunk then ends without an action or any sign to the caller.
    const details = market && getMarketSelectionRunnerDetails(market, runner.selectionId);
    if (!details) return;
    // Decides the direction by the presence of the key among the unplaced selections: with '1-7'
    // there, runner 7 of market 1 is toggled off, otherwise on.
    const isOn = getRunnerId(runner) in getUnplacedSelections(state);
    dispatch(
      betslipActions.toggleSelection({
        runner,
        ...getRunnerDetailsNameAndLogo(details),
        source,
        interaction,
        intention: isOn ? ToggleSelectionIntention.TOGGLE_OFF : ToggleSelectionIntention.TOGGLE_ON,
      }),
    );
  };
}
