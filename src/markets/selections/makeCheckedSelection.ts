import { EventNames } from '#/analytics';
import type { EventParameters } from '#/analytics/analyticsTypes';
import type { SelectionSource } from '#/betslip/model/betslipTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { alertActions, type DialogConfig } from '#/navigation/model/alertSlice';
import type { AppThunk } from '#/store/storeTypes';
import { SelectionInteractionLocation, SelectionInteractionType } from '../model/selectionInteraction';
import type { SelectionIds } from './analytics/describeSelection';
import {
  type BlockedReason,
  logAddToBetslip,
  logAddToBetslipBlocked,
  logRemoveFromBetslip,
} from './analytics/selectionLogs';
import { isAddingRunnerToBetslip, shouldShowAlertOnErrorDialog, shouldShowAlertOnLimitDialog } from './selectionChecks';
import { buildDialog, buildDownloadAppDialog, buildErrorDialog } from './selectionDialogs';
import { dispatchSelectionWithName } from './toggleWithName';

interface SelectionTap {
  runner: SelectionIds;
  source?: SelectionSource;
  analyticExtras?: EventParameters;
  /** A check has stopped the tap. */
  onToggleBlocked?(): void;
}

/** True when the step has dealt with the tap: no other one follows. */
type Step = (tap: SelectionTap) => AppThunk<boolean>;

const BLOCKED_ON_WEB = 'betslip_blocked_modal';

export const showDownloadAppDialogStep: Step =
  ({ onToggleBlocked }) =>
  (dispatch, _getState, { analytics }) => {
    if (!isMobileWeb) return false;
    dispatch(alertActions.showAlert(buildDownloadAppDialog()));
    onToggleBlocked?.();
    analytics.log(EventNames.SAW_MODAL, {
      eventCategory: 'sportsbook',
      eventLabel: BLOCKED_ON_WEB,
      module: BLOCKED_ON_WEB,
    });
    return true;
  };

export const refuse =
  (
    { runner, analyticExtras, onToggleBlocked }: SelectionTap,
    dialog: DialogConfig,
    reason: BlockedReason,
  ): AppThunk<true> =>
  (dispatch, _getState, { analytics }) => {
    dispatch(alertActions.showAlert(dialog));
    onToggleBlocked?.();
    logAddToBetslipBlocked({ analytics, analyticExtras, ...runner, reason });
    return true;
  };

export const showAlertOnLimitStep: Step = (tap) => (dispatch, getState) => {
  const state = getState();
  const isFull = shouldShowAlertOnLimitDialog(state, tap.runner);
  return isFull && dispatch(refuse(tap, buildDialog(state.session.selectionsLimit), 'max_selections_reached'));
};

export const showAlertOnError: Step = (tap) => (dispatch, getState) =>
  shouldShowAlertOnErrorDialog(getState(), tap.runner) && dispatch(refuse(tap, buildErrorDialog(), 'runner_not_found'));

const onCoupon = { type: SelectionInteractionType.Click, location: SelectionInteractionLocation.Coupon };

export const actionMakeSelection: Step =
  ({ runner, source, analyticExtras }) =>
  (dispatch, getState, { analytics }) => {
    const isAdding = isAddingRunnerToBetslip(getState(), runner);
    dispatch(dispatchSelectionWithName(runner, source, onCoupon));
    const log = isAdding ? logAddToBetslip : logRemoveFromBetslip;
    log({ analytics, ...runner, source, analyticExtras });
    return true;
  };

/** Runs the steps until one has dealt with the tap. */
export const mergeMakeSelection =
  (order: readonly Step[]) =>
  (tap: SelectionTap): AppThunk =>
  (dispatch) => {
    order.some((step) => dispatch(step(tap)));
  };

const checks = [showDownloadAppDialogStep, showAlertOnLimitStep, showAlertOnError];
export const makeCheckedSelection = mergeMakeSelection([...checks, actionMakeSelection]);
/** Refuses what can't be added, and adds nothing. */
export const preCheckSelectionCanBeMade = mergeMakeSelection(checks);
/** For whoever has checked by itself what it adds. */
export const makeSelectionWithoutChecks = mergeMakeSelection([actionMakeSelection]);
