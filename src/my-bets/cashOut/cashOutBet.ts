import { EventNames } from '#/analytics';
import { getUserId, isLoggedOut } from '#/config/session/sessionSelectors';
import { askInDialog } from '#/navigation/dialogs/askInDialog';
import type { CashOutRequest } from '#/services/cashOut/scoMethods';
import type { AppThunk } from '#/store/storeTypes';
import { getCashoutOffer, getCashoutRecords, isOpenForSwap, isStillOpen } from '../model/cashoutSelectors';
import { getBusyBets } from './busyBets';
import { createChangedQuoteDialog, createConfirmDialog, getTitleAtPress } from './cashoutDialogs';
import { logCashout } from './cashoutAnalytics';
import { requestCashout, tellUnavailable } from './requestCashout';

/**
 * Gives the quote that the customer takes. The dialog's text stands still while the bet's worth moves on: who could get
 * more by now is asked about that, once.
 */
const askForConsent =
  (betId: string, betTitle: string, offer: CashOutRequest): AppThunk<Promise<CashOutRequest | undefined>> =>
  async (dispatch, getState) => {
    if ((await dispatch(askInDialog(createConfirmDialog(betId, offer.quote)))) !== 'positive') return undefined;
    const latest = getCashoutOffer(getState(), betId);
    if (!latest || latest.quote <= offer.quote) return offer;
    const answer = await dispatch(askInDialog(createChangedQuoteDialog(betId, betTitle, latest.quote)));
    return answer === 'positive' ? latest : undefined;
  };

/**
 * What a press on the cash-out button starts. It is the app that goes on with it, not the button: that one may be gone
 * before the customer has answered, or stand on two screens.
 */
export const cashOutBet =
  (betId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState, { store }) => {
    const busy = getBusyBets(store);
    const offer = getCashoutOffer(getState(), betId);
    if (!offer || busy.has(betId)) return;
    busy.add(betId);
    const betTitle = getTitleAtPress(getState(), betId);
    const customer = getUserId(getState());
    const isSameCustomer = () => getUserId(getState()) === customer;
    const wasUnanswered = getCashoutRecords(getState())[betId]?.isUnanswered;
    try {
      dispatch(logCashout(EventNames.CASHOUT_CONFIRMED, betId));
      const accepted = await dispatch(askForConsent(betId, betTitle, offer));
      if (!accepted) {
        // That an earlier one has failed meanwhile was kept from them.
        const hasFailed = wasUnanswered && isSameCustomer() && isOpenForSwap(getState(), betId);
        if (hasFailed) dispatch(tellUnavailable(betId, betTitle, 'stillOpen'));
        return;
      }
      // The dialog may have outlived its customer, or the bet: an earlier cash out may have come through. That it is no
      // longer on offer is for the service to say, which keeps its word for a while.
      if (isSameCustomer() && isStillOpen(getState(), betId)) await dispatch(requestCashout(betId, betTitle, accepted));
      // The next customer is not to hear of it.
      if (!isSameCustomer() && isLoggedOut(getState())) dispatch(tellUnavailable(betId, betTitle, 'sessionEnded'));
    } finally {
      busy.delete(betId);
    }
  };
