import type { Dependencies } from '#/app/dependencies';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { setPersistedState } from '#/store/preload/persistedState';
import type { RootState } from '#/store/storeTypes';
import { isPlacementInDoubt } from '../model/selectors/betslipSelectors';

const STORAGE_KEY = 'betslip/placementUnderWay';

type Surroundings = Pick<Dependencies, 'storage' | 'store'>;

/** An outcome that arrives while the app is in the background has been seen by nobody. */
export const isOutcomeSeen = (state: RootState) =>
  !isPlacementInDoubt(state) && state.appState.status === QVAppStateStatus.ACTIVE;

/** Stays on the device when the app ends before the customer knows what became of their bets. */
export const placementNote = {
  write({ storage, store }: Surroundings) {
    storage.setItem(STORAGE_KEY, 'true');
    // The last stored betslip may have these wagers: after a restart they would soon be placed again.
    setPersistedState(storage, store.getState());
  },
  removeOnceSeen({ storage, store }: Surroundings) {
    if (!placementNote.isThere({ storage }) || !isOutcomeSeen(store.getState())) return;
    storage.remove(STORAGE_KEY);
    setPersistedState(storage, store.getState());
  },
  isThere: ({ storage }: Pick<Dependencies, 'storage'>) => storage.getItem(STORAGE_KEY) !== '',
};
