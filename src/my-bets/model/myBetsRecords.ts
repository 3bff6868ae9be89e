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
  /** The page that is asked for, by its place among them, counted from 1. */
  fromRecord: number;
  toRecord: number;
  /** What the customer has loaded before they left: it is asked for again once they see it. */
  outdatedBetIds: readonly string[];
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
  outdatedBetIds: [],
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

/**
 * Puts a page in the place of the one that was there. Bets may have come or gone before it meanwhile: it tells of all
 * that lies between its first and its last one, and what is beyond them stays.
 */
function placePage({ bets, fromRecord }: MyBetsRecords, page: readonly MyBetDetails[], isLast: boolean) {
  const ids = new Set(page.map(({ betId }) => betId));
  const isOfPage = ({ betId }: MyBetDetails) => ids.has(betId);
  const isElsewhere = (bet: MyBetDetails) => !isOfPage(bet);
  const start = fromRecord - 1;
  const end = start + MY_BETS_RECORDS_BATCH;
  const former = bets.slice(start, end);
  const first = start === 0 ? 0 : Math.max(0, former.findIndex(isOfPage));
  const last = former.findLastIndex(isOfPage);
  const before = [...bets.slice(0, start).filter(isElsewhere), ...former.slice(0, first)];
  const after = last === -1 ? [] : former.slice(last + 1);
  return [...before, ...page, ...(isLast ? [] : [...after, ...bets.slice(end).filter(isElsewhere)])];
}

/**
 * Where a page begins with a bet that stood higher up, or that wasn't known, others are missing above it: it is asked for
 * again around that one. At the end of the list a new bet begins the next page, as long as there are as many as before.
 */
function findGap({ bets, fromRecord, numberOfMatches }: MyBetsRecords, document: MyBetsDocument): string[] {
  const [first] = document.bets;
  const start = fromRecord - 1;
  if (!first || start === 0) return [];
  const isNextPage = start === bets.length && document.numberOfMatches === numberOfMatches;
  const place = bets.findIndex(({ betId }) => betId === first.betId);
  return place >= start || (place === -1 && isNextPage) ? [] : [first.betId];
}

export function receiveBets(records: MyBetsRecords, document: MyBetsDocument): MyBetsRecords {
  const { fromRecord, toRecord } = records;
  const received = getAllLiveEventIdsAndEnrichBetsWithLiveData(records.allLiveEventIds, document.bets);
  const page = keepUnchanged(records.bets, received.bets);
  const bets = placePage(records, page, !document.moreAvailable);
  const renewed = new Set([...records.bets.slice(fromRecord - 1, toRecord), ...page].map(({ betId }) => betId));
  const outdated = records.outdatedBetIds.filter((betId) => !renewed.has(betId));
  return {
    ...records,
    bets,
    outdatedBetIds: [...outdated, ...findGap(records, document)],
    allLiveEventIds: received.allLiveEventIds,
    // After a page in the midst come those that are known already.
    moreAvailable: document.moreAvailable && (bets.at(-1) === page.at(-1) || records.moreAvailable),
    numberOfMatches: document.numberOfMatches,
    isError: false,
    isLoadingBets: false,
  };
}

/** Asks for the page around this bet, or for the first one. */
export function renew(records: MyBetsRecords, betId: string | undefined): MyBetsRecords {
  const place = records.bets.findIndex((bet) => bet.betId === betId);
  const fromRecord = 1 + Math.max(0, place - MY_BETS_RECORDS_BATCH / 2);
  return {
    ...records,
    fromRecord,
    toRecord: fromRecord + MY_BETS_RECORDS_BATCH - 1,
    renewals: records.renewals + 1,
    isLoadingBets: false,
  };
}

/** From now on the whole list is old news. What is seen first is asked for at once. */
export const outdate = (records: MyBetsRecords, firstSeenBetId: string | undefined): MyBetsRecords => ({
  ...renew(records, firstSeenBetId),
  outdatedBetIds: records.bets.map(({ betId }) => betId),
});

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

/** Puts newer records in the places of the same bets. */
export function replaceBets(records: MyBetsRecords, newer: readonly MyBetDetails[]): MyBetsRecords {
  const { bets, allLiveEventIds } = getAllLiveEventIdsAndEnrichBetsWithLiveData(records.allLiveEventIds, newer);
  const byId = new Map(keepUnchanged(records.bets, bets).map((bet) => [bet.betId, bet]));
  return { ...records, allLiveEventIds, bets: records.bets.map((bet) => byId.get(bet.betId) ?? bet) };
}
