import type { AppThunk } from '#/store/storeTypes';
import { myBetsDefaultStateContentActions, myBetsDefaultStateRecordsActions } from './myBetsActions';
import { MyBetsTab } from './myBetsVocabulary';

/** The tab that was open last doesn't have a bet that was just placed, and the list may stand below it. */
export const openAtNewBet = (): AppThunk => (dispatch) => {
  dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.ACTIVE));
  dispatch(myBetsDefaultStateRecordsActions.resetMyBets(MyBetsTab.ACTIVE));
};
