import { useEffect, useEffectEvent } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions, type DialogConfig } from '#/navigation/model/alertSlice';
import { useAlert, useAlerts } from '#/navigation/dialogs/useAlerts';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { PlaceBetRespCode, PlaceBetResultCode, RunnerFailureCode } from '#/services/documents/betting';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { betslipActions } from '../../model/betslipSlice';

interface PlacementStatus {
  type: string;
  code?: string;
  reason?: string;
  /** "$5 on Bears -3.5": where the customer may think of another bet by now. */
  about?: string;
}

interface BetSlipErrorHandling<Status extends PlacementStatus> {
  getStatus(state: RootState): Status;
  errorDialogIds: readonly string[];
  priceChangeDialogId: string;
  /** Ends the placement: its screen closes. */
  clearBetPlacementError(): void;
  buildDialog(code: string, reason: string | undefined): DialogConfig;
  /** After the dialog of a failure has been asked for. */
  onShown?(status: Status): void;
}

/** Only who still waits for the bet is asked about its new odds: later that wouldn't say that it wasn't placed. */
function findCodeToTell({ code = PlaceBetResultCode.GENERAL_FAILURE, reason, about }: PlacementStatus): string {
  if (reason?.includes('Terms and Conditions')) return PlaceBetResultCode.TERMS_NOT_ACCEPTED;
  const isLate = about !== undefined;
  return isLate && code === RunnerFailureCode.REQUESTED_PRICE_NOT_AVAILABLE
    ? RunnerFailureCode.TEASER_PRICE_NOT_AVAILABLE
    : code;
}

const buttonIds = ['positive', 'neutral', 'negative', 'close'];

/** Tells the customer why a bet was not placed, whatever screen is showing. Both betslips share the odds setting. */
export function useBetSlipErrorHandling<Status extends PlacementStatus>(handling: BetSlipErrorHandling<Status>) {
  const { getStatus, errorDialogIds, priceChangeDialogId } = handling;
  const { store, analytics } = useDependencies();
  const status = useStateSelector(getStatus);

  /** A window of the platform stays until it is pressed: by then another placement may be under way, or its receipt open. */
  function clearBetPlacementError() {
    const { type, code } = getStatus(store.getState());
    if (type !== 'Error') return;
    // The bet's own dialog has offered the log-in: that of the ended session would ask once more.
    if (code === PlaceBetRespCode.UNAUTHORIZED) {
      store.dispatch(alertActions.removeAlertId(DialogConstants.DIALOG_ID_SESSION_TIMEOUT));
    }
    handling.clearBetPlacementError();
  }

  function choose(acceptsLowerOdds: boolean) {
    store.dispatch(betslipActions.setAcceptLowerOdds(acceptsLowerOdds));
    clearBetPlacementError();
    const eventLabel = acceptsLowerOdds ? 'always_accept_odds_changes' : 'review_changes';
    analytics.log(EventNames.CLICKED_CTA, { eventCategory: EventCategories.SPORTSBOOK, eventLabel });
  }
  // One press runs one callback, so the two answers to changed odds are left out of the others.
  useAlerts(
    errorDialogIds.filter((id) => id !== priceChangeDialogId),
    buttonIds,
    clearBetPlacementError,
  );
  useAlerts([priceChangeDialogId], ['negative', 'close'], clearBetPlacementError);
  useAlert(priceChangeDialogId, 'positive', () => choose(true));
  useAlert(priceChangeDialogId, 'neutral', () => choose(false));

  const explain = useEffectEvent((failed: Status) => {
    const { reason, about } = failed;
    const code = findCodeToTell(failed);
    const isPriceUnavailable = code === RunnerFailureCode.REQUESTED_PRICE_NOT_AVAILABLE;
    // The customer takes the new odds anyway: back to the betslip, which shows them.
    if (isPriceUnavailable && store.getState().betslip.acceptLowerOdds) return clearBetPlacementError();

    const dialog = handling.buildDialog(code, reason);
    const message = [about, dialog.message].filter(Boolean).join('\n\n');
    store.dispatch(alertActions.showAlert({ ...dialog, message }));
    handling.onShown?.(failed);
    if (isPriceUnavailable) {
      const details = { eventCategory: EventCategories.SPORTSBOOK, eventLabel: 'manually_accept_odds' };
      analytics.log(EventNames.SAW_MODAL, details);
    }
  });
  const takeBack = useEffectEvent(() => store.dispatch(alertActions.alertRemoveIds(errorDialogIds)));
  useEffect(() => {
    if (status.type !== 'Error') return;
    explain(status);
    // The next customer is not to hear of it.
    return () => void takeBack();
  }, [status]);
}
