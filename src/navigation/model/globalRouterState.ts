import { BehaviorSubject, type Observable } from 'rxjs';
import type { GlobalRouterState } from '../router/routerTypes';

const state = new BehaviorSubject<GlobalRouterState | null>(null);

/** Which route is current, for code that belongs to no screen. A screen reads its own params instead. */
export const globalRouterState$: Observable<GlobalRouterState | null> = state.asObservable();

export function getGlobalRouterState(): GlobalRouterState | null {
  return state.value;
}

/** Only the router calls this. */
export function updateGlobalRouterState(next: GlobalRouterState) {
  state.next(next);
}

export function routerChangedFilterNull(candidate: GlobalRouterState | null): candidate is GlobalRouterState {
  return candidate !== null;
}

const betslipRoute = new BehaviorSubject<string | undefined>(undefined);

/** What is open in the panel beside the page; nothing where the betslip opens as a page itself. */
export const betslipRoute$: Observable<string | undefined> = betslipRoute.asObservable();

/** Only the panel calls this. */
export const updateBetslipRoute = (name: string | undefined) => betslipRoute.next(name);
