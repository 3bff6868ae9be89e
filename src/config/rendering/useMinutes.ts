import { useEffect, useState } from 'react';

const MINUTE_IN_MS = 60_000;

/** The time, each minute anew: by it a text says how long ago something was. */
export function useMinutes(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const tick = () => setNow(Date.now());
    // A kept view comes back after an hour.
    tick();
    const timer = setInterval(tick, MINUTE_IN_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}
