import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { getSessionId } from '#/config/session/sessionSelectors';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { AppThunk } from '#/store/storeTypes';
import { myBetsDefaultStateRecordsActions } from '../model/myBetsActions';

/**
 * Which of these bets are over, and how: the service's own list is the only truth where an answer was lost or the bet
 * was closed elsewhere. The customer sees them as they are from then on.
 */
export const findClosedBets =
  (betIds: readonly string[]): AppThunk<Promise<MyBetDetails[]>> =>
  async (dispatch, getState, { methods, runtimeEnv }) => {
    const sessionId = getSessionId(getState());
    const isSameCustomer = () => getSessionId(getState()) === sessionId;
    const ask = () =>
      withTimeLimit(
        methods[HostType.SB_API].getMyBets.fetch(
          runtimeEnv.getApiKey(ApiKey.QUORVEL),
          true,
          1,
          betIds.length,
          undefined,
          betIds,
        ),
      );
    const answer = await askUntilAnswered(ask, isSameCustomer);
    const bets = answer?.bets.filter(({ betId, isSettled }) => isSettled && betIds.includes(betId)) ?? [];
    if (bets.length === 0 || !isSameCustomer()) return [];
    dispatch(myBetsDefaultStateRecordsActions.activeBetsClosed(bets));
    return bets;
  };
