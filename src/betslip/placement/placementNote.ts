import type { Dependencies } from '#/app/dependencies';
import { setPersistedState } from '#/store/preload/persistedState';

const STORAGE_KEY = 'betslip/placementUnderWay';

type Surroundings = Pick<Dependencies, 'storage' | 'store'>;

/** Stays on the device when the app ends before the customer knows what became of their bets. */
export const placementNote = {
  write({ storage, store }: Surroundings) {
    storage.setItem(STORAGE_KEY, 'true');
    // The last stored betslip may have these wagers: after a restart they would soon be placed again.
    setPersistedState(storage, store.getState());
  },
  remove: ({ storage }: Pick<Dependencies, 'storage'>) => storage.remove(STORAGE_KEY),
  isThere: ({ storage }: Pick<Dependencies, 'storage'>) => storage.getItem(STORAGE_KEY) !== '',
};
