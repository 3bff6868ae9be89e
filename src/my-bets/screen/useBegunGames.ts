import { useEffect } from 'react';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { getSessionId } from '#/config/session/sessionSelectors';
import { createGetIsFinished } from '#/live/model/scoreSelectors';
import { AVB_EVENT } from '#/services/documents/content';
import type { MyBetDetails, MyBetLegPart } from '#/services/documents/myBetRecords';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { findClosedBets } from '../cashOut/findClosedBets';
import { myBetsDefaultStateRecordsActions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 60_000;

const isFinished = createGetIsFinished();

/** It should be live by now, or decided. A phone's browser has no cash out, whose quotes tell elsewhere of a decided bet. */
const isOverdue = (state: RootState, { eventId = 0, inPlay, result, marketLevel, startTime }: MyBetLegPart) =>
  !result &&
  (marketLevel ?? AVB_EVENT) === AVB_EVENT &&
  Date.parse(startTime ?? '') < Date.now() + (getSessionServerTimeOffset(state) ?? 0) &&
  (!inPlay || isMobileWeb || isFinished(state, { eventId }));
const hasOverdueGame = (state: RootState, { isSettled, legs }: MyBetDetails) =>
  !isSettled && legs.some(({ parts }) => parts.some((part) => isOverdue(state, part)));

/** Asks again for the open bets whose games should be live by now, or over. */
export const renewBetsOfBegunGames =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods, runtimeEnv }) => {
    const betIds = getMyBetsState(getState())
      .activeBets.bets.filter((bet) => hasOverdueGame(getState(), bet))
      .map(({ betId }) => betId);
    if (betIds.length === 0) return;
    const sessionId = getSessionId(getState());
    const { getMyBets } = methods[HostType.SB_API];
    const request = getMyBets.fetch(runtimeEnv.getApiKey(ApiKey.QUORVEL), false, 1, betIds.length, undefined, betIds);
    const answer = await withTimeLimit(request).catch(() => undefined);
    if (!answer || getSessionId(getState()) !== sessionId) return;
    dispatch(myBetsDefaultStateRecordsActions.activeBetsBegun(answer.bets));
    const stillOpen = new Set(answer.bets.map(({ betId }) => betId));
    const closed = betIds.filter((betId) => !stillOpen.has(betId));
    if (closed.length > 0) void dispatch(findClosedBets(closed));
  };

/** A list is asked for once. A game that begins or ends while it is on screen is followed all the same. */
export function useBegunGames() {
  const dispatch = useStoreDispatch();
  const isActive = useHostScreenIsActive();
  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setInterval(() => void dispatch(renewBetsOfBegunGames()), PAUSE_IN_MS);
    return () => clearInterval(timer);
  }, [isActive, dispatch]);
}
