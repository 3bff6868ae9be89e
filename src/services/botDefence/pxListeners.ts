import type { PxEventListener } from './corePx';

/** Who is told of bot defence's events, in the order in which they were added. */
export function createPxListeners() {
  let listeners: readonly PxEventListener[] = [];
  return {
    get: () => listeners,
    /** Returns what removes the listener, however often it was added. */
    add(listener: PxEventListener) {
      listeners = [...listeners, listener];
      return () => {
        listeners = listeners.filter((known) => known !== listener);
      };
    },
  };
}
