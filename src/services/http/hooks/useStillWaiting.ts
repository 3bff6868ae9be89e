import { useEffect, useState } from 'react';

/** So long placeholders stand, whatever the single requests take. */
const LONGEST_WAIT_IN_MS = 30_000;

/** Whether the customer may still be left waiting for what has this key; nothing is waited for without one. */
export function useStillWaiting(key: string | undefined): boolean {
  const [givenUp, setGivenUp] = useState<string>();
  useEffect(() => {
    if (key === undefined) return undefined;
    const timer = setTimeout(() => setGivenUp(key), LONGEST_WAIT_IN_MS);
    return () => {
      clearTimeout(timer);
      setGivenUp(undefined);
    };
  }, [key]);
  return key !== undefined && givenUp !== key;
}
