import { RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { AppThunk } from '#/store/storeTypes';
import { myBetsDefaultStateContentActions, myBetsDefaultStateRecordsActions } from './myBetsActions';
import { MyBetsTab } from './myBetsVocabulary';

/** The tab that was open last doesn't have a bet that was just placed, and the list may stand below it. */
export const openAtNewBet = (): AppThunk => (dispatch) => {
  dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.ACTIVE));
  dispatch(myBetsDefaultStateRecordsActions.resetMyBets(MyBetsTab.ACTIVE));
};

/**
 * For a receipt that opens: whichever way the customer leaves it, My Bets has the new bet in sight. Who reads there, with
 * the betslip beside it, isn't torn away.
 */
export const awaitVisitAfterBet = (): AppThunk => (dispatch) => {
  if (getGlobalRouterState()?.route.name !== RouteNames.MY_BETS) dispatch(openAtNewBet());
};
