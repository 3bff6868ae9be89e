/*
 * Keeps two sets of listeners and passes the account module's events on to them by type. Clock
 * differences go to all listeners of that kind, sessions to those registered for the event's
 * product.
 */
import type { AccountNativeEvent } from '#/shell/coreModules/accountModule';
import type { Session } from '../model/managerTypes';
import { parseSession } from './sessionRecords';

export type DeltaTListener = (deltaTInSeconds: number) => void;
export type SessionListener = (session: Session | undefined) => void;

/** Hands the account module's events to whoever listens for them. What adds a listener returns what removes it. */
export function createNativeEventListener() {
  const deltaTListeners = new Set<DeltaTListener>();
  // An entry is a new object, so one function can listen for several products and be removed from
  // them separately. In the set above, a function added twice is held once, and the first removal
  // ends it.
  const sessionListeners = new Set<{ product: string; listener: SessionListener }>();

  return {
    publishEvent(event: AccountNativeEvent) {
      if (event.type === 'deltaT') {
        for (const listener of deltaTListeners) listener(event.deltaT);
        return;
      }
      for (const { product, listener } of sessionListeners) {
        // The match is exact: a listener added with an empty product hears of no event that names
        // one.
        if (product === event.product) listener(parseSession(event.session));
      }
    },
    addDeltaTListener(listener: DeltaTListener) {
      deltaTListeners.add(listener);
      // Calling the remover again does no harm, as deleting what is gone from a Set has no effect.
      return () => void deltaTListeners.delete(listener);
    },
    addSessionListener(listener: SessionListener, product: string) {
      const entry = { product, listener };
      sessionListeners.add(entry);
      return () => void sessionListeners.delete(entry);
    },
  };
}
