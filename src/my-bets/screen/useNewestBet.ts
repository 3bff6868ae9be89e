import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { MY_BETS_PARAMS } from '#/services/documents/myBets';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 30_000;
const { DESC, PLACEMENT_DATE, SETTLEMENT_DATE } = MY_BETS_PARAMS;

/** Whoever bets on another device, or has a bet settled, finds it in the list that they have before them here. */
export function useNewestBet(isSettled: boolean, isListLoading: boolean, onNew: (bet: MyBetDetails) => void) {
  const { methods, runtimeEnv, store } = useDependencies();
  const newestFirst = { sortDirection: DESC, sortParameter: isSettled ? SETTLEMENT_DATE : PLACEMENT_DATE };
  const { data } = usePollingAPI(
    () =>
      methods[HostType.SB_API].getMyBets.fetch(
        runtimeEnv.getApiKey(ApiKey.QUORVEL),
        isSettled,
        1,
        1,
        undefined,
        undefined,
        newestFirst,
      ),
    PAUSE_IN_MS,
  );
  const newest = data?.bets[0];
  const soughtId = useRef<string>(undefined);
  const look = useEffectEvent((bet: MyBetDetails) => {
    // In another order it may stand further down than the customer has read: it is looked for once.
    if (bet.betId === soughtId.current) return;
    soughtId.current = bet.betId;
    const { activeBets, settledBets } = getMyBetsState(store.getState());
    if (!(isSettled ? settledBets : activeBets).bets.some(({ betId }) => betId === bet.betId)) onNew(bet);
  });
  useEffect(() => {
    if (newest && !isListLoading) look(newest);
  }, [newest, isListLoading]);
}
