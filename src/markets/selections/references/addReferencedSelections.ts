import { BetModule } from '#/analytics';
import { withoutRepeats } from '#/betslip/model/bets/runners';
import { betslipActions } from '#/betslip/model/betslipSlice';
import type { SelectionContext, SelectionSource } from '#/betslip/model/betslipTypes';
import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import { isSelectionInBetSlip } from '#/betslip/model/selectors/mainSelectors';
import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { alertActions, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { AppDispatch, AppThunk, RootState } from '#/store/storeTypes';
import { SelectionType } from '../addToBetslipHelper';
import { addToBetslipThunk } from '../addToBetslipThunk';
import { type BlockedReason, logAddToBetslipBlocked } from '../analytics/selectionLogs';
import { makeLabel, makeModule } from '../analytics/selectionSource';
import { AlertOnLimitCopyKind, buildDialog, buildErrorDialog } from '../selectionDialogs';
import { fetchMarketsAndReturnValidRunners, type RunnerReference } from './fetchMarkets';

export interface ReferenceContext extends Pick<
  SelectionContext,
  'savedBetKey' | 'deepLinkUrl' | 'marketIdHash' | 'socialSharerAccountId'
> {
  selectionSource: SelectionSource;
}

const fetchingDialog: DialogConfig = {
  id: DialogConstants.DIALOG_ID_BETSLIP_DEEPLINK_FETCHING,
  contentStyle: DialogContentStyle.Modal,
};

/** The dialog has no buttons: it must go whatever happens, or the app is blocked. Who goes back from it has left. */
const fetchBehindDialog = (runners: readonly RunnerReference[]) => async (dispatch: AppDispatch) => {
  let isLeft = false;
  void dispatch(askInDialog(fetchingDialog)).then((buttonId) => (isLeft = buttonId !== undefined));
  try {
    const found = await dispatch(fetchMarketsAndReturnValidRunners(runners));
    return { found, isLeft };
  } finally {
    // By then the same dialog may be there for other selections.
    if (!isLeft) dispatch(alertActions.removeAlertId(fetchingDialog.id));
  }
};

export const getAnalyticsModule = (state: RootState, source: SelectionSource) =>
  source.kind === SelectionSourceKinds.PASS_THE_LEG ? BetModule.PASS_THE_LEG : makeModule(state, source);

const refuse =
  (dialog: DialogConfig, reason: BlockedReason): AppThunk<false> =>
  (dispatch, _getState, { analytics }) => {
    dispatch(alertActions.showAlert(dialog));
    logAddToBetslipBlocked({ analytics, marketId: '', selectionId: 0, reason });
    return false;
  };

/**
 * Who adds a group build once more wants it as it is now: without the legs that friends have taken off meanwhile, whatever
 * was typed for these. The parlay is on all that is there.
 */
const dropFormerLegs =
  ({ collabBetSlipId }: SelectionSource, legs: readonly RunnerReference[]): AppThunk =>
  (dispatch, getState) => {
    if (collabBetSlipId === undefined) return;
    const present = legs.map(getRunnerId);
    const selectionIds = Object.values(getUnplacedSelections(getState()))
      .filter(({ id, source }) => source?.collabBetSlipId === collabBetSlipId && !present.includes(id))
      .map(({ id }) => id);
    if (selectionIds.length > 0) dispatch(betslipActions.clearExpiredSelections({ selectionIds }));
  };

/**
 * Puts selections on the betslip that are known by their ids only. Resolves to false when the customer was told that
 * they can't be added, or didn't wait for them; selections that are there already are no refusal.
 */
export const addReferencedSelections =
  (
    runners: readonly RunnerReference[],
    { selectionSource, ...context }: ReferenceContext,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (runners.length === 0) return dispatch(refuse(buildErrorDialog(), 'runner_not_found'));

    const { found, isLeft } = await dispatch(fetchBehindDialog(runners));
    // Later they would join the bet that is about to be placed, at its amount. What a link brings takes none along, and a
    // link that is opened twice closes the dialog, too.
    if (isLeft && context.deepLinkUrl === undefined) return false;
    if (!found?.length) return dispatch(refuse(buildErrorDialog(), 'runner_not_found'));
    dispatch(dropFormerLegs(selectionSource, [...runners, ...found]));

    // The customer would take the rest for the whole bet.
    const tellWhatIsMissing = () => {
      if (found.length < runners.length) dispatch(alertActions.showAlert(buildErrorDialog('some')));
    };
    const state = getState();
    const isOnBetslip = isSelectionInBetSlip(state);
    const selections = withoutRepeats(found.filter((runner) => !isOnBetslip(runner)));
    if (selections.length === 0) {
      tellWhatIsMissing();
      return true;
    }
    const limit = state.session.selectionsLimit;
    if (Object.keys(getUnplacedSelections(state)).length + selections.length > limit) {
      return dispatch(refuse(buildDialog(limit, AlertOnLimitCopyKind.DEEPLINK), 'max_selections_reached'));
    }

    let isAdded = true;
    dispatch(
      addToBetslipThunk({
        ...context,
        selections,
        selectionType: SelectionType.ADD_MULTIPLE_SELECTIONS,
        source: selectionSource,
        analyticsModule: getAnalyticsModule(state, selectionSource),
        eventLabel: makeLabel(selectionSource) || undefined,
        onError: () => {
          isAdded = false;
        },
      }),
    );
    if (isAdded) tellWhatIsMissing();
    return isAdded;
  };
