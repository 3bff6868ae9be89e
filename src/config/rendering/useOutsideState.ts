import { useSyncExternalStore } from 'react';

/**
 * What somebody outside of React holds, as of now. A view that comes back into sight listens again, and React doesn't look
 * whether there was something to hear meanwhile.
 */
export function useOutsideState<State>(subscribe: (notify: () => void) => () => void, getState: () => State): State {
  return useSyncExternalStore((notify) => {
    const stopListening = subscribe(notify);
    notify();
    return stopListening;
  }, getState);
}
