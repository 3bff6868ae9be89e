import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { useAskTogether } from '#/store/effects/useAskTogether';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { findClosedBets } from './findClosedBets';
import { createCashoutRecords } from '../model/cashoutRecords';
import { getCashoutRecords, getCashoutRequesting } from '../model/cashoutSelectors';
import { QuoteStatus } from '../model/cashoutVocabulary';
import { myBetsDefaultStateRecordsCashoutActions as actions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';

const PAUSE_IN_MS = 10_000;
const noBets: readonly string[] = [];

/** Keeps current what these bets are worth, and notices those that have ended meanwhile. */
function useCashoutQuotes(betIds: readonly string[]) {
  const { methods, store } = useDependencies();
  const dispatch = useStoreDispatch();
  useAskTogether(isMobileWeb ? noBets : betIds, {
    ask: (wanted) => methods[HostType.DQN].getBetQuotes.fetch(wanted),
    onAnswer(quotes) {
      dispatch(actions.receiveCashoutBetQuotes(quotes));
      const closed = Object.values(quotes)
        .filter(({ quoteStatus }) => quoteStatus === QuoteStatus.BET_CLOSED)
        .map(({ betId }) => String(betId))
        // A cash out on its way finds out for itself.
        .filter((betId) => betIds.includes(betId) && !getCashoutRequesting(store.getState(), betId));
      if (closed.length > 0) void dispatch(findClosedBets(closed));
    },
    pauseInMs: PAUSE_IN_MS,
  });
}

/** Makes the open bets of the list ready to be cashed out, and keeps current what these are worth. */
export function useGetCashout(shownBetIds: readonly string[]) {
  const { store } = useDependencies();
  const dispatch = useStoreDispatch();
  const bets = useStateSelector((state) => getMyBetsState(state).activeBets.bets);
  useEffect(() => {
    if (bets.length === 0 || isMobileWeb) return;
    dispatch(actions.receiveEligibleCashoutBets(createCashoutRecords(bets, getCashoutRecords(store.getState()))));
  }, [store, dispatch, bets]);
  useCashoutQuotes(shownBetIds);
}

/** The same for those that the service names when the tab is opened. */
export function useGetCashoutDeprecated(shownBetIds: readonly string[]) {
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
  useCashoutQuotes(betIds.filter((betId) => shownBetIds.includes(betId)));
}
