import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { getSessionId, isInBackground } from '#/config/session/sessionSelectors';
import { AVB_EVENT } from '#/services/documents/content';
import type { MyBetDetails, MyBetLegPart } from '#/services/documents/myBetRecords';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { findClosedBets } from '../cashOut/findClosedBets';
import { myBetsDefaultStateRecordsActions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 60_000;

const isUndecided = (state: RootState, { result, marketLevel = AVB_EVENT, startTime }: MyBetLegPart) =>
  !result &&
  marketLevel === AVB_EVENT &&
  Date.parse(startTime ?? '') < Date.now() + (getSessionServerTimeOffset(state) ?? 0);

/** Asks again for the open bets whose games should have begun, until they are decided. */
export const renewBetsOfBegunGames =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods, runtimeEnv }) => {
    const hasBegun = ({ isSettled, legs }: MyBetDetails) =>
      !isSettled && legs.some(({ parts }) => parts.some((part) => isUndecided(getState(), part)));
    const betIds = getMyBetsState(getState())
      .activeBets.bets.filter(hasBegun)
      .map(({ betId }) => betId);
    if (betIds.length === 0) return;
    const sessionId = getSessionId(getState());
    const { getMyBets } = methods[HostType.SB_API];
    const request = getMyBets.fetch(runtimeEnv.getApiKey(ApiKey.QUORVEL), false, 1, betIds.length, undefined, betIds);
    const answer = await request.promise.catch(() => undefined);
    if (!answer || getSessionId(getState()) !== sessionId) return;
    dispatch(myBetsDefaultStateRecordsActions.activeBetsBegun(answer.bets));
    const stillOpen = new Set(answer.bets.map(({ betId }) => betId));
    const closed = betIds.filter((betId) => !stillOpen.has(betId));
    if (closed.length > 0) void dispatch(findClosedBets(closed));
  };

/** A list is asked for once. A game that begins or ends while it is on screen is followed all the same. */
export function useBegunGames() {
  const { store } = useDependencies();
  const isActive = useHostScreenIsActive();
  const hasLeftApp = useRef(false);
  useEffect(() => {
    if (!isActive) return undefined;
    const renew = () => void store.dispatch(renewBetsOfBegunGames());
    // The list is asked for anew for who comes back to the page, but not for who only takes the phone out for a short look.
    if (hasLeftApp.current) renew();
    const timer = setInterval(renew, PAUSE_IN_MS);
    return () => {
      clearInterval(timer);
      hasLeftApp.current = isInBackground(store.getState());
    };
  }, [isActive, store]);
}
