import { createAction } from '@reduxjs/toolkit';
import type { CashOutQuote, TokenReward } from '#/services/cashOut/dqnMethods';
import { CASHOUT_TOKEN_TTL } from '#/services/cashOut/eligibleBets';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { MyBetsDocument, SortInstruction } from '#/services/documents/myBets';
import type { CashoutRecord } from './cashoutRecords';
import type { MyBetsTab } from './myBetsVocabulary';

/** What happens to one list of bets. */
const listActions = (region: string, list: string) => ({
  receiveError: createAction(`my_bets/RECEIVE_${region}ERROR_${list}`),
  receiveData: createAction<MyBetsDocument>(`my_bets/RECEIVE_${region}MY_${list}`),
  requestMore: createAction(`my_bets/REQUEST_${region}MORE_${list}`),
  /** The customer has left the list, or bet over it. This is the last bet that they see. */
  outdate: createAction<string | undefined>(`my_bets/OUTDATE_${region}${list}`),
});
export type MyBetsListActions = ReturnType<typeof listActions>;

/** What happens to the lists of one region. */
function recordsActions(region: string) {
  const active = listActions(region, 'ACTIVE_BETS');
  const settled = listActions(region, 'SETTLED_BETS');
  return {
    /** Of the tab that is left for good; null changes nothing. */
    resetMyBets: createAction<MyBetsTab | null>(`my_bets/RESET_${region}MY_BETS`),
    activeBetsReceiveError: active.receiveError,
    activeBetsReceiveData: active.receiveData,
    activeBetsRequestMore: active.requestMore,
    activeBetsOutdate: active.outdate,
    settledBetsReceiveError: settled.receiveError,
    settledBetsReceiveData: settled.receiveData,
    settledBetsRequestMore: settled.requestMore,
    settledBetsOutdate: settled.outdate,
  };
}
export type MyBetsRecordsActions = ReturnType<typeof recordsActions>;

export const myBetsDefaultStateRecordsActions = {
  ...recordsActions(''),
  /** Open bets on screen turned out to be over: how they ended. */
  activeBetsClosed: createAction<MyBetDetails[]>('my_bets/ACTIVE_BETS_CLOSED'),
  /** The same bets, now that their games have begun. */
  activeBetsBegun: createAction<MyBetDetails[]>('my_bets/ACTIVE_BETS_BEGUN'),
};
export const myBetsOtherStateRecordsActions = recordsActions('OTHER_STATE_');

export const myBetsDefaultStateFilterActions = {
  /** Only bets that can be cashed out are shown: these, and those that turn out to be. */
  filterBetsByCashout: createAction<string[]>('my_bets/FILTER_BETS_BY_CASHOUT'),
  resetFilterToAll: createAction('my_bets/RESET_FILTER_TO_ALL'),
  sortBets: createAction<SortInstruction>('my_bets/SORT_BETS'),
};

type CashoutQuotes = Readonly<Record<string, CashOutQuote>>;

export const myBetsDefaultStateRecordsCashoutActions = {
  /** All bets that can be cashed out, by id: what isn't among them is forgotten, but for cash outs that are asked for. */
  receiveEligibleCashoutBets: createAction<Record<string, CashoutRecord>>('my_bets/RECEIVE_ELIGIBLE_CASHOUT_BETS'),
  /** No answer changes nothing. */
  receiveCashoutBetQuotes: createAction('my_bets/RECEIVE_CASHOUT_BET_QUOTES', (payload?: CashoutQuotes) => ({
    payload,
    meta: { expires: Date.now() + CASHOUT_TOKEN_TTL },
  })),
  /** Who no longer waits for an answer may ask again. */
  cashoutRequesting: createAction<{ betId: string; requesting: boolean; isUnanswered?: boolean }>(
    'my_bets/CASHOUT_REQUESTING',
  ),
  cashoutSuccess: createAction<{ betId: string; cashedOutQuote: number }>('my_bets/CASHOUT_SUCCESS'),
  /** The status is the service's own word. */
  cashoutError: createAction<{ betId: string; respStatus?: string }>('my_bets/CASHOUT_ERROR'),
};

/** The tokens that give the wager back, by the id of the bet that they are offered for. */
export type BetBackTokens = Readonly<Record<string, TokenReward[] | undefined>>;

export const myBetsDefaultStateRecordsBetBackActions = {
  receiveBetBackTokens: createAction<BetBackTokens>('my_bets/RECEIVE_BET_BACK_TOKENS'),
  applyBetBackTokensSuccess: createAction<{ tokenId: string; tokenValue: number; betId: string }>(
    'my_bets/VOID_TOKEN_SUCCESS',
  ),
};

export const myBetsDefaultStateContentActions = {
  /** Opens a tab of the customer's bets, by its id. */
  selectTabDefaultState: createAction<string>('my_bets_default_state/SELECT_TAB'),
};
export const myBetsOtherStateContentActions = {
  selectTabOtherState: createAction<string>('my_bets_other_state/SELECT_TAB'),
};

export const myBetsOtherStateModalActions = {
  /** The region whose bets are shown. */
  setLocation: createAction<string>('my_bets_content/OTHER_STATE_MODAL_SET'),
  hide: createAction('my_bets_content/OTHER_STATE_MODAL_HIDE'),
};
