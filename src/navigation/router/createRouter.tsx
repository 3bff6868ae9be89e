import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { dequal } from 'dequal';
import type { ReactElement } from 'react';
import { queueScheduler } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { ENTRY_ROUTES } from '#/config/environment/accountWeb';
import { isWeb } from '#/config/platform/platformChecks';
import { getUserId } from '#/config/session/sessionSelectors';
import { noteNewGround } from '#/design-system/layers/doublePress';
import { getPagePath } from '../routes/pagePath';
import type { PageRecord } from '../routes/pageRecord';
import { findPage, type RouteRecord } from '../routes/pageTable';
import { type Container, createBetslipPanel, getScreens, isOfBetslip, setScreens } from './betslipPanel';
import { createBrowserHistory } from './browserHistory';
import { createContainerActions, type MoveKind, type TabStacks } from './containerAction';
import { updateGlobalRouterState } from '../model/globalRouterState';
import { createMatchUrl, type MatchUrl } from './matchUrl';
import { pushToStack } from './pushToStack';
import { createRouterComponent } from './RouterComponent';
import type {
  GlobalRouterState,
  InnerRouter,
  NavigateOptions,
  ResolvedUrl,
  RouteParams,
  RouterFacade,
  RouterState,
} from './routerTypes';

interface Destination {
  name: string;
  path: string;
  params: RouteParams;
}

interface RouterInput {
  /** Made once, when the container draws for the first time. */
  createRootScreen: () => ReactElement;
  routes: readonly RouteRecord[];
  /** May replace the params of a destination: account pages get their address here. */
  interceptNavigation: (currentPath: string | undefined, destination: Destination) => RouteParams | undefined;
  idForCurrentRoute: (router: InnerRouter) => () => string;
  urlToInternalNavigation: (matchUrl: MatchUrl) => (url: string) => ResolvedUrl | null;
  /** Asked at each use: the container is built after the router. */
  getDependencies: () => Dependencies;
  getTabStacks: () => TabStacks;
}

function createState(
  name: string,
  params: RouteParams,
  record: PageRecord | undefined,
  options: NavigateOptions = {},
): RouterState {
  const path = getPagePath(record?.path || name, params);
  return { name, params, path, meta: { id: Date.now(), params, options, redirected: false } };
}

/** The container's own bookkeeping for nested navigators is no part of a route's params. */
function withoutNesting(params: object | undefined): RouteParams {
  const { screen: _screen, initial: _initial, pop: _pop, ...own } = (params ?? {}) as RouteParams;
  return own;
}

/** The stack that holds a screen, in whichever tab; none for one that has nothing below it. */
function findStackOf(navigator: Partial<NavigationState> | undefined, routeKey: string): NavigationState | undefined {
  const { routes = [] } = navigator ?? {};
  if (routes.findIndex(({ key }) => key === routeKey) > 0) return navigator as NavigationState;
  for (const { state } of routes) {
    const found = findStackOf(state as Partial<NavigationState> | undefined, routeKey);
    if (found) return found;
  }
  return undefined;
}

/** From the log-in to the registration, or back. */
const isOtherEntry = (name: string, from: string | undefined) =>
  name !== from && ENTRY_ROUTES.includes(name) && from !== undefined && ENTRY_ROUTES.includes(from);

function kindOfMove(
  name: string,
  params: RouteParams,
  from: RouterState | undefined,
  options: NavigateOptions,
): MoveKind {
  if (pushToStack(name, params, from)) return 'push';
  if (options.overTabs) return 'overTabs';
  if (options.toOwnTab) return 'toOwnTab';
  return options.replace === true ? 'replace' : 'navigate';
}

export function createRouter(input: RouterInput): RouterFacade {
  const container: Container = createNavigationContainerRef();
  const panel = createBetslipPanel(container);
  const listeners = new Set<(state: GlobalRouterState) => void>();
  let current: RouterState | undefined;
  let isPublishing = false;

  function publish(next: RouterState) {
    const state = { route: next, previousRoute: current };
    if (current?.name !== next.name || current.path !== next.path) noteNewGround();
    current = next;
    isPublishing = true;
    try {
      for (const listener of listeners) listener(state);
      updateGlobalRouterState(state);
    } finally {
      isPublishing = false;
    }
  }

  /** A listener may ask for the next move at once. It waits until all know of this one and the container has followed. */
  const inTurn = (move: () => void) => void queueScheduler.schedule(move);

  /** Whoever keeps something in step with the route asks for the very route that they are told of. */
  const isOnItsWay = (name: string, params: RouteParams) =>
    isPublishing && current?.name === name && Object.keys(params).length === 0;

  function runCanActivate(record: PageRecord | undefined, destination: RouterState): boolean {
    if (!record?.canActivate) return true;
    const guard = record.canActivate(router, input.getDependencies());
    return guard(destination, current, () => undefined) === true;
  }

  function move(kind: MoveKind, name: string, params: RouteParams) {
    if (!container.isReady()) return;
    const actions = createContainerActions(container.getRootState(), input.getTabStacks(), kind, name, params);
    const goOn = () => actions.forEach((action) => container.dispatch(action));
    if (browserHistory) browserHistory.moveOn(kind, goOn);
    else goOn();
  }

  const intercept = (name: string, params: RouteParams) =>
    input.interceptNavigation(current?.path, { name, path: findPage(name)?.path ?? '', params }) ?? params;

  function navigate(name: string, given: RouteParams, options: NavigateOptions, done?: (error?: unknown) => void) {
    const record = findPage(name);
    // Whoever would rather join, or has joined before, still comes for the same promotion.
    const promoCode = isOtherEntry(name, current?.name) ? current?.params.promoCode : undefined;
    const merged = { ...record?.params, ...(promoCode !== undefined && { promoCode }), ...given };
    if (!runCanActivate(record, createState(name, merged, record, options))) {
      done?.(new Error(`Navigation to ${name} blocked by canActivate`));
      return;
    }
    if (panel.takes(name)) {
      panel.open(name, merged);
      done?.();
      return;
    }
    const params = intercept(name, merged);
    const from = current;
    publish(createState(name, params, record, options));
    // One of the two forms is enough: the other must not wait below it.
    const replace = options.replace || isOtherEntry(name, container.isReady() ? container.getCurrentRoute()?.name : '');
    move(kindOfMove(name, params, from, { ...options, replace }), name, params);
    done?.();
  }

  const router: InnerRouter = {
    navigate(name, params = {}, options = {}, done) {
      if (isOnItsWay(name, params)) done?.();
      else {
        inTurn(() => {
          try {
            navigate(name, params, options, done);
          } catch (error) {
            if (done) done(error);
            else console.error('Navigation failed:', error);
          }
        });
      }
      return () => undefined;
    },
    getState: () => current,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    isActive(name, params = {}) {
      if (panel.takes(name)) return panel.container.getCurrentRoute()?.name === name;
      if (current?.name !== name) return false;
      return Object.entries(params).every(([key, value]) => dequal(current?.params[key], value));
    },
  };

  /** Back presses, gestures, tab presses and the container's own actions arrive here; navigations, too, as an echo. */
  function containerChanged() {
    // The browser's history may bring back what was open of the betslip in a narrower window.
    if (panel.container.isReady() && panel.clearPage()) return;
    const route = container.getCurrentRoute();
    if (!route) return;
    const record = findPage(route.name);
    const params = { ...record?.params, ...withoutNesting(route.params) };
    if (current?.name === route.name && dequal(current.params, params)) return;
    const next = createState(route.name, params, record);
    publish(next);
    runCanActivate(record, next);
  }

  function setTab(tab: string) {
    // Whoever says it again has all navigators draw their screens anew.
    if (!current || (current.params.tab === tab && current.params.tabOfPage === tab)) return;
    // A link gives a page all of its params anew, so that this one is missing where a link has named the tab.
    const params = { tab, tabOfPage: tab };
    publish(createState(current.name, { ...current.params, ...params }, findPage(current.name), current.meta.options));
    // The container keeps them as well, or its next change would publish the page without its tab.
    const key = container.isReady() ? container.getCurrentRoute()?.key : undefined;
    if (key) container.dispatch({ ...CommonActions.setParams(params), source: key });
  }

  const findPlace = (routeKey: string) =>
    [panel.container, container].find((place) => place.isReady() && findStackOf(place.getRootState(), routeKey));

  function closeScreen(routeKey: string) {
    const place = findPlace(routeKey);
    if (!place) return;
    if (place.getCurrentRoute()?.key === routeKey) return place.goBack();
    const stack = findStackOf(place.getRootState(), routeKey);
    const others = stack?.routes.filter(({ key }) => key !== routeKey);
    if (others) setScreens(place, others, stack);
  }

  function pop(count: number) {
    if (container.isReady() && count > 0 && container.canGoBack()) container.dispatch(StackActions.pop(count));
  }

  function leaveBetslip() {
    if (panel.container.isReady()) return panel.container.dispatch(StackActions.popToTop());
    const screens = getScreens(container);
    pop(screens.length - 1 - screens.findLastIndex((screen) => !isOfBetslip(screen)));
  }

  const internalNavigationForUrl = input.urlToInternalNavigation(createMatchUrl(input.routes));

  function findDestination(address: string) {
    const page = internalNavigationForUrl(address);
    return page ? { name: page.name, params: intercept(page.name, page.params) } : undefined;
  }

  const browserHistory = isWeb
    ? createBrowserHistory({
        container,
        findDestination,
        getTabStacks: input.getTabStacks,
        getUserId: () => getUserId(input.getDependencies().store.getState()),
      })
    : undefined;

  return {
    router,
    goBackWithinSite: () =>
      inTurn(() => {
        if (container.isReady() && container.canGoBack()) container.goBack();
      }),
    pop: (count) => inTurn(() => pop(count)),
    leaveBetslip: () => inTurn(leaveBetslip),
    updateTabParam: (tab) => inTurn(() => setTab(tab)),
    closeScreen: (routeKey) => inTurn(() => closeScreen(routeKey)),
    findPlace,
    idForCurrentRoute: input.idForCurrentRoute(router),
    internalNavigationForUrl,
    betslipPanel: panel,
    RouterComponent: createRouterComponent({
      container,
      createRootScreen: input.createRootScreen,
      browserHistory,
      onStateChange: () => inTurn(containerChanged),
      getAnalytics: () => input.getDependencies().analytics,
    }),
  };
}
