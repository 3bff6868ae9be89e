import { dequal } from 'dequal';
import { useEffect } from 'react';
import { distinctUntilChanged, filter } from 'rxjs';
import { OBPBetPlacementStatusType } from '#/bet-builder/model/obpState';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { adoptStoredBets, getPersistedState, type PersistedState, STORE_KEY } from '#/store/preload/persistedState';
import { selectPersistedState } from '#/store/preload/selectPersistedState';
import type { RootState } from '#/store/storeTypes';
import { checkOdds } from './checkOdds';

const isPlacing = ({ betslip, obp }: RootState) =>
  betslip.placingBetStatus.type !== 'NotPlacingBet' ||
  obp.betPlacementStatus.type !== OBPBetPlacementStatusType.NOT_PLACING_BET;

const hasSelections = ({ betslip, obp }: RootState) =>
  Object.keys(betslip.selections).length > 0 || Object.values(obp.selectedChoices).flat().length > 0;

/** What only the customer changes. */
const listDecisions = ({ betslip, obp, savedBets }: Pick<PersistedState, 'betslip' | 'obp' | 'savedBets'>) => [
  Object.keys(betslip?.selections ?? {}),
  betslip?.decisions,
  obp?.selectedChoices,
  obp?.decisions,
  savedBets?.savedContent,
];

const hasSameDecisions = (stored: PersistedState, state: RootState) =>
  // As they come out of the browser's store.
  dequal(listDecisions(stored), JSON.parse(JSON.stringify(listDecisions(selectPersistedState(state)))));

/**
 * The web site's tabs share a customer and the bets that they put together: each tab follows what another one stores.
 * One that places bets, or shows a receipt, does so once that has ended.
 */
export function useBetsOfOtherTabs() {
  const { store, storage } = useDependencies();
  useEffect(() => {
    let isBehind = false;

    function adopt() {
      isBehind = false;
      store.dispatch(adoptStoredBets(getPersistedState(storage)));
      store.dispatch(checkOdds());
    }

    const news$ = storage.observe$.pipe(filter(({ key, isOfOtherTab }) => isOfOtherTab === true && key === STORE_KEY));
    const subscription = news$.subscribe(() => {
      const state = store.getState();
      const stored = getPersistedState(storage);
      // There another customer may have logged in; here nothing has changed yet.
      const isOfSameCustomer = stored.session?.lastCustomerId === state.session.lastCustomerId;
      isBehind = isOfSameCustomer && !hasSameDecisions(stored, state);
      if (isBehind && !isPlacing(state)) adopt();
    });
    subscription.add(
      store
        .observe(isPlacing)
        .pipe(distinctUntilChanged())
        .subscribe((isBusy) => {
          // A receipt also ends with the next selection, which is newer than what has waited.
          if (!isBusy && isBehind && !hasSelections(store.getState())) adopt();
        }),
    );
    return () => subscription.unsubscribe();
  }, [store, storage]);
}
