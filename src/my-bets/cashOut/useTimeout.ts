import { useEffect, useEffectEvent } from 'react';

/** Calls back once at that instant (milliseconds since 1970), at once when it has passed. */
export function useTimeout(callback: () => void, instant: number) {
  const run = useEffectEvent(callback);
  useEffect(() => {
    const timer = setTimeout(() => run(), Math.max(0, instant - Date.now()));
    return () => clearTimeout(timer);
  }, [instant]);
}
