import { parseISO } from 'date-fns';
import { useEffect, useState } from 'react';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** Milliseconds until a reward ends, by the service's clock, which ends it. `getPause` says how long they stay true enough. */
export function useTimeLeft(expiry: string, getPause: (left: number) => number | undefined): number {
  const [now, setNow] = useState(Date.now);
  const serverTimeOffset = useStateSelector(getSessionServerTimeOffset) ?? 0;
  const left = parseISO(expiry).getTime() - (now + serverTimeOffset);
  const pause = getPause(left);
  useEffect(() => {
    if (pause === undefined) return undefined;
    const timer = setTimeout(() => setNow(Date.now()), pause);
    return () => clearTimeout(timer);
  }, [now, pause]);
  return left;
}
