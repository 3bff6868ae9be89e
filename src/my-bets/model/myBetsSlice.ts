import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import type { TabbedContent } from '#/store/content/tabbedContent';
import type { RootState } from '#/store/storeTypes';
import {
  type BetBackTokens,
  myBetsDefaultStateContentActions,
  myBetsDefaultStateFilterActions,
  myBetsDefaultStateRecordsActions,
  myBetsDefaultStateRecordsBetBackActions,
  myBetsDefaultStateRecordsCashoutActions,
  myBetsOtherStateContentActions,
  myBetsOtherStateModalActions,
  myBetsOtherStateRecordsActions,
  type MyBetsListActions,
  type MyBetsRecordsActions,
} from './myBetsActions';
import {
  addToFilter,
  changeBet,
  MY_BETS_STATE_RECORDS_INITIAL_STATE,
  type MyBetsRecords,
  outdate,
  receiveBets,
  receiveFailure,
  replaceBets,
  requestMore,
  sortBets,
} from './myBetsRecords';
import { myBetsDefaultStateRecordsCashoutReducer } from './cashoutRecords';
import { MyBetsStateKey, MyBetsTab } from './myBetsVocabulary';

/** Where the other region's tabs are found. */
export const CONTENT_KEY = 'cache.myBets.otherState.content';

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

const myBetsDefaultStateContentReducer = createReducer(createContent('myBets'), (builder) =>
  builder.addCase(myBetsDefaultStateContentActions.selectTabDefaultState, (content, { payload }) => {
    content.selectedTab = payload;
  }),
);

const selectDefaultTab = (content: TabbedContent) => {
  content.selectedTab = content.defaultTab;
};
const myBetsOtherStateContentReducer = createReducer(createContent('myBetsOtherState'), (builder) =>
  builder
    .addCase(myBetsOtherStateContentActions.selectTabOtherState, (content, { payload }) => {
      content.selectedTab = payload;
    })
    .addCase(myBetsDefaultStateRecordsActions.resetMyBets, selectDefaultTab)
    .addCase(myBetsOtherStateModalActions.hide, selectDefaultTab),
);

export const activeBetsOf = (actions: MyBetsRecordsActions): MyBetsListActions => ({
  receiveData: actions.activeBetsReceiveData,
  receiveError: actions.activeBetsReceiveError,
  requestMore: actions.activeBetsRequestMore,
  outdate: actions.activeBetsOutdate,
});
export const settledBetsOf = (actions: MyBetsRecordsActions): MyBetsListActions => ({
  receiveData: actions.settledBetsReceiveData,
  receiveError: actions.settledBetsReceiveError,
  requestMore: actions.settledBetsRequestMore,
  outdate: actions.settledBetsOutdate,
});

const beginAnew = ({ renewals }: MyBetsRecords): MyBetsRecords => ({
  ...MY_BETS_STATE_RECORDS_INITIAL_STATE,
  renewals: renewals + 1,
});

const keepRecords = (records: MyBetsRecords = MY_BETS_STATE_RECORDS_INITIAL_STATE) => records;

/** A list of one tab. The device's saved bets have no pages. */
function createRecordsReducer(
  tab: MyBetsTab,
  { resetMyBets }: MyBetsRecordsActions,
  list?: MyBetsListActions,
  reduceFurther: typeof activeBetsFurtherReducer = keepRecords,
) {
  return (records = MY_BETS_STATE_RECORDS_INITIAL_STATE, action: { type: string }): MyBetsRecords => {
    if (resetMyBets.match(action)) return action.payload === tab ? beginAnew(records) : records;
    if (list?.receiveData.match(action)) return receiveBets(records, action.payload);
    if (list?.receiveError.match(action)) return receiveFailure(records);
    if (list?.requestMore.match(action)) return requestMore(records);
    if (list?.outdate.match(action)) return outdate(records, action.payload);
    return reduceFurther(records, action);
  };
}

/** How the customer wants to see the bets, and what they have made of one. */
function activeBetsFurtherReducer(records: MyBetsRecords, action: { type: string }): MyBetsRecords {
  const { filterBetsByCashout, resetFilterToAll } = myBetsDefaultStateFilterActions;
  if (filterBetsByCashout.match(action)) return { ...records, isCashoutOnly: true, filteredBetIds: action.payload };
  if (resetFilterToAll.match(action)) return { ...records, isCashoutOnly: false, filteredBetIds: [] };
  if (myBetsDefaultStateFilterActions.sortBets.match(action)) return sortBets(records, action.payload);
  if (myBetsDefaultStateRecordsCashoutActions.receiveCashoutBetQuotes.match(action)) {
    return addToFilter(records, Object.values(action.payload ?? {}));
  }
  const { activeBetsBegun, activeBetsClosed } = myBetsDefaultStateRecordsActions;
  if (activeBetsBegun.match(action) || activeBetsClosed.match(action)) return replaceBets(records, action.payload);
  if (myBetsDefaultStateRecordsCashoutActions.cashoutSuccess.match(action)) {
    const { betId, cashedOutQuote } = action.payload;
    return changeBet(records, betId, { result: MyBetResult.CASHED_OUT, isSettled: true, pandl: cashedOutQuote });
  }
  if (myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess.match(action)) {
    const { betId, tokenValue } = action.payload;
    return changeBet(records, betId, {
      result: MyBetResult.VOID_WITH_TOKEN,
      isSettled: true,
      appliedReward: { type: 'BET_BACK', bonusBetBalancePayout: tokenValue },
    });
  }
  return records;
}

/** Whoever has just ended a bet comes to see it: it stands first, not above the place where they left the list. */
const settledBetsFurtherReducer = (records: MyBetsRecords, action: { type: string }): MyBetsRecords =>
  myBetsDefaultStateRecordsCashoutActions.cashoutSuccess.match(action) ||
  myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess.match(action)
    ? beginAnew(records)
    : records;

const noTokens: BetBackTokens = {};
const myBetsDefaultStateRecordsBetBackReducer = createReducer(noTokens, (builder) =>
  builder
    .addCase(myBetsDefaultStateRecordsBetBackActions.receiveBetBackTokens, (tokens, { payload }) => {
      for (const [betId, offered] of Object.entries(payload)) {
        if (!dequal(tokens[betId], offered)) tokens[betId] = offered;
      }
    })
    // One token may have been offered for several bets.
    .addCase(myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess, (tokens, { payload }) => {
      delete tokens[payload.betId];
      for (const [betId, offered] of Object.entries(tokens)) {
        tokens[betId] = offered?.filter(({ tokenId }) => tokenId !== payload.tokenId);
      }
    }),
);

const own = myBetsDefaultStateRecordsActions;
const other = myBetsOtherStateRecordsActions;

const myBetsDefaultStateReducer = combineReducers({
  content: myBetsDefaultStateContentReducer,
  records: combineReducers({
    savedBets: createRecordsReducer(MyBetsTab.SAVED, own),
    activeBets: createRecordsReducer(MyBetsTab.ACTIVE, own, activeBetsOf(own), activeBetsFurtherReducer),
    settledBets: createRecordsReducer(MyBetsTab.SETTLED, own, settledBetsOf(own), settledBetsFurtherReducer),
    cashout: myBetsDefaultStateRecordsCashoutReducer,
    betBackTokens: myBetsDefaultStateRecordsBetBackReducer,
  }),
});

const myBetsOtherStateReducer = combineReducers({
  content: myBetsOtherStateContentReducer,
  records: combineReducers({
    activeBets: createRecordsReducer(MyBetsTab.ACTIVE, other, activeBetsOf(other)),
    settledBets: createRecordsReducer(MyBetsTab.SETTLED, other, settledBetsOf(other)),
    savedBets: createRecordsReducer(MyBetsTab.SAVED, other),
  }),
});

/** The region whose bets the modal shows. */
const myBetsOtherStateModalReducer = createReducer<string | null>(null, (builder) =>
  builder
    .addCase(myBetsOtherStateModalActions.setLocation, (_location, { payload }) => payload)
    .addCase(myBetsOtherStateModalActions.hide, () => null),
);

export const myBetsReducer = combineReducers({
  [MyBetsStateKey.DEFAULT_STATE]: myBetsDefaultStateReducer,
  [MyBetsStateKey.OTHER_STATE]: myBetsOtherStateReducer,
  [MyBetsStateKey.OTHER_STATE_MODAL]: myBetsOtherStateModalReducer,
});

export type ListedStateKey = Exclude<MyBetsStateKey, typeof MyBetsStateKey.OTHER_STATE_MODAL>;
interface MyBetsOptions {
  myBetsStateKey?: ListedStateKey;
}

export const getMyBetsState = (
  { cache }: RootState,
  { myBetsStateKey = MyBetsStateKey.DEFAULT_STATE }: MyBetsOptions = {},
) => cache.myBets[myBetsStateKey].records;

export const getOtherStateModal = ({ cache }: RootState) => cache.myBets.otherStateModal;
