import { withoutRepeats } from '#/betslip/model/bets/runners';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import type { SelectionContext, SelectionSource } from '#/betslip/model/betslipTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { AppThunk } from '#/store/storeTypes';
import { addToBetslipHelper, type SelectionType } from './addToBetslipHelper';
import type { SelectionIds } from './analytics/describeSelection';
import { getPageNameAndLastLevelPath } from './analytics/getPageNameAndLastLevelPath';
import { logAddToBetslipSuccessThunk } from './analytics/logAddToBetslipSuccessThunk';
import { logRemoveFromBetslip } from './analytics/selectionLogs';
import { refuse, showDownloadAppDialogStep } from './makeCheckedSelection';
import { buildDialog, buildErrorDialog } from './selectionDialogs';

export interface AddToBetslipRequest extends Omit<
  SelectionContext,
  'pageName' | 'pageLastLevelPath' | 'tabSource' | 'couponPillSource'
> {
  selections: readonly SelectionIds[];
  selectionType: SelectionType;
  /** The price of a card's whole bet. */
  betDecimalOdds?: number;
  source?: SelectionSource;
  /** The press was refused: nothing has changed on the betslip. */
  onError?(): void;
  /** Of the web page that offered the selections. */
  crossSellTab?: string;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Every press on a price ends here: puts selections on the betslip, or takes them off. */
export function addToBetslipThunk(request: AddToBetslipRequest): AppThunk {
  return (dispatch, getState, { analytics }) => {
    const { selections: named, selectionType, betDecimalOdds, source, onError, crossSellTab, ...context } = request;
    // A link may name a selection twice.
    const selections = withoutRepeats(named);
    const state = getState();
    const tab = textOf(analytics.getCurrentScreenParams('tabActive')) ?? crossSellTab;
    const couponPillActive = textOf(analytics.getCurrentScreenParams('couponPillActive'));
    const page = getPageNameAndLastLevelPath();

    const analyticExtras = context.analyticsModule ? { module: context.analyticsModule } : undefined;
    const [runner = { marketId: '', selectionId: 0 }] = selections;
    const tap = { runner, analyticExtras, onToggleBlocked: onError };
    const logRemoval = (...ids: string[]) => {
      const removed = selections.filter((selection) => ids.includes(getRunnerId(selection)));
      for (const selection of removed) logRemoveFromBetslip({ analytics, analyticExtras, ...selection });
    };
    const logSuccess = () =>
      void dispatch(
        logAddToBetslipSuccessThunk({
          ...context,
          selections,
          betDecimalOdds,
          page: page.pageName,
          tab,
          couponPillActive,
        }),
      );

    const outcome = addToBetslipHelper({
      state,
      currentBetslipSelections: getUnplacedSelections(state),
      selections,
      selectionType,
      isMobileWeb,
      ...context,
      ...page,
      tabSource: tab,
      couponPillSource: couponPillActive,
    });
    switch (outcome.type) {
      case 'RETAIN_SELECTIONS':
        dispatch(betslipActions.retainSelections());
        return logSuccess();
      case 'SHOW_DOWNLOAD_APP_DIALOG':
        return void dispatch(showDownloadAppDialogStep(tap));
      case 'SHOW_ALERT_ON_ERROR_DIALOG':
        return void dispatch(refuse(tap, buildErrorDialog(), 'runner_not_found'));
      case 'SHOW_LIMIT_DIALOG':
        return void dispatch(refuse(tap, buildDialog(state.session.selectionsLimit), 'max_selections_reached'));
      case 'REMOVE_SELECTION':
        dispatch(betslipActions.removeSelection(outcome.payload));
        return logRemoval(outcome.payload.marketSelectionId);
      case 'REMOVE_MULTIPLE_SELECTIONS':
        dispatch(betslipActions.removeMultipleSelections(outcome.payload));
        return logRemoval(...outcome.payload.marketSelectionIds);
      case 'ADD_TO_BETSLIP': {
        const newSelections = outcome.payload.newSelections.map((selection) => ({ ...selection, source }));
        dispatch(betslipActions.addToBetslip({ newSelections }));
        return logSuccess();
      }
      default:
        return undefined;
    }
  };
}
