import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  MY_BETS_PARAMS,
  MY_BETS_RECORDS_BATCH,
  type MyBetDetails,
  type SortInstruction,
} from '#/services/documents/myBets';
import type { TabbedContent } from '#/store/content/tabbedContent';
import { ofSession } from '#/store/core/ofSession';

export const MyBetsTab = { ACTIVE: '0', SETTLED: '1', SAVED: '2' } as const;
export type MyBetsTab = (typeof MyBetsTab)[keyof typeof MyBetsTab];

/** One list of bets with its paging. */
export interface MyBetsRecords {
  /** In the order of the service, page after page. */
  bets: MyBetDetails[];
  /** Counted from 1. */
  fromRecord: number;
  toRecord: number;
  moreAvailable: boolean;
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

interface BetLists {
  savedBets: MyBetsRecords;
  activeBets: MyBetsRecords;
  settledBets: MyBetsRecords;
}

export interface MyBetsState {
  /** The region in which the customer is. */
  defaultState: {
    content: TabbedContent;
    /** Cash-out offers and bet-back tokens by bet id. */
    records: BetLists & { cashout: Record<string, object>; betBackTokens: Record<string, object[]> };
  };
  otherState: { content: TabbedContent; records: BetLists };
  /** The region whose bets the modal shows. */
  otherStateModal: string | null;
}

const createContent = (routeName: string): TabbedContent => ({
  tabs: {
    routeName,
    tabRecords: [
      { id: MyBetsTab.ACTIVE, title: 'Open', cards: [] },
      { id: MyBetsTab.SETTLED, title: 'Settled', cards: [] },
    ],
  },
  selectedTab: MyBetsTab.ACTIVE,
  defaultTab: MyBetsTab.ACTIVE,
});
const emptyLists: BetLists = {
  savedBets: MY_BETS_STATE_RECORDS_INITIAL_STATE,
  activeBets: MY_BETS_STATE_RECORDS_INITIAL_STATE,
  settledBets: MY_BETS_STATE_RECORDS_INITIAL_STATE,
};

export const INITIAL_MY_BETS_STATE: MyBetsState = {
  defaultState: { content: createContent('myBets'), records: { ...emptyLists, cashout: {}, betBackTokens: {} } },
  otherState: { content: createContent('myBetsOtherState'), records: emptyLists },
  otherStateModal: null,
};

const myBetsSlice = createSlice({
  name: 'myBets',
  initialState: INITIAL_MY_BETS_STATE,
  reducers: {
    selectTabDefaultState: (state, { payload }: PayloadAction<string>) => {
      state.defaultState.content.selectedTab = payload;
    },
    selectTabOtherState: (state, { payload }: PayloadAction<string>) => {
      state.otherState.content.selectedTab = payload;
    },
  },
});

export const { selectTabDefaultState, selectTabOtherState } = myBetsSlice.actions;
export const myBetsReducer = ofSession(myBetsSlice.reducer);
