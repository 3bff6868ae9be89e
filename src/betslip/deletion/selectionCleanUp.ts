import { distinctUntilChanged, filter, map, type Observable, pairwise, skip } from 'rxjs';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { getRunnerInfos, isRunnerClosed } from '#/store/prices/runnerSelectors';
import type { AppStore, RootState } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';

type Store = Pick<AppStore, 'observe' | 'getState'>;

/** Drops what can no longer be bet on, with no screen open; each trigger is one look at the betslip. */
function removeSelections(
  store: Store,
  triggers: Observable<unknown>,
  isGone: (state: RootState, marketSelectionId: string) => boolean,
): Observable<EffectAction> {
  return triggers.pipe(
    map(() => {
      const state = store.getState();
      return { selectionIds: Object.keys(state.betslip.selections).filter((id) => isGone(state, id)) };
    }),
    filter(({ selectionIds }) => selectionIds.length > 0),
    map((payload) => ({ type: DISPATCH, payload: betslipActions.clearExpiredSelections(payload) })),
  );
}

/** When a check of the odds ends: selections whose runner has closed. A suspended one may come back and stays. */
export const clearClosedSelections$ = (store: Store) =>
  removeSelections(
    store,
    store
      .observe(({ betslip }) => betslip.checkingOdds)
      .pipe(
        pairwise(),
        filter(([wasChecking, isChecking]) => wasChecking && !isChecking),
      ),
    (state, marketSelectionId) => isRunnerClosed(getRunnerInfos(state), { marketSelectionId }),
  );

/** When prices change: selections whose runner has no price record any more. */
export const clearExpiredSelections$ = (store: Store) =>
  removeSelections(
    store,
    store.observe(getRunnerInfos).pipe(distinctUntilChanged(), skip(1)),
    (state, marketSelectionId) => !getRunnerInfos(state)[marketSelectionId],
  );
