import { useSyncExternalStore } from 'react';

/**
 * What somebody outside of React holds, as of now. A view that comes back into sight listens again, and React doesn't look
 * whether there was something to hear meanwhile.
 */
export const useOutsideState: typeof useSyncExternalStore = (subscribe, ...getters) =>
  useSyncExternalStore(
    (notify) => {
      const stopListening = subscribe(notify);
      notify();
      return stopListening;
    },
    ...getters,
  );
