import { myBetsDefaultStateRecordsActions } from '#/my-bets/model/myBetsActions';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { AppThunk } from '#/store/storeTypes';
import { eventContentActions } from '../model/content/eventContentSlice';
import { getActiveEventBets } from './eventBetsRows';

/** Keeps the customer's bets on a game. Those that the game has decided meanwhile may have moved the balance, too. */
export const receiveEventBets =
  (eventId: number, bets: MyBetDetails[]): AppThunk =>
  (dispatch, getState) => {
    const openIds = new Set(getActiveEventBets(getState(), { eventId }).map(({ betId }) => betId));
    const closed = bets.filter(({ betId, isSettled }) => isSettled && openIds.has(betId));
    dispatch(eventContentActions.eventBetsReceived({ eventId, bets }));
    if (closed.length > 0) dispatch(myBetsDefaultStateRecordsActions.activeBetsClosed(closed));
  };
