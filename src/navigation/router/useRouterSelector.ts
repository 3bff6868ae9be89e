import { useSyncExternalStore } from 'react';
import { getGlobalRouterState, globalRouterState$ } from '../model/globalRouterState';
import type { GlobalRouterState } from './routerTypes';

function subscribe(notify: () => void) {
  const subscription = globalRouterState$.subscribe(notify);
  return () => subscription.unsubscribe();
}

/** Answers "which route is current". A screen reads its own params with `useScreenRouteParams`. */
export function useRouterSelector<Selected>(selector: (state: GlobalRouterState | null) => Selected): Selected {
  return useSyncExternalStore(subscribe, () => selector(getGlobalRouterState()));
}
