import { combineLatest, debounceTime, distinctUntilChanged, filter, map, type Observable } from 'rxjs';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { getRouteEventName } from '#/analytics/screens/routeEventName';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { ANALYTICS, type EffectAction } from '#/store/effects/effectActions';
import type { AppStore } from '#/store/storeTypes';
import { QVAppStateStatus } from '../model/appStateSlice';
import { globalRouterState$, routerChangedFilterNull } from '../model/globalRouterState';
import type { RouterState } from './routerTypes';

const SETTLED_AFTER_MS = 1000;

const isLogged = ({ params }: RouterState) => params.isAccountRoute !== true && params.pageViewedEventDisabled !== true;

/** A new tab of a page is a new page. */
const pageOf = ({ name, params }: RouterState) => `${name}?${String(params.tab ?? '')}`.toLowerCase();

/** Page views: a second after the customer has come to rest on another page, while the app is in use. */
export function routerStoreChangeAnalyticLogging$(
  store: Pick<AppStore, 'getState' | 'observe'>,
  featureFlags: Pick<FeatureFlags, 'get'>,
): Observable<EffectAction[]> {
  const appStatus$ = store.observe(({ appState }) => appState.status).pipe(distinctUntilChanged());

  function createPageView(): EffectAction[] {
    const [event, payload] = getRouteEventName(store.getState());
    const effects: EffectAction[] = [];
    if (!featureFlags.get(Flag.FERNOS_PREVENT_PAGE_VIEWED_EVENT_1_82_0)) {
      effects.push({ type: ANALYTICS, payload: { event, payload } });
    }
    if (!featureFlags.get(Flag.FERNOS_PREVENT_SCREEN_LOAD_EVENT_1_82_0)) {
      effects.push({ type: ANALYTICS, payload: { event: EventNames.SCREEN_LOAD, payload: () => ({}) } });
    }
    return effects;
  }

  return combineLatest([globalRouterState$.pipe(filter(routerChangedFilterNull)), appStatus$]).pipe(
    filter(([{ transitionRoute }, status]) => !transitionRoute && status === QVAppStateStatus.ACTIVE),
    map(([{ route }]) => route),
    filter(isLogged),
    distinctUntilChanged((previous, next) => pageOf(previous) === pageOf(next)),
    debounceTime(SETTLED_AFTER_MS),
    map(createPageView),
  );
}
