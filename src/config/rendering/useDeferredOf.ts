import { useDeferredValue, useMemo } from 'react';

/**
 * The value of its subject, where a new one may wait until nothing more urgent is to be drawn. That of another subject
 * doesn't wait: a row that a list uses again would show the last one's for a moment.
 */
export function useDeferredOf<Value>(subject: unknown, value: Value): Value {
  // Whether there is anything new is told by its identity.
  const latest = useMemo(() => ({ subject, value }), [subject, value]);
  const drawn = useDeferredValue(latest);
  return Object.is(drawn.subject, subject) ? drawn.value : value;
}
