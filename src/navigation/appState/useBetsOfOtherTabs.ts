import { dequal } from 'dequal';
import { useEffect } from 'react';
import { filter, switchMap, take } from 'rxjs';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { adoptStoredBets, getPersistedState, type PersistedState, STORE_KEY } from '#/store/preload/persistedState';
import { selectPersistedState } from '#/store/preload/selectPersistedState';
import type { RootState } from '#/store/storeTypes';
import { checkOdds } from './checkOdds';

/** What only the customer changes. */
const listDecisions = ({ betslip, obp, savedBets }: Pick<PersistedState, 'betslip' | 'obp' | 'savedBets'>) => [
  Object.keys(betslip?.selections ?? {}),
  betslip?.isVisitors,
  betslip?.decisions,
  betslip?.acceptLowerOdds,
  obp?.selectedChoices,
  obp?.isVisitors,
  obp?.decisions,
  savedBets?.savedContent,
];

const hasSameDecisions = (stored: PersistedState, state: RootState) =>
  // As they come out of the browser's store.
  dequal(listDecisions(stored), JSON.parse(JSON.stringify(listDecisions(selectPersistedState(state)))));

/**
 * The web site's tabs share a customer and the bets that they put together: each follows at once what another one stores,
 * and so has nothing older to store over it. A placement and its receipt belong to their tab.
 */
export function useBetsOfOtherTabs() {
  const { store, storage } = useDependencies();
  useEffect(() => {
    const news$ = storage.observe$.pipe(filter(({ key, isOfOtherTab }) => isOfOtherTab === true && key === STORE_KEY));
    /** Another customer may have logged in there: here it takes a moment longer. */
    function waitForCustomer() {
      const customer = getPersistedState(storage).session?.lastCustomerId;
      return store.observe(({ session }) => session.lastCustomerId === customer).pipe(filter(Boolean), take(1));
    }
    const subscription = news$.pipe(switchMap(waitForCustomer)).subscribe(() => {
      const stored = getPersistedState(storage);
      if (hasSameDecisions(stored, store.getState())) return;
      store.dispatch(adoptStoredBets(stored));
      // What lies below a receipt is priced once that is closed.
      if (store.getState().betslip.placingBetStatus.type !== 'Success') store.dispatch(checkOdds());
    });
    return () => subscription.unsubscribe();
  }, [store, storage]);
}
