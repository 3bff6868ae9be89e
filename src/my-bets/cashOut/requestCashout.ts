import { EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { StorageKey } from '#/config/storage/storageKeys';
import { getSessionId } from '#/config/session/sessionSelectors';
import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { alertActions } from '#/navigation/model/alertSlice';
import type { CashOutRequest } from '#/services/cashOut/scoMethods';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { AppThunk } from '#/store/storeTypes';
import { getCashoutOffer, getCashoutQuote, isKnownToBeOver } from '../model/cashoutSelectors';
import { CashoutBetStatus, QuoteStatus } from '../model/cashoutVocabulary';
import { myBetsDefaultStateRecordsCashoutActions as actions } from '../model/myBetsActions';
import { logCashout } from './cashoutAnalytics';
import { createChangedQuoteDialog, createUnavailableDialog, type UnavailableReason } from './cashoutDialogs';
import { findClosedBets } from './findClosedBets';

/** So long the customer looks at "Cashing out", whatever the service does. */
const LONGEST_WAIT_IN_MS = 30_000;
/** Leaves time to look the bet up within the wait. */
const LONGEST_ANSWER_IN_MS = 15_000;
const PAYMENT_TAKES_MS = 3_000;

/** The bet can still be cashed out, but not as quoted. */
const outdatedQuote: readonly string[] = [
  CashoutBetStatus.INVALID_QUOTE,
  CashoutBetStatus.INVALID_BET_DELAY,
  CashoutBetStatus.RUNNER_PRICE_CHANGED,
  CashoutBetStatus.RUNNER_HANDICAP_CHANGED,
];
/** Something else has ended the bet: perhaps a cash out whose answer got lost. */
const closedBet: readonly string[] = [CashoutBetStatus.DUPLICATE_CASHOUT, CashoutBetStatus.BET_CLOSED];

const pause = (delayInMs: number) =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), delayInMs));

const renewQuote =
  (betId: string): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { methods }) => {
    const quotes = await withTimeLimit(methods[HostType.DQN].getBetQuotes.fetch([betId])).catch(() => undefined);
    // Without an answer the old quote must not be offered again.
    dispatch(actions.receiveCashoutBetQuotes(quotes ?? { [betId]: { betId, quoteStatus: QuoteStatus.UNAVAILABLE } }));
  };

interface Answer {
  respStatus?: string;
}
/** A refused request may carry the service's word, too. Without it nobody knows what has become of the request. */
const readRefusal = (error: unknown) => (error as { data?: Answer } | undefined)?.data?.respStatus;

interface Outcome {
  respStatus?: string;
  paid: number;
}

/** Sends the quote that the customer has agreed to, and finds out what has become of it, however long that takes. */
const settleCashout =
  (betId: string, request: CashOutRequest): AppThunk<Promise<Outcome>> =>
  async (dispatch, _getState, { methods, storage }) => {
    // So long a bet on a live game waits at the service before it is bought back.
    const delayInMs = (request.betDelay ?? 0) * 1000;
    storage.setItem(StorageKey.CASH_OUT_PAID_UNTIL, String(Date.now() + delayInMs + PAYMENT_TAKES_MS));
    const answer = withTimeLimit(methods[HostType.SCO].requestCashout.fetch(request), delayInMs + LONGEST_ANSWER_IN_MS);
    const respStatus = await answer.then((body: Answer | undefined) => body?.respStatus, readRefusal);
    if (respStatus === undefined || closedBet.includes(respStatus)) {
      // The request may still be waiting there.
      await pause(delayInMs);
      const [closed] = await dispatch(findClosedBets([betId]));
      if (closed?.result === MyBetResult.CASHED_OUT) {
        return { respStatus: CashoutBetStatus.SUCCESS, paid: closed.pandl ?? request.quote };
      }
    }
    if (respStatus !== undefined && outdatedQuote.includes(respStatus)) await dispatch(renewQuote(betId));
    return { respStatus, paid: request.quote };
  };

/** Nothing when the outcome isn't known in time. The bet on screen still changes as soon as it is. */
const sendCashout =
  (betId: string, request: CashOutRequest): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const sessionId = getSessionId(getState());
    dispatch(actions.cashoutRequesting({ betId, requesting: true }));
    const outcome = await Promise.race([dispatch(settleCashout(betId, request)), pause(LONGEST_WAIT_IN_MS)]);
    const respStatus = outcome?.respStatus;
    // Nobody is there any longer to whom the outcome would mean something.
    if (getSessionId(getState()) !== sessionId) return respStatus;

    dispatch(actions.cashoutRequesting({ betId, requesting: false }));
    if (outcome && respStatus === CashoutBetStatus.SUCCESS) {
      dispatch(actions.cashoutSuccess({ betId, cashedOutQuote: outcome.paid }));
      dispatch(logCashout(EventNames.CASHOUT_SUCCESS, betId));
    } else {
      dispatch(actions.cashoutError({ betId, respStatus }));
      dispatch(logCashout(EventNames.CASHOUT_FAILED, betId, respStatus));
    }
    return outcome && (respStatus ?? CashoutBetStatus.GENERAL_FAILURE);
  };

const suspended: readonly (string | undefined)[] = [CashoutBetStatus.MARKET_SUSPENDED, QuoteStatus.SUSPENDED];
const explain = (status: string | undefined) => (suspended.includes(status) ? 'marketSuspended' : 'generalError');

const tellUnavailable =
  (betId: string, reason: UnavailableReason): AppThunk =>
  (dispatch) =>
    void dispatch(alertActions.showAlert(createUnavailableDialog(betId, reason)));

/**
 * Cashes a bet out for what the customer has agreed to. The service keeps its word on a quote for a while, so they get
 * what they have read although the bet's worth falls. Once the quote is refused, they are asked about a new one.
 */
export const requestCashout =
  (betId: string, accepted: CashOutRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const sessionId = getSessionId(getState());
    const isSameCustomer = () => getSessionId(getState()) === sessionId;
    let request = accepted;
    let isRenewed = false;
    while (isSameCustomer()) {
      dispatch(logCashout(EventNames.CASHOUT_SUBMITTED, betId));
      const respStatus = await dispatch(sendCashout(betId, request));
      // A bet that has ended otherwise says so itself.
      if (respStatus === CashoutBetStatus.SUCCESS || isKnownToBeOver(getState(), betId)) return;
      if (!isSameCustomer()) return;
      if (respStatus === undefined) return dispatch(tellUnavailable(betId, 'noAnswer'));
      if (!outdatedQuote.includes(respStatus)) return dispatch(tellUnavailable(betId, explain(respStatus)));
      const offered = getCashoutOffer(getState(), betId);
      if (!offered) {
        const { quoteStatus } = getCashoutQuote(getState(), betId)?.quoteResult ?? {};
        return dispatch(tellUnavailable(betId, explain(quoteStatus)));
      }
      // The same amount under a new quote needs no new consent, once.
      const needsConsent: boolean = isRenewed || offered.quote !== request.quote;
      if (
        needsConsent &&
        (await dispatch(askInDialog(createChangedQuoteDialog(betId, offered.quote)))) !== 'positive'
      ) {
        return;
      }
      isRenewed = !needsConsent;
      request = offered;
    }
  };
