import { useState } from 'react';

/** From a failure until there is something to show: not only until the next attempt. */
export function useHasFailed(isErrored: boolean, isComplete: boolean): boolean {
  const [hasFailed, setHasFailed] = useState(false);
  const isFailing = !isComplete && (hasFailed || isErrored);
  if (isFailing !== hasFailed) setHasFailed(isFailing);
  return isFailing;
}
