import { weakMapMemoize } from '@reduxjs/toolkit';
import {
  selectIsSportsbookLocationVerified,
  selectProductGeolocationStatus,
} from '#/account/model/geolocationSelectors';
import { GeolocationStatus } from '#/account/model/geolocationSlice';
import { Product } from '#/config/environment/product';
import type { CashOutRequest } from '#/services/cashOut/scoMethods';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { RootState } from '#/store/storeTypes';
import { BetStatus, CashoutBetStatus, QuoteStatus } from './cashoutVocabulary';
import { getMyBetsState } from './myBetsSlice';

type Rule<Value> = (state: RootState, betId: string) => Value;

/** By bet id. */
export const getCashoutRecords = ({ cache }: RootState) => cache.myBets.defaultState.records.cashout;
const getRecord = (state: RootState, betId: string) => getCashoutRecords(state)[betId];

export const getCashoutQuote = (state: RootState, betId: string) => getRecord(state, betId)?.quote;
/** Milliseconds since 1970. */
export const getCashoutExpiry = (state: RootState, betId: string) => getRecord(state, betId)?.expires;
export const hasCashoutQuote: Rule<boolean> = (state, betId) =>
  getCashoutQuote(state, betId)?.quoteResult !== undefined;
export const getCashoutRequesting: Rule<boolean> = (state, betId) => getRecord(state, betId)?.requesting === true;

const toMap = weakMapMemoize((bets: readonly MyBetDetails[]) => new Map(bets.map((bet) => [bet.betId, bet])));

/** Of the list of open bets, which keeps those that end meanwhile. Every bet on screen asks, whatever changes. */
const getActiveBetById = (state: RootState, betId: string) => toMap(getMyBetsState(state).activeBets.bets).get(betId);

export const getMyBetById = (state: RootState, betId: string) =>
  getActiveBetById(state, betId) ?? toMap(getMyBetsState(state).settledBets.bets).get(betId);

/**
 * Some bets are never bought back: their customers aren't told so with every one of them. Nor are those whose bet has
 * ended while they looked at it.
 */
export function isCashoutEligible(state: RootState, betId: string): boolean {
  const record = getRecord(state, betId);
  if (!record || record.betStatus === CashoutBetStatus.SUCCESS || getMyBetById(state, betId)?.isSettled) return false;
  return record.quote.quoteResult?.quoteStatus !== QuoteStatus.NOT_ELIGIBLE;
}

/** Wherever the bet is listed. */
export function isKnownToBeOver(state: RootState, betId: string): boolean {
  const quote = getCashoutQuote(state, betId);
  return quote !== undefined && quote.status === undefined;
}

/** As far as anybody knows here. */
export const isStillOpen: Rule<boolean> = (state, betId) =>
  getRecord(state, betId)?.betStatus !== CashoutBetStatus.SUCCESS &&
  !isKnownToBeOver(state, betId) &&
  !getMyBetById(state, betId)?.isSettled;

/** Whether something else can become of the bet. Who has asked for its money must not get less for it by another press. */
export function isOpenForSwap(state: RootState, betId: string): boolean {
  const { requesting, isUnanswered } = getRecord(state, betId) ?? {};
  return !requesting && !isUnanswered && isStillOpen(state, betId);
}

export function canCashout(state: RootState, betId: string): boolean {
  if (!isCashoutEligible(state, betId) || !selectIsSportsbookLocationVerified(state)) return false;
  const quote = getCashoutQuote(state, betId);
  return quote?.status === BetStatus.ACTIVE && quote.quoteResult?.quoteStatus === QuoteStatus.AVAILABLE;
}

/** Nobody knows yet what the bet is worth, or that the customer is where they can have it. */
export function isCashoutAwaited(state: RootState, betId: string): boolean {
  const quoteResult = getCashoutQuote(state, betId)?.quoteResult;
  const isLocating = selectProductGeolocationStatus(Product.SB)(state) === GeolocationStatus.Verifying;
  return !quoteResult || (quoteResult.quoteStatus === QuoteStatus.AVAILABLE && isLocating);
}

/** In dollars. */
export const getCashoutQuoteValue: Rule<number | undefined> = (state, betId) =>
  canCashout(state, betId) ? getCashoutQuote(state, betId)?.quoteResult?.quote : undefined;

/** What the service wants back of its quote. */
export function getCashoutRequestParams(state: RootState, betId: string): CashOutRequest | undefined {
  const { quote, betDelay, cashOutToken } = getCashoutQuote(state, betId)?.quoteResult ?? {};
  return quote === undefined ? undefined : { quote, betDelay, cashOutToken, betId };
}

/** The quote as the customer can take it now: they agree to its amount, and the service honours it by its token. */
export const getCashoutOffer: Rule<CashOutRequest | undefined> = (state, betId) =>
  getCashoutQuoteValue(state, betId) ? getCashoutRequestParams(state, betId) : undefined;

/** The filter is on, and nobody knows yet which bets of the last page it lets through. */
export function areCashoutQuotesAwaited(state: RootState): boolean {
  const { isCashoutOnly, bets, fromRecord } = getMyBetsState(state).activeBets;
  const latest = isCashoutOnly ? bets.slice(fromRecord - 1) : [];
  return latest.length > 0 && latest.every(({ betId }) => !hasCashoutQuote(state, betId));
}
