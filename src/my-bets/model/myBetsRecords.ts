import { dequal } from 'dequal';
import type { CashOutQuote } from '#/services/cashOut/dqnMethods';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import {
  MY_BETS_PARAMS,
  MY_BETS_RECORDS_BATCH,
  type MyBetsDocument,
  type SortInstruction,
} from '#/services/documents/myBets';
import { QuoteStatus } from './cashoutVocabulary';
import { getAllLiveEventIdsAndEnrichBetsWithLiveData } from './liveBets';

/** One list of bets with its paging. */
export interface MyBetsRecords {
  /** In the order of the service, page after page. */
  bets: MyBetDetails[];
  /** Counted from 1. */
  fromRecord: number;
  toRecord: number;
  moreAvailable: boolean;
  /** A further page is on its way. */
  isLoadingBets: boolean;
  isError: boolean;
  numberOfMatches: number;
  allLiveEventIds: number[];
  /** Only bets that can be cashed out are shown. */
  isCashoutOnly: boolean;
  /** Those. One whose quote pauses stays: it would go from under the customer's finger. */
  filteredBetIds: string[];
  sortInstructions: SortInstruction;
}

export const MY_BETS_STATE_RECORDS_INITIAL_STATE: MyBetsRecords = {
  bets: [],
  fromRecord: 1,
  toRecord: MY_BETS_RECORDS_BATCH,
  moreAvailable: false,
  isLoadingBets: false,
  isError: false,
  numberOfMatches: 0,
  allLiveEventIds: [],
  isCashoutOnly: false,
  filteredBetIds: [],
  sortInstructions: { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE },
};

/**
 * A page that is answered twice stands once: the window says where it belongs. So does a bet that a later page repeats,
 * because others have come before it meanwhile. A window that begins with the first bet brings the whole list.
 */
export function receiveBets(records: MyBetsRecords, document: MyBetsDocument): MyBetsRecords {
  const { fromRecord } = records;
  const isWhole = fromRecord === 1;
  const bets = isWhole ? [] : [...records.bets];
  if (document.bets.length > 0 && bets.length >= fromRecord) bets.splice(fromRecord - 1, MY_BETS_RECORDS_BATCH);
  const received = getAllLiveEventIdsAndEnrichBetsWithLiveData(isWhole ? [] : records.allLiveEventIds, document.bets);
  const listed = new Set(bets.map(({ betId }) => betId));
  return {
    ...records,
    bets: [...bets, ...received.bets.filter(({ betId }) => !listed.has(betId))],
    allLiveEventIds: received.allLiveEventIds,
    moreAvailable: document.moreAvailable,
    numberOfMatches: document.numberOfMatches,
    isError: false,
    isLoadingBets: false,
  };
}

/** All pages that have been loaded are asked for anew, as one. */
export const renew = (records: MyBetsRecords): MyBetsRecords => ({ ...records, fromRecord: 1, isLoadingBets: false });

/** Pages in another order would mix with those on screen: the list starts anew. */
export const sortBets = (records: MyBetsRecords, sortInstructions: SortInstruction): MyBetsRecords =>
  dequal(sortInstructions, records.sortInstructions)
    ? records
    : {
        ...MY_BETS_STATE_RECORDS_INITIAL_STATE,
        isCashoutOnly: records.isCashoutOnly,
        filteredBetIds: records.filteredBetIds,
        sortInstructions,
      };

/** Adds those that can be cashed out to the ones that the filter shows. */
export function addToFilter(records: MyBetsRecords, quotes: readonly CashOutQuote[]): MyBetsRecords {
  if (!records.isCashoutOnly) return records;
  const known = new Set(records.filteredBetIds);
  const added = quotes
    .filter(({ quoteStatus }) => quoteStatus === QuoteStatus.AVAILABLE)
    .map(({ betId }) => String(betId))
    .filter((betId) => !known.has(betId));
  return added.length > 0 ? { ...records, filteredBetIds: [...records.filteredBetIds, ...added] } : records;
}

export const receiveFailure = (records: MyBetsRecords): MyBetsRecords => ({
  ...records,
  isLoadingBets: false,
  isError: true,
});

/** After a failure the same page is asked for again. */
export function requestMore(records: MyBetsRecords): MyBetsRecords {
  const { isLoadingBets, isError, toRecord } = records;
  if (isLoadingBets) return records;
  if (isError) return { ...records, isLoadingBets: true, isError: false };
  return {
    ...records,
    isLoadingBets: true,
    fromRecord: toRecord + 1,
    toRecord: toRecord + MY_BETS_RECORDS_BATCH,
  };
}

/** The other bets stay the same objects. */
export const changeBet = (records: MyBetsRecords, betId: string, changes: Partial<MyBetDetails>): MyBetsRecords => ({
  ...records,
  bets: records.bets.map((bet) => (bet.betId === betId ? { ...bet, ...changes } : bet)),
});

/** Puts newer records in the places of the same bets. */
export function replaceBets(records: MyBetsRecords, newer: readonly MyBetDetails[]): MyBetsRecords {
  const { bets, allLiveEventIds } = getAllLiveEventIdsAndEnrichBetsWithLiveData(records.allLiveEventIds, newer);
  const byId = new Map(bets.map((bet) => [bet.betId, bet]));
  return { ...records, allLiveEventIds, bets: records.bets.map((bet) => byId.get(bet.betId) ?? bet) };
}
