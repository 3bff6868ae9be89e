import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { MY_BETS_PARAMS } from '#/services/documents/myBets';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 30_000;
const newestFirst = { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE };

/** Who bets on another device finds the new bet in the list of open ones that they have before them here. */
export function useBetsPlacedElsewhere(isListLoading: boolean, onPlaced: () => void) {
  const { methods, runtimeEnv, store } = useDependencies();
  const { data } = usePollingAPI(
    () =>
      methods[HostType.SB_API].getMyBets.fetch(
        runtimeEnv.getApiKey(ApiKey.QUORVEL),
        false,
        1,
        1,
        undefined,
        undefined,
        newestFirst,
      ),
    PAUSE_IN_MS,
  );
  const newestId = data?.bets[0]?.betId;
  const soughtId = useRef<string>(undefined);
  const look = useEffectEvent((betId: string) => {
    // In another order it may stand further down than the customer has read: it is looked for once.
    if (betId === soughtId.current) return;
    soughtId.current = betId;
    if (!getMyBetsState(store.getState()).activeBets.bets.some((bet) => bet.betId === betId)) onPlaced();
  });
  useEffect(() => {
    if (newestId && !isListLoading) look(newestId);
  }, [newestId, isListLoading]);
}
