import type { NewSelection } from '#/betslip/model/selectionReducers';
import type { Selection, SelectionContext } from '#/betslip/model/betslipTypes';
import { getRunnerDetailsNameAndLogo, getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getMarketSelectionRunnerDetails } from '#/store/maths/wasPrice';
import type { RootState } from '#/store/storeTypes';
import type { SelectionIds } from './analytics/describeSelection';
import { shouldShowAlertOnErrorDialog } from './selectionChecks';

/** What the customer wants with the selections. */
export const SelectionType = {
  ADD_SINGLE_SELECTION: 'ADD_SINGLE_SELECTION',
  ADD_MULTIPLE_SELECTIONS: 'ADD_MULTIPLE_SELECTIONS',
  REMOVE_SELECTION: 'REMOVE_SELECTION',
  REMOVE_MULTIPLE_SELECTIONS: 'REMOVE_MULTIPLE_SELECTIONS',
  /** Bets once more on what was just placed. */
  RETAIN_SELECTIONS: 'RETAIN_SELECTIONS',
} as const;
export type SelectionType = (typeof SelectionType)[keyof typeof SelectionType];

interface Gesture extends SelectionContext {
  state: RootState;
  currentBetslipSelections: Readonly<Record<string, Selection>>;
  /** Each once. */
  selections: readonly SelectionIds[];
  selectionType: SelectionType;
  isMobileWeb: boolean;
}

export type SelectionOutcome =
  | {
      type:
        | 'RETAIN_SELECTIONS'
        | 'SHOW_DOWNLOAD_APP_DIALOG'
        | 'SELECTIONS_DO_NOT_EXIST_IN_BETSLIP'
        | 'SELECTION_DOES_NOT_EXIST_IN_BETSLIP'
        | 'SHOW_ALERT_ON_ERROR_DIALOG'
        | 'SHOW_LIMIT_DIALOG'
        | 'NO_NEW_RUNNERS';
    }
  | { type: 'REMOVE_SELECTION'; payload: { marketSelectionId: string } }
  | { type: 'REMOVE_MULTIPLE_SELECTIONS'; payload: { marketSelectionIds: string[] } }
  | { type: 'ADD_TO_BETSLIP'; payload: { newSelections: NewSelection[] } };

function decideRemoval({ selections, selectionType, currentBetslipSelections }: Gesture): SelectionOutcome {
  const isOnBetslip = (id: string) => id in currentBetslipSelections;
  if (selectionType === SelectionType.REMOVE_MULTIPLE_SELECTIONS) {
    const marketSelectionIds = selections.map(getRunnerId).filter(isOnBetslip);
    if (marketSelectionIds.length === 0) return { type: 'SELECTIONS_DO_NOT_EXIST_IN_BETSLIP' };
    return { type: 'REMOVE_MULTIPLE_SELECTIONS', payload: { marketSelectionIds } };
  }
  const [first] = selections;
  if (!first) return { type: 'NO_NEW_RUNNERS' };
  const marketSelectionId = getRunnerId(first);
  if (!isOnBetslip(marketSelectionId)) return { type: 'SELECTION_DOES_NOT_EXIST_IN_BETSLIP' };
  return { type: 'REMOVE_SELECTION', payload: { marketSelectionId } };
}

/** All or none: the first selection that can't be added decides. */
function decideAddition({
  state,
  currentBetslipSelections,
  selections,
  selectionType: _selectionType,
  isMobileWeb: _isMobileWeb,
  ...context
}: Gesture): SelectionOutcome {
  const newSelections: NewSelection[] = [];
  const room = state.session.selectionsLimit - Object.keys(currentBetslipSelections).length;
  for (const runner of selections) {
    if (shouldShowAlertOnErrorDialog(state, runner)) return { type: 'SHOW_ALERT_ON_ERROR_DIALOG' };
    if (getRunnerId(runner) in currentBetslipSelections) continue;
    if (newSelections.length >= room) return { type: 'SHOW_LIMIT_DIALOG' };
    const market = getMarket(state, runner.marketId);
    const details = market && getMarketSelectionRunnerDetails(market, runner.selectionId);
    const { name, nameAbbr, logo } = details ? getRunnerDetailsNameAndLogo(details) : {};
    newSelections.push({ ...runner, runnerName: name, runnerNameAbbr: nameAbbr, logo, ...context });
  }
  return newSelections.length > 0 ? { type: 'ADD_TO_BETSLIP', payload: { newSelections } } : { type: 'NO_NEW_RUNNERS' };
}

/** What a press on prices means for the betslip as it stands. */
export function addToBetslipHelper(gesture: Gesture): SelectionOutcome {
  const { selectionType, isMobileWeb } = gesture;
  if (selectionType === SelectionType.RETAIN_SELECTIONS) return { type: 'RETAIN_SELECTIONS' };
  if (isMobileWeb) return { type: 'SHOW_DOWNLOAD_APP_DIALOG' };
  const isRemoval =
    selectionType === SelectionType.REMOVE_SELECTION || selectionType === SelectionType.REMOVE_MULTIPLE_SELECTIONS;
  return isRemoval ? decideRemoval(gesture) : decideAddition(gesture);
}
