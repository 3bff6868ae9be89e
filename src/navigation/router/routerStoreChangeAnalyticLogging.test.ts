import { BehaviorSubject } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import type { RootState } from '#/store/storeTypes';
import { goTo } from '#/testing/goTo';
import { routerStoreChangeAnalyticLogging$ } from './routerStoreChangeAnalyticLogging';
import type { RouteParams } from './routerTypes';

handInParts({ pages: { [RouteNames.HOME]: { pageViewedEvent: EventNames.HOME_PAGE_VIEWED } } });
const state$ = new BehaviorSubject({ appState: { status: 'active' }, static: {} } as RootState);
const store = {
  getState: () => state$.value,
  observe: ((selector: (state: RootState) => unknown) => new BehaviorSubject(selector(state$.value))) as never,
};
const go = (name: string, params: RouteParams = {}) => goTo(name, params, { path: name });

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function watch(flags: Record<string, boolean> = {}) {
  const pages: unknown[] = [];
  const subscription = routerStoreChangeAnalyticLogging$(store, {
    get: (key) => (flags[key] ?? false) as never,
  }).subscribe((effects) =>
    pages.push(effects.map((effect) => 'payload' in effect && 'event' in effect.payload && effect.payload.event)),
  );
  return { pages, stop: () => subscription.unsubscribe() };
}

test('a page is viewed once the customer rests on it; another tab is another page', () => {
  const { pages, stop } = watch();
  go(RouteNames.HOME);
  go(RouteNames.LIVE);
  go(RouteNames.HOME);
  vi.advanceTimersByTime(999);
  expect(pages).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(pages).toEqual([[EventNames.HOME_PAGE_VIEWED, EventNames.SCREEN_LOAD]]);

  for (const tab of ['Odds', 'odds', 'ODDS']) {
    go(RouteNames.HOME, { tab });
    vi.advanceTimersByTime(1000);
  }
  expect(pages).toHaveLength(2);
  go(RouteNames.FAQ, { isAccountRoute: true });
  go(RouteNames.SEARCH, { pageViewedEventDisabled: true });
  vi.advanceTimersByTime(1000);
  expect(pages).toHaveLength(2);
  stop();
});
