import { useEffect, useRef, useState } from 'react';

/** Runs the latest function once nobody has asked for it for a while; never after its component has gone. */
export function useFuncDebounce<Args extends unknown[]>(run: (...args: Args) => void, delayInMs: number) {
  const latest = useRef(run);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = run;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  const [debounced] = useState(() => (...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(...args), delayInMs);
  });
  return debounced;
}
