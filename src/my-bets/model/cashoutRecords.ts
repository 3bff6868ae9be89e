import { createReducer } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { CASHOUT_TOKEN_TTL, type CashOutRecord } from '#/services/cashOut/eligibleBets';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { myBetsDefaultStateRecordsActions, myBetsDefaultStateRecordsCashoutActions as actions } from './myBetsActions';
import { BetStatus, CashoutBetStatus, QuoteStatus } from './cashoutVocabulary';

/** What is known of cashing out one bet. */
export interface CashoutRecord extends CashOutRecord {
  /** A cash out is on its way. */
  requesting?: boolean;
  /** Nobody knows yet what has become of the last one. */
  isUnanswered?: boolean;
  /** How the last one ended. */
  betStatus?: CashoutBetStatus;
}
export type CashoutRecords = Readonly<Record<string, CashoutRecord | undefined>>;

const toRecord = (bet: MyBetDetails, expires: number): CashoutRecord => ({
  expires,
  quote: {
    status: bet.isSettled ? undefined : BetStatus.ACTIVE,
    betId: bet.betId,
    legs: bet.legs.flatMap(({ parts }) => parts),
    potentialWin: bet.potentialWin ?? 0,
    betType: bet.betType,
    numLines: bet.numLines,
    isSGP: bet.isSGP,
  },
});

/** For exactly these bets: what is known of one of them is kept. */
export function createCashoutRecords(
  bets: readonly MyBetDetails[],
  known: CashoutRecords,
): Record<string, CashoutRecord> {
  const expires = Date.now() + CASHOUT_TOKEN_TTL;
  return Object.fromEntries(bets.map((bet) => [bet.betId, known[bet.betId] ?? toRecord(bet, expires)]));
}

const readStatus = (name: string | undefined) =>
  name ? Object.values(CashoutBetStatus).find((status) => status === name) : CashoutBetStatus.GENERAL_FAILURE;

const isAskedFor = (record: CashoutRecord | undefined) =>
  record?.requesting || record?.isUnanswered || record?.betStatus === CashoutBetStatus.SUCCESS;

const noRecords: Record<string, CashoutRecord | undefined> = {};

/** A record that didn't change stays the same object. */
export const myBetsDefaultStateRecordsCashoutReducer = createReducer(noRecords, (builder) =>
  builder
    .addCase(actions.receiveEligibleCashoutBets, (records, { payload }) => ({
      ...payload,
      // The service may not know yet of a cash out that has been asked for, and a list may not have its bet.
      ...Object.fromEntries(Object.entries(records).filter(([, record]) => isAskedFor(record))),
    }))
    .addCase(actions.receiveCashoutBetQuotes, (records, { payload, meta }) => {
      for (const received of Object.values(payload ?? {})) {
        const record = records[received.betId];
        if (!record) continue;
        // The quote may have been on its way while the bet was cashed out.
        const isCashedOut = record.betStatus === CashoutBetStatus.SUCCESS;
        const quoteResult = isCashedOut ? { ...received, quoteStatus: QuoteStatus.UNAVAILABLE } : received;
        if (!dequal(record.quote.quoteResult, quoteResult)) record.quote.quoteResult = quoteResult;
        record.expires = meta.expires;
      }
    })
    .addCase(actions.cashoutRequesting, (records, { payload: { betId, requesting, isUnanswered } }) => {
      const record = records[betId];
      if (!record) return;
      record.requesting = requesting;
      record.isUnanswered = isUnanswered;
      delete record.betStatus;
    })
    .addCase(actions.cashoutSuccess, (records, { payload: { betId } }) => {
      const record = records[betId];
      if (!record) return;
      record.quote.quoteResult = { betId, ...record.quote.quoteResult, quoteStatus: QuoteStatus.UNAVAILABLE };
      record.betStatus = CashoutBetStatus.SUCCESS;
    })
    .addCase(actions.cashoutError, (records, { payload: { betId, respStatus } }) => {
      const record = records[betId];
      if (record) record.betStatus = readStatus(respStatus);
    })
    // Its quote may outlive a bet for a while.
    .addCase(myBetsDefaultStateRecordsActions.activeBetsClosed, (records, { payload }) => {
      for (const { betId } of payload) delete records[betId]?.quote.status;
    }),
);
