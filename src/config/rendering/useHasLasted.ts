import { useEffect, useState } from 'react';

/** Whether this has been so for a while: what is over in a moment would only flicker. */
export function useHasLasted(isSo: boolean, whileInMs: number): boolean {
  const [hasLasted, setHasLasted] = useState(false);
  useEffect(() => {
    if (!isSo) return undefined;
    const timer = setTimeout(() => setHasLasted(true), whileInMs);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [isSo, whileInMs]);
  return isSo && hasLasted;
}
