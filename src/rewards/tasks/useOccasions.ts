import { useEffect, useState } from 'react';
import { isInBackground } from '#/config/session/sessionSelectors';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';

const addOne = (count: number) => count + 1;

/**
 * Another key each time that something is to be asked for anew: after these actions, and a while after the latest
 * answer. None while the app is away. What happens to many at once isn't asked for by all of them in the same second.
 */
export function useOccasions(actions: readonly string[], latestAnswer: unknown, pauseInMs: number): string | undefined {
  const [occasion, setOccasion] = useState(0);
  useObserveStoreAction(actions, () => setOccasion(addOne));
  useEffect(() => {
    const timer = setTimeout(() => setOccasion(addOne), pauseInMs * (1 + Math.random() / 6));
    return () => clearTimeout(timer);
  }, [latestAnswer, pauseInMs]);
  return useStateSelector(isInBackground) ? undefined : String(occasion);
}
