import type { BehaviorSubject } from 'rxjs';
import { useSyncExternalStore } from 'react';

/** The value of the moment; draws again when it changes. */
export function useValue<Value>(subject: BehaviorSubject<Value>): Value {
  return useSyncExternalStore(
    (onChange) => {
      const subscription = subject.subscribe(onChange);
      return () => subscription.unsubscribe();
    },
    () => subject.value,
  );
}
