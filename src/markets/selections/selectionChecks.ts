import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import type { SelectionIds } from './analytics/describeSelection';

/** There is no price for it, or none that can be bet on now. */
export const shouldShowAlertOnErrorDialog = (state: RootState, runner: SelectionIds) =>
  isRunnerPadlocked(getRunnerInfos(state), { marketSelectionId: getRunnerId(runner) });

/** A toggle would add it, not take it off. */
export const isAddingRunnerToBetslip = (state: RootState, runner: SelectionIds) =>
  !(getRunnerId(runner) in getUnplacedSelections(state));

/** The betslip is full. What is on it can still be taken off. */
export const shouldShowAlertOnLimitDialog = (state: RootState, runner: SelectionIds) =>
  Object.keys(getUnplacedSelections(state)).length >= state.session.selectionsLimit &&
  isAddingRunnerToBetslip(state, runner);
