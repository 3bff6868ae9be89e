import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { MY_BETS_PARAMS } from '#/services/documents/myBets';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { betsPlaced } from '#/store/betOccasions';
import { LIST_DELAY_IN_MS } from '#/store/inquiry/inquiry';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 30_000;
const { DESC, PLACEMENT_DATE, SETTLEMENT_DATE } = MY_BETS_PARAMS;

/** Whoever bets on another device, or has a bet settled, finds it in the list that they have before them here. */
export function useNewestBet(isSettled: boolean, isListLoading: boolean, onNew: (bet: MyBetDetails) => void) {
  const { methods, runtimeEnv, store } = useDependencies();
  const newestFirst = { sortDirection: DESC, sortParameter: isSettled ? SETTLEMENT_DATE : PLACEMENT_DATE };
  const { data, makeManualRequest } = usePollingAPI(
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
  // Many come from a bet that they have just placed or cashed out, and the list may not know of it yet.
  const isActive = useHostScreenIsActive();
  const [placements, setPlacements] = useState(0);
  useObserveStoreAction(betsPlaced, () => setPlacements((count) => count + 1));
  const lookAgain = useEffectEvent(() => void makeManualRequest());
  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setTimeout(() => lookAgain(), LIST_DELAY_IN_MS);
    return () => clearTimeout(timer);
  }, [isActive, placements]);
  const newest = data?.bets[0];
  // A bet that was settled wrongly is settled anew: the list has to tell the money that the customer has.
  const nameOf = ({ betId, pandl }: MyBetDetails) => (isSettled ? `${betId} ${pandl}` : betId);
  const soughtName = useRef<string>(undefined);
  const look = useEffectEvent((bet: MyBetDetails) => {
    const name = nameOf(bet);
    // In another order it may stand further down than the customer has read: it is looked for once.
    if (name === soughtName.current) return;
    soughtName.current = name;
    const { activeBets, settledBets } = getMyBetsState(store.getState());
    if (!(isSettled ? settledBets : activeBets).bets.some((known) => nameOf(known) === name)) onNew(bet);
  });
  useEffect(() => {
    if (newest && !isListLoading) look(newest);
  }, [newest, isListLoading]);
}
