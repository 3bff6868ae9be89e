import { useEffect, useEffectEvent, useRef } from 'react';

type WhenLeft = () => void;

/**
 * Runs each time that the view is shown: when it is opened, when a kept view comes back, and for every new subject
 * meanwhile. It learns whether the view is back with the subject that it had, and may return what ends its work.
 */
export function useWhenShown(subject: unknown, run: (isBack: boolean) => WhenLeft | void) {
  const last = useRef<{ subject: unknown }>(undefined);
  const begin = useEffectEvent(run);
  useEffect(() => {
    const isBack = last.current !== undefined && Object.is(last.current.subject, subject);
    last.current = { subject };
    return begin(isBack);
  }, [subject]);
}
