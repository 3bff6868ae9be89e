import { useEffect } from 'react';
import { debounce, distinctUntilChanged, filter, merge, of, skip, timer } from 'rxjs';
import { OBPBetPlacementStatusType } from '#/bet-builder/model/obpState';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { adoptStoredBets, setPersistedState, STORE_KEY } from '#/store/preload/persistedState';
import type { RootState } from '#/store/storeTypes';

/** So long after the last change; a crash sooner than that takes it along. */
const PAUSE_IN_MS = 500;

/** What only the customer changes. Prices move all the time, and needn't be stored with each move. */
const selectDecided = ({ betslip, obp, savedBets }: RootState): readonly unknown[] => [
  Object.keys(betslip.selections).join(),
  betslip.isVisitors,
  betslip.decisions,
  betslip.acceptLowerOdds,
  obp.selectedChoices,
  obp.isVisitors,
  obp.decisions,
  // Over a receipt its selections aren't stored: whoever bets on them once more has them stored again.
  betslip.placingBetStatus,
  obp.betPlacementStatus,
  savedBets.savedContent,
];

const areSame = (earlier: readonly unknown[], later: readonly unknown[]) =>
  earlier.every((member, index) => member === later[index]);

const isReceiptOpen = ({ betslip, obp }: RootState) =>
  betslip.placingBetStatus.type === 'Success' || obp.betPlacementStatus.type === OBPBetPlacementStatusType.SUCCESS;

/** Bets that the customer puts together outlive the app, however it ends. */
export function useStoredDecisions() {
  const { store, storage } = useDependencies();
  useEffect(() => {
    const changes = store.observe(selectDecided).pipe(
      distinctUntilChanged(areSame),
      skip(1),
      // What is placed leaves the web site's other tabs at once: there the customer may go on with the rest.
      debounce(() => (isReceiptOpen(store.getState()) ? of(undefined) : timer(PAUSE_IN_MS))),
    );
    // What has come from another tab, or was stored as the customer left, is stored already. Stored once more it would
    // undo what another tab has stored since.
    let stored: readonly unknown[] = [];
    const writes$ = storage.observe$.pipe(
      filter(({ key, value, isOfOtherTab }) => key === STORE_KEY && value !== undefined && !isOfOtherTab),
    );
    const subscription = merge(store.observe(adoptStoredBets.type), writes$).subscribe(() => {
      stored = selectDecided(store.getState());
    });
    subscription.add(
      changes.subscribe((decided) => {
        if (!areSame(decided, stored)) setPersistedState(storage, store.getState());
      }),
    );
    return () => subscription.unsubscribe();
  }, [store, storage]);
}
