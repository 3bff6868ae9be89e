import { EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { StorageKey } from '#/config/storage/storageKeys';
import { getUserId } from '#/config/session/sessionSelectors';
import { announce } from '#/design-system/accessibility/announce';
import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { alertActions } from '#/navigation/model/alertSlice';
import { CASHOUT_TOKEN_TTL } from '#/services/cashOut/eligibleBets';
import type { CashOutRequest } from '#/services/cashOut/scoMethods';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { pause } from '#/services/http/pause';
import { type Decision, type Finding, LIST_DELAY_IN_MS } from '#/store/inquiry/inquiry';
import { undertake } from '#/store/inquiry/undertake';
import { dollarFormatter } from '#/store/maths/money';
import type { AppThunk } from '#/store/storeTypes';
import { getCashoutOffer, getCashoutQuote, isKnownToBeOver } from '../model/cashoutSelectors';
import { CashoutBetStatus, QuoteStatus } from '../model/cashoutVocabulary';
import { myBetsDefaultStateRecordsCashoutActions as actions } from '../model/myBetsActions';
import { getBusyBets } from './busyBets';
import { logCashout } from './cashoutAnalytics';
import { createChangedQuoteDialog, createUnavailableDialog, type UnavailableReason } from './cashoutDialogs';
import { askForClosedBets } from './findClosedBets';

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

const renewQuote =
  (betId: string): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { methods }) => {
    const quotes = await methods[HostType.DQN].getBetQuotes.fetch([betId]).promise.catch(() => undefined);
    // Without an answer the old quote must not be offered again.
    dispatch(actions.receiveCashoutBetQuotes(quotes ?? { [betId]: { betId, quoteStatus: QuoteStatus.UNAVAILABLE } }));
  };

interface Answer {
  respStatus?: string;
}
/** A refused request may carry the service's word, too. */
function readRefusal(error: unknown): Answer {
  const { respStatus } = (error as { data?: Answer } | undefined)?.data ?? {};
  if (respStatus === undefined) throw error;
  return { respStatus };
}

/** Sends the quote that the customer has agreed to. */
const askForPayment =
  (betId: string, request: CashOutRequest): AppThunk<Promise<Finding<number, unknown>>> =>
  async (dispatch, _getState, { methods, storage }) => {
    // So long a bet on a live game waits at the service before it is bought back.
    const delayInMs = (request.betDelay ?? 0) * 1000;
    storage.setItem(StorageKey.CASH_OUT_PAID_UNTIL, String(Date.now() + delayInMs + PAYMENT_TAKES_MS));
    const answer: Answer | undefined = await methods[HostType.SCO].requestCashout
      .fetch(request)
      .promise.catch(readRefusal);
    const { respStatus = CashoutBetStatus.GENERAL_FAILURE } = answer ?? {};
    if (respStatus === CashoutBetStatus.SUCCESS) return { type: 'Taken', answer: request.quote };
    if (closedBet.includes(respStatus)) {
      // An earlier request may still be waiting there.
      await pause(delayInMs);
      return { type: 'Unclear', answer: respStatus };
    }
    if (outdatedQuote.includes(respStatus)) await dispatch(renewQuote(betId));
    return { type: answer?.respStatus ? 'Refused' : 'Unclear', answer: respStatus };
  };

const findPayment =
  (betId: string, { quote }: CashOutRequest, offerEnd: number): AppThunk<Promise<Finding<number, unknown>>> =>
  async (dispatch) => {
    // The answer may be as old as the question.
    const hasOfferEnded = Date.now() >= offerEnd;
    const [closed] = await dispatch(askForClosedBets([betId]));
    if (!closed) {
      return hasOfferEnded ? { type: 'Unclear', answer: CashoutBetStatus.QUOTE_UNAVAILABLE } : { type: 'Unlisted' };
    }
    return closed.result === MyBetResult.CASHED_OUT
      ? { type: 'Taken', answer: closed.pandl ?? quote }
      : { type: 'Refused', answer: CashoutBetStatus.BET_CLOSED };
  };

const suspended: readonly (string | undefined)[] = [CashoutBetStatus.MARKET_SUSPENDED, QuoteStatus.SUSPENDED];
/** Another try would end alike. */
const refusedForGood: readonly (string | undefined)[] = [CashoutBetStatus.NOT_ELIGIBLE, CashoutBetStatus.ACCESS_DENIED];
function explain(status: string | undefined): UnavailableReason {
  if (status === CashoutBetStatus.BET_CLOSED) return 'betClosed';
  if (refusedForGood.includes(status)) return 'notEligible';
  return suspended.includes(status) ? 'marketSuspended' : 'generalError';
}

export const tellUnavailable =
  (betId: string, betTitle: string, reason: UnavailableReason): AppThunk =>
  (dispatch) =>
    void dispatch(alertActions.showAlert(createUnavailableDialog(betId, betTitle, reason)));

function readStatus(outcome: Decision<number, unknown>): string {
  if (outcome.type === 'Taken') return CashoutBetStatus.SUCCESS;
  return typeof outcome.answer === 'string' ? outcome.answer : CashoutBetStatus.GENERAL_FAILURE;
}

/** Gives how it has ended; nothing when the customer has been told that nobody knows yet. They hear of it later. */
const sendCashout =
  (betId: string, betTitle: string, request: CashOutRequest): AppThunk<Promise<string | undefined>> =>
  async (dispatch, _getState, { store }) => {
    dispatch(actions.cashoutRequesting({ betId, requesting: true }));
    // A bet that is open by then isn't bought back any more for what the customer has agreed to.
    const offerEnd = Date.now() + CASHOUT_TOKEN_TTL + (request.betDelay ?? 0) * 1000 + LIST_DELAY_IN_MS;
    const outcome = await dispatch(
      undertake<number>({
        kind: 'cashOut',
        id: betId,
        about: betTitle,
        isTakenOnce: true,
        send: () => dispatch(askForPayment(betId, request)),
        lookUp: () => dispatch(findPayment(betId, request, offerEnd)),
        tell(end, isLate) {
          dispatch(actions.cashoutRequesting({ betId, requesting: false }));
          if (end.type === 'Taken') {
            dispatch(actions.cashoutSuccess({ betId, cashedOutQuote: end.answer }));
            const formattedValue = dollarFormatter(end.answer);
            announce(QVLocalisedString('cashout.accessibility.done', { formattedValue }));
            return dispatch(logCashout(EventNames.CASHOUT_SUCCESS, betId, end.answer));
          }
          const respStatus = readStatus(end);
          dispatch(actions.cashoutError({ betId, respStatus }));
          dispatch(logCashout(EventNames.CASHOUT_FAILED, betId, request.quote, respStatus));
          const isClosed = respStatus === CashoutBetStatus.BET_CLOSED;
          // After a "yes" the bet may be cashed out by the time that this is read. Who says "no" is told then.
          if (isLate && (isClosed || !getBusyBets(store).has(betId))) {
            dispatch(tellUnavailable(betId, betTitle, isClosed ? 'betClosed' : 'stillOpen'));
          }
        },
      }),
    );
    if (outcome) return readStatus(outcome);
    // A bet is bought back once, however often that is asked for.
    dispatch(actions.cashoutRequesting({ betId, requesting: false, isUnanswered: true }));
    return undefined;
  };

/**
 * Cashes a bet out for what the customer has agreed to. The service keeps its word on a quote for a while, so they get
 * what they have read although the bet's worth falls. Once the quote is refused, they are asked about a new one.
 */
export const requestCashout =
  (betId: string, betTitle: string, accepted: CashOutRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const customer = getUserId(getState());
    const isSameCustomer = () => getUserId(getState()) === customer;
    let request = accepted;
    let isRenewed = false;
    while (isSameCustomer()) {
      dispatch(logCashout(EventNames.CASHOUT_SUBMITTED, betId, request.quote));
      const respStatus = await dispatch(sendCashout(betId, betTitle, request));
      // A bet that has ended otherwise says so itself.
      if (respStatus === CashoutBetStatus.SUCCESS || isKnownToBeOver(getState(), betId)) return;
      if (respStatus === undefined || !isSameCustomer()) return;
      if (!outdatedQuote.includes(respStatus)) return dispatch(tellUnavailable(betId, betTitle, explain(respStatus)));
      const offered = getCashoutOffer(getState(), betId);
      if (!offered) {
        const { quoteStatus } = getCashoutQuote(getState(), betId)?.quoteResult ?? {};
        return dispatch(tellUnavailable(betId, betTitle, explain(quoteStatus)));
      }
      // The same amount under a new quote needs no new consent, once.
      const needsConsent: boolean = isRenewed || offered.quote !== request.quote;
      if (
        needsConsent &&
        (await dispatch(askInDialog(createChangedQuoteDialog(betId, betTitle, offered.quote)))) !== 'positive'
      ) {
        return;
      }
      isRenewed = !needsConsent;
      request = offered;
    }
  };
