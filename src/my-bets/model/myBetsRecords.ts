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
  /** In the order of the service, without a gap. */
  bets: MyBetDetails[];
  /** The page that is asked for, by its place among them, counted from 1. */
  fromRecord: number;
  toRecord: number;
  /** Tells the request for a page from an earlier one. */
  renewals: number;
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
  renewals: 0,
  moreAvailable: false,
  isLoadingBets: false,
  isError: false,
  numberOfMatches: 0,
  allLiveEventIds: [],
  isCashoutOnly: false,
  filteredBetIds: [],
  sortInstructions: { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE },
};

/** Bets that are as they were stay the same objects: nothing is drawn anew for them. */
function keepUnchanged(known: readonly MyBetDetails[], received: readonly MyBetDetails[]): MyBetDetails[] {
  const byId = new Map(known.map((bet) => [bet.betId, bet]));
  return received.map((bet) => {
    const former = byId.get(bet.betId);
    return former && dequal(former, bet) ? former : bet;
  });
}

/** The records to ask for, as the service counts them now. */
export function getWantedRecords({ bets, fromRecord, toRecord }: MyBetsRecords, isSettled: boolean): [number, number] {
  const known = bets.slice(0, fromRecord - 1);
  // Open bets that ended on screen stay there, but the service's list has moved up.
  const ended = isSettled ? 0 : known.filter((bet) => bet.isSettled).length;
  // The last known one comes again: it joins the page to the list.
  return [Math.max(1, known.length - ended), toRecord - ended];
}

/** An answer that was on its way while a bet ended, or was cashed out, tells of it as it was before. */
export function keepEnded(
  document: MyBetsDocument,
  before: readonly MyBetDetails[],
  now: readonly MyBetDetails[],
): MyBetsDocument {
  const open = new Set(before.flatMap(({ betId, isSettled }) => (isSettled ? [] : betId)));
  const ended = new Map(now.flatMap((bet) => (bet.isSettled && open.has(bet.betId) ? [[bet.betId, bet]] : [])));
  return { ...document, bets: document.bets.map((bet) => ended.get(bet.betId) ?? bet) };
}

/**
 * The list is what one answer tells from the first bet on, and the pages that join it: they begin with its last one,
 * and the others are new. Bets come and go at the service meanwhile. Where a page doesn't join, all is asked for again.
 */
export function receiveBets(records: MyBetsRecords, document: MyBetsDocument): MyBetsRecords {
  const received = getAllLiveEventIdsAndEnrichBetsWithLiveData(records.allLiveEventIds, document.bets);
  const page = keepUnchanged(records.bets, received.bets);
  const known = new Set(records.bets.map(({ betId }) => betId));
  const isNew = page.map(({ betId }) => !known.has(betId));
  const hasNews = isNew.includes(true);
  const isWhole = records.fromRecord === 1;
  const isJoined = isNew.lastIndexOf(false) === 0 && (hasNews || !document.moreAvailable);
  if (!isWhole && !isJoined) return { ...records, fromRecord: 1 };
  const bets = [...(isWhole ? [] : records.bets), ...page];
  return {
    ...records,
    bets: [...new Map(bets.map((bet) => [bet.betId, bet])).values()],
    allLiveEventIds: received.allLiveEventIds,
    // A service that promises further bets, and has none even then, would be asked for ever.
    moreAvailable: document.moreAvailable && !(isWhole && records.isLoadingBets && !hasNews),
    numberOfMatches: document.numberOfMatches,
    isError: false,
    isLoadingBets: false,
  };
}

/** The whole list is old news: it is asked for again, as far as the customer has come. */
export function outdate(records: MyBetsRecords, lastSeenBetId: string | undefined): MyBetsRecords {
  const place = records.bets.findIndex(({ betId }) => betId === lastSeenBetId);
  return {
    ...records,
    fromRecord: 1,
    toRecord: Math.max(MY_BETS_RECORDS_BATCH, place + MY_BETS_RECORDS_BATCH),
    renewals: records.renewals + 1,
    isLoadingBets: false,
  };
}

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
  const { isLoadingBets, isError, bets } = records;
  if (isLoadingBets) return records;
  if (isError) return { ...records, isLoadingBets: true, isError: false };
  return {
    ...records,
    isLoadingBets: true,
    fromRecord: bets.length + 1,
    toRecord: bets.length + MY_BETS_RECORDS_BATCH,
  };
}

/** The other bets stay the same objects. */
export const changeBet = (records: MyBetsRecords, betId: string, changes: Partial<MyBetDetails>): MyBetsRecords => ({
  ...records,
  bets: records.bets.map((bet) => (bet.betId === betId ? { ...bet, ...changes } : bet)),
});

/** Puts newer records in the places of the same bets. One that has ended while they were on their way stays so. */
export function replaceBets(records: MyBetsRecords, newer: readonly MyBetDetails[]): MyBetsRecords {
  const { bets, allLiveEventIds } = getAllLiveEventIdsAndEnrichBetsWithLiveData(records.allLiveEventIds, newer);
  const byId = new Map(keepUnchanged(records.bets, bets).map((bet) => [bet.betId, bet]));
  const replace = (bet: MyBetDetails) => {
    const found = byId.get(bet.betId);
    return found && (found.isSettled || !bet.isSettled) ? found : bet;
  };
  return { ...records, allLiveEventIds, bets: records.bets.map(replace) };
}
