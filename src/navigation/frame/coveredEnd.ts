import { createContext, use, useEffect } from 'react';

/** Tells the screen's frame how much of the screen's end is covered, in points. */
export const CoveredEndContext = createContext<(height: number) => void>(() => {});

/** For what lies over the end of a screen: what the frame says of the location stands above it, not on it. */
export function useCoveredEnd(height: number) {
  const cover = use(CoveredEndContext);
  useEffect(() => {
    cover(height);
    return () => cover(0);
  }, [cover, height]);
}
