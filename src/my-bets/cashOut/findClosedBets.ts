import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { getSessionId } from '#/config/session/sessionSelectors';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import type { AppThunk } from '#/store/storeTypes';
import { myBetsDefaultStateRecordsActions } from '../model/myBetsActions';

/**
 * Which of these bets are over, and how: the service's own list is the only truth where an answer was lost or the bet
 * was closed elsewhere. The customer sees them as they are from then on.
 */
export const askForClosedBets =
  (betIds: readonly string[]): AppThunk<Promise<MyBetDetails[]>> =>
  async (dispatch, getState, { methods, runtimeEnv }) => {
    const sessionId = getSessionId(getState());
    const { getMyBets } = methods[HostType.SB_API];
    const apiKey = runtimeEnv.getApiKey(ApiKey.QUORVEL);
    const answer = await getMyBets.fetch(apiKey, true, 1, betIds.length, undefined, betIds).promise;
    const bets = answer.bets.filter(({ betId, isSettled }) => isSettled && betIds.includes(betId));
    // The next session has lists of its own. Who has asked gets them all the same: what is missing counts as open.
    const isSameSession = getSessionId(getState()) === sessionId;
    if (bets.length > 0 && isSameSession) dispatch(myBetsDefaultStateRecordsActions.activeBetsClosed(bets));
    return bets;
  };

/** The same, however long it takes, while the customer is there. */
export const findClosedBets =
  (betIds: readonly string[]): AppThunk<Promise<MyBetDetails[]>> =>
  async (dispatch, getState) => {
    const sessionId = getSessionId(getState());
    const isSameCustomer = () => getSessionId(getState()) === sessionId;
    return (await askUntilAnswered(() => dispatch(askForClosedBets(betIds)), isSameCustomer)) ?? [];
  };
