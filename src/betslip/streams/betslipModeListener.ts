import {
  combineLatest,
  distinctUntilChanged,
  filter,
  map,
  merge,
  type Observable,
  pairwise,
  switchMap,
  withLatestFrom,
} from 'rxjs';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { BetModule, EventCategories } from '#/analytics/catalogue/vocabulary';
import { RouteNames } from '#/config/routes/routeNames';
import { betslipRoute$, globalRouterState$ } from '#/navigation/model/globalRouterState';
import { DISPATCH, type EffectAction, logEvent, NAVIGATE } from '#/store/effects/effectActions';
import type { AppStore } from '#/store/storeTypes';
import { getBetslipMode, getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';

const routeOfMode: Partial<Record<BetslipMode, string>> = {
  [BetslipMode.STRAIGHTS]: RouteNames.BETSLIP,
  [BetslipMode.ROUND_ROBIN]: RouteNames.ROUND_ROBIN,
  [BetslipMode.TEASERS]: RouteNames.TEASERS,
  [BetslipMode.COMBINED_RR_TEASERS]: RouteNames.COMBINED_RR_TEASERS,
};

/** Pages that open over the betslip and leave it as it is. */
const routesThatKeepTheMode: readonly string[] = [
  RouteNames.BET_PLACEMENT,
  RouteNames.LOGIN,
  RouteNames.DEPOSIT,
  RouteNames.WEB_VIEW_MODAL,
];

export const routeToMode = (routeName: string): BetslipMode =>
  Object.values(BetslipMode).find((mode) => routeOfMode[mode] === routeName) ?? BetslipMode.CLOSED;

export const shouldUpdate = ([routeName, mode]: readonly [string, BetslipMode]) =>
  !routesThatKeepTheMode.includes(routeName) && routeToMode(routeName) !== mode;

const makeNavigateFromBetslipMode$ = (mode$: Observable<BetslipMode>): Observable<EffectAction> =>
  mode$.pipe(
    map((mode) => routeOfMode[mode]),
    filter((routeName) => routeName !== undefined),
    map((routeName) => ({ type: NAVIGATE, payload: { routeName } })),
  );

const makeUpdateBetslipMode$ = (
  mode$: Observable<BetslipMode>,
  routeName$: Observable<string>,
): Observable<EffectAction> =>
  routeName$.pipe(
    withLatestFrom(mode$),
    filter(shouldUpdate),
    map(([routeName]) => ({ type: DISPATCH, payload: betslipActions.updateMode(routeToMode(routeName)) })),
  );

const modesOfSeveral: readonly BetslipMode[] = [
  BetslipMode.ROUND_ROBIN,
  BetslipMode.TEASERS,
  BetslipMode.COMBINED_RR_TEASERS,
];

/** Beside the page: whoever selects something else next, perhaps over a receipt, could do nothing with it there. */
const makeLeaveViewOfSeveral$ = (hasSeveral$: Observable<boolean>): Observable<EffectAction> =>
  combineLatest([betslipRoute$, hasSeveral$]).pipe(
    filter(([routeName = '', hasSeveral]) => !hasSeveral && modesOfSeveral.includes(routeToMode(routeName))),
    map(() => ({ type: NAVIGATE, payload: { routeName: RouteNames.BETSLIP } })),
  );

/** Only the plain betslip counts as opened; whichever view it was, it closes. */
const makeBetslipModeAnalytics = (mode$: Observable<BetslipMode>): Observable<EffectAction> =>
  mode$.pipe(
    pairwise(),
    filter(([from, to]) => to === BetslipMode.CLOSED || (from === BetslipMode.CLOSED && to === BetslipMode.STRAIGHTS)),
    map(([, mode]) =>
      logEvent(mode === BetslipMode.STRAIGHTS ? EventNames.OPENED_BETSLIP : EventNames.CLOSED_BETSLIP, {
        eventCategory: EventCategories.BET,
        module: BetModule.BETSLIP,
      }),
    ),
  );

/** Betslip and page stay in step: another mode opens its page, another page changes the mode. */
export function betslipModeListener$(store: Pick<AppStore, 'observe'>): Observable<EffectAction> {
  const mode$ = store.observe(getBetslipMode).pipe(distinctUntilChanged());
  const pageName$ = globalRouterState$.pipe(
    map((state) => state?.route.name ?? ''),
    filter((routeName) => routeName !== ''),
  );
  const hasMoreThan = (count: number) =>
    store.observe((state) => getNumberOfSelectionsInBetslip(state) > count).pipe(distinctUntilChanged());
  const routeName$ = betslipRoute$.pipe(
    switchMap((routeName) =>
      // Beside the page the betslip is always there: it is open while it holds something.
      routeName ? hasMoreThan(0).pipe(map((isOpen) => (isOpen ? routeName : RouteNames.MAIN))) : pageName$,
    ),
  );
  return merge(
    // First to learn of a mode: the page that it opens comes at once, and must find it known.
    makeUpdateBetslipMode$(mode$, routeName$),
    makeNavigateFromBetslipMode$(mode$),
    makeLeaveViewOfSeveral$(hasMoreThan(1)),
    makeBetslipModeAnalytics(mode$),
  );
}
