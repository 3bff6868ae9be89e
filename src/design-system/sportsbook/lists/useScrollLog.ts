import { useRef } from 'react';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { EventCategories } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';

export interface ScrollAnalytic {
  eventName: EventName;
  module: string;
}

/** So long after its last drag a run of drags counts as ended. */
const END_OF_RUN_MS = 1000;

/** To be called at the end of each drag: logs once for a run of them, even if the screen has gone by then. */
export function useScrollLog(scrollAnalytic: ScrollAnalytic | undefined) {
  const { analytics } = useDependencies();
  const pendingLog = useRef<ReturnType<typeof setTimeout>>(undefined);

  return () => {
    clearTimeout(pendingLog.current);
    if (!scrollAnalytic) return;
    const { eventName, module } = scrollAnalytic;
    pendingLog.current = setTimeout(() => {
      analytics.log(eventName, { eventCategory: EventCategories.SPORTSBOOK, eventLabel: undefined, module });
    }, END_OF_RUN_MS);
  };
}
