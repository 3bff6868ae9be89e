import { useEffect, useState, useSyncExternalStore } from 'react';
import { createStart } from './createStart';
import type { EarlyAnalytics } from './earlyAnalytics';
import type { RootProperties } from './rootTypes';

/** The region that the app runs in, what is known about others, and the start that looks after it. */
export function useRegion(root: RootProperties, analytics: EarlyAnalytics) {
  const [start] = useState(() => createStart(root, analytics));
  useEffect(() => start.setRoot(root), [start, root]);
  useEffect(() => {
    start.begin();
    return start.end;
  }, [start]);
  return { ...useSyncExternalStore(start.subscribe, start.getState), start };
}
