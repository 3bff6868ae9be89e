import { BetModule } from '#/analytics';
import { withoutRepeats } from '#/betslip/model/bets/runners';
import type { SelectionContext, SelectionSource } from '#/betslip/model/betslipTypes';
import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import { isSelectionInBetSlip } from '#/betslip/model/selectors/mainSelectors';
import { alertActions, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import type { AppThunk, RootState } from '#/store/storeTypes';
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

/** The dialog has no buttons: it must go whatever happens, or the app is blocked. */
const fetchBehindDialog =
  (runners: readonly RunnerReference[]): AppThunk<ReturnType<ReturnType<typeof fetchMarketsAndReturnValidRunners>>> =>
  async (dispatch) => {
    dispatch(alertActions.showAlert(fetchingDialog));
    try {
      return await dispatch(fetchMarketsAndReturnValidRunners(runners));
    } finally {
      dispatch(alertActions.removeAlertId(fetchingDialog.id));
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
 * Puts selections on the betslip that are known by their ids only. Resolves to false when the customer was told that
 * they can't be added; selections that are there already are no refusal.
 */
export const addReferencedSelections =
  (
    runners: readonly RunnerReference[],
    { selectionSource, ...context }: ReferenceContext,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (runners.length === 0) return dispatch(refuse(buildErrorDialog(), 'runner_not_found'));

    const found = await dispatch(fetchBehindDialog(runners));
    if (!found?.length) return dispatch(refuse(buildErrorDialog(), 'runner_not_found'));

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
