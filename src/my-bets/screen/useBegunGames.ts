import { useEffect } from 'react';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { isDateTimeInPast } from '#/config/dates/pastTime';
import { getSessionId } from '#/config/session/sessionSelectors';
import { AVB_EVENT } from '#/services/documents/content';
import type { MyBetDetails, MyBetLegPart } from '#/services/documents/myBetRecords';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { AppThunk } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsActions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 60_000;

const isOverdue = ({ inPlay, result, marketLevel = AVB_EVENT, startTime }: MyBetLegPart) =>
  !inPlay && !result && marketLevel === AVB_EVENT && isDateTimeInPast(startTime);
const hasOverdueGame = ({ isSettled, legs }: MyBetDetails) =>
  !isSettled && legs.some(({ parts }) => parts.some(isOverdue));

/** Asks again for the open bets whose games should be live by now. Those that begin late stay as they are. */
export const renewBetsOfBegunGames =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods, runtimeEnv }) => {
    const betIds = getMyBetsState(getState())
      .activeBets.bets.filter(hasOverdueGame)
      .map(({ betId }) => betId);
    if (betIds.length === 0) return;
    const sessionId = getSessionId(getState());
    const { getMyBets } = methods[HostType.SB_API];
    const request = getMyBets.fetch(runtimeEnv.getApiKey(ApiKey.QUORVEL), false, 1, betIds.length, undefined, betIds);
    const answer = await withTimeLimit(request).catch(() => undefined);
    if (answer && getSessionId(getState()) === sessionId) {
      dispatch(myBetsDefaultStateRecordsActions.activeBetsBegun(answer.bets));
    }
  };

/** A list is asked for once. A game that begins while it is on screen is followed all the same. */
export function useBegunGames() {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    const timer = setInterval(() => void dispatch(renewBetsOfBegunGames()), PAUSE_IN_MS);
    return () => clearInterval(timer);
  }, [dispatch]);
}
