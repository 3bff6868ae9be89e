import type { MyBetDetails } from '#/services/documents/myBetRecords';
import {
  MY_BETS_PARAMS,
  MY_BETS_RECORDS_BATCH,
  type MyBetsDocument,
  type SortInstruction,
} from '#/services/documents/myBets';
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
  /** When not empty, only these bets are asked for. */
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
  filteredBetIds: [],
  sortInstructions: { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE },
};

/**
 * A page that is answered twice stands once: the window says where it belongs. So does a bet that a later page repeats,
 * because others have come before it meanwhile.
 */
export function receiveBets(records: MyBetsRecords, document: MyBetsDocument): MyBetsRecords {
  const { fromRecord, filteredBetIds, sortInstructions } = records;
  // None of the chosen bets is open any longer: with another question all others follow.
  if (filteredBetIds.length > 0 && document.numberOfMatches === 0 && records.bets.length === 0) {
    return { ...MY_BETS_STATE_RECORDS_INITIAL_STATE, sortInstructions };
  }
  const bets = [...records.bets];
  if (document.bets.length > 0 && bets.length >= fromRecord) bets.splice(fromRecord - 1, MY_BETS_RECORDS_BATCH);
  const received = getAllLiveEventIdsAndEnrichBetsWithLiveData(records.allLiveEventIds, document.bets);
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

export const receiveFailure = (records: MyBetsRecords): MyBetsRecords => ({
  ...records,
  isLoadingBets: false,
  isError: true,
});

/** After a failure the same page is asked for again. */
export function requestMore(records: MyBetsRecords): MyBetsRecords {
  const { isLoadingBets, isError, fromRecord, toRecord } = records;
  if (isLoadingBets) return records;
  if (isError) return { ...records, isLoadingBets: true, isError: false };
  return {
    ...records,
    isLoadingBets: true,
    fromRecord: fromRecord + MY_BETS_RECORDS_BATCH,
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
