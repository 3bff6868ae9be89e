import { EventNames } from '#/analytics';
import { getSessionId, isLoggedOut } from '#/config/session/sessionSelectors';
import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { alertActions } from '#/navigation/model/alertSlice';
import type { CashOutRequest } from '#/services/cashOut/scoMethods';
import type { AppThunk } from '#/store/storeTypes';
import { getCashoutOffer, isCashoutEligible } from '../model/cashoutSelectors';
import { createChangedQuoteDialog, createConfirmDialog, createUnavailableDialog } from './cashoutDialogs';
import { logCashout } from './cashoutAnalytics';
import { requestCashout } from './requestCashout';

/** The bets of each store that are being cashed out, from the press on the button to the end. */
const busyBets = new WeakMap<object, Set<string>>();

/**
 * Gives the quote that the customer takes. The dialog's text stands still while the bet's worth moves on: who could get
 * more by now is asked about that, once.
 */
const askForConsent =
  (betId: string, offer: CashOutRequest): AppThunk<Promise<CashOutRequest | undefined>> =>
  async (dispatch, getState) => {
    if ((await dispatch(askInDialog(createConfirmDialog(betId, offer.quote)))) !== 'positive') return undefined;
    const latest = getCashoutOffer(getState(), betId);
    if (!latest || latest.quote <= offer.quote) return offer;
    const answer = await dispatch(askInDialog(createChangedQuoteDialog(betId, latest.quote)));
    return answer === 'positive' ? latest : undefined;
  };

/**
 * What a press on the cash-out button starts. It is the app that goes on with it, not the button: that one may be gone
 * before the customer has answered, or stand on two screens.
 */
export const cashOutBet =
  (betId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState, { store }) => {
    const busy = busyBets.get(store) ?? new Set();
    busyBets.set(store, busy);
    const offer = getCashoutOffer(getState(), betId);
    if (!offer || busy.has(betId)) return;
    busy.add(betId);
    const sessionId = getSessionId(getState());
    const isSameCustomer = () => getSessionId(getState()) === sessionId;
    try {
      dispatch(logCashout(EventNames.CASHOUT_CONFIRMED, betId));
      const accepted = await dispatch(askForConsent(betId, offer));
      if (!accepted) return;
      // The dialog may have outlived its customer, or the bet: an earlier cash out may have come through.
      if (isSameCustomer() && isCashoutEligible(getState(), betId)) await dispatch(requestCashout(betId, accepted));
      // The next customer is not to hear of it.
      if (!isSameCustomer() && isLoggedOut(getState())) {
        dispatch(alertActions.showAlert(createUnavailableDialog(betId, 'sessionEnded')));
      }
    } finally {
      busy.delete(betId);
    }
  };
