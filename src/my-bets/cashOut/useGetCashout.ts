import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { CashOutQuote } from '#/services/cashOut/dqnMethods';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { findClosedBets } from './findClosedBets';
import { createCashoutRecords } from '../model/cashoutRecords';
import { getCashoutRecords, getCashoutRequesting } from '../model/cashoutSelectors';
import { QuoteStatus } from '../model/cashoutVocabulary';
import { myBetsDefaultStateRecordsCashoutActions as actions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 10_000;

/** Keeps current what these bets are worth, and notices those that have ended meanwhile. */
function useCashoutQuotes(betIds: readonly string[]) {
  const { methods, store } = useDependencies();
  const dispatch = useStoreDispatch();
  const { data, makeManualRequest } = usePollingAPI(
    () => methods[HostType.DQN].getBetQuotes.fetch(betIds),
    PAUSE_IN_MS,
    betIds.length > 0 && !isMobileWeb,
  );

  useWhenOpened(data, (quotes: Readonly<Record<string, CashOutQuote>>) => {
    dispatch(actions.receiveCashoutBetQuotes(quotes));
    const closed = Object.values(quotes)
      .filter(({ quoteStatus }) => quoteStatus === QuoteStatus.BET_CLOSED)
      .map(({ betId }) => String(betId))
      // A cash out on its way finds out for itself.
      .filter((betId) => betIds.includes(betId) && !getCashoutRequesting(store.getState(), betId));
    if (closed.length > 0) void dispatch(findClosedBets(closed));
  });

  // The poll asks for the first bets itself. Those of further pages would stand without a quote until its next turn.
  const quoted = useRef(betIds);
  const askForNewOnes = useEffectEvent(() => {
    const isMore = quoted.current.length > 0 && betIds.some((betId) => !quoted.current.includes(betId));
    quoted.current = betIds;
    if (isMore && !isMobileWeb) void makeManualRequest();
  });
  const key = betIds.join();
  useEffect(() => askForNewOnes(), [key]);
}

/** Makes the open bets on screen ready to be cashed out. */
export function useGetCashout(openBetIds: readonly string[]) {
  const { store } = useDependencies();
  const dispatch = useStoreDispatch();
  const bets = useStateSelector((state) => getMyBetsState(state).activeBets.bets);
  useEffect(() => {
    if (bets.length === 0 || isMobileWeb) return;
    dispatch(actions.receiveEligibleCashoutBets(createCashoutRecords(bets, getCashoutRecords(store.getState()))));
  }, [store, dispatch, bets]);
  useCashoutQuotes(openBetIds);
}

/** The same for those that the service names when the tab is opened; of them only these, where the tab shows no others. */
export function useGetCashoutDeprecated(shownBetIds?: readonly string[]) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const [betIds, setBetIds] = useState<string[]>([]);
  useRequestFor('eligible bets', {
    start: () => methods[HostType.DQN].getEligibleBets.fetch(),
    onSuccess(records) {
      dispatch(actions.receiveEligibleCashoutBets(records));
      setBetIds(Object.keys(records));
    },
  });
  useCashoutQuotes(shownBetIds ? betIds.filter((betId) => shownBetIds.includes(betId)) : betIds);
}
