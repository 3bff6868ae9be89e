import {
  CommonActions,
  findFocusedRoute,
  type LinkingOptions,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type TabNavigationState,
} from '@react-navigation/native';
import { RouteNames } from '#/config/routes/routeNames';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { appendQuery } from '#/config/urls/appendQuery';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import { closeOnTop } from '#/design-system/layers/openLayers';
import { fillPath } from '../routes/pagePath';
import { findPage } from '../routes/pageTable';
import type { TabStacks } from './containerAction';
import type { ResolvedUrl, RouteParams } from './routerTypes';

interface BrowserHistoryInput {
  container: NavigationContainerRefWithCurrent<Record<string, RouteParams>>;
  /** The page of an address with all that a navigation there would give it. */
  findDestination: (address: string) => Pick<ResolvedUrl, 'name' | 'params'> | undefined;
  getTabStacks: () => TabStacks;
}

const home: PartialState<NavigationState> = { routes: [{ name: RouteNames.MAIN }] };

/** The browser keeps what the navigation library has written beside an address: the site had this page open before. */
export const isLoadedAnew = Boolean(globalThis.history?.state);
let hasPageToReopen = isLoadedAnew;

/**
 * The browser's "back" closes what is open over a page, and only then leads away. To be called before the navigation
 * listens: who listens first is asked first.
 */
export function closeLayersOnBack() {
  // Below the first page lies an entry without one, or "back" would leave the site there whatever is open.
  if (!isLoadedAnew) {
    history.replaceState({ isThreshold: true }, '');
    history.pushState(null, '');
  }
  let isReturning = false;
  window.addEventListener('popstate', (event: PopStateEvent) => {
    const state = event.state as { isThreshold?: boolean } | null;
    const hasClosed = !isReturning && closeOnTop();
    // The navigation hears neither of this step nor of the one that takes it back.
    if (hasClosed || isReturning || state?.isThreshold) event.stopImmediatePropagation();
    if (hasClosed) history.forward();
    else if (!isReturning && state?.isThreshold) history.back();
    isReturning = hasClosed;
  });
}

type Container = BrowserHistoryInput['container'];

/** The tabs, while nothing lies over them. */
function getShownTabs(container: Container) {
  const [main, ...covers] = container.getRootState()?.routes ?? [];
  return covers.length === 0 ? (main?.state as TabNavigationState<ParamListBase> | undefined) : undefined;
}

const countScreens = (tabs: TabNavigationState<ParamListBase>) =>
  tabs.routes.reduce((count, { state }) => count + (state?.routes.length ?? 0), 0);

/**
 * Where the way to a page closes those above it, the navigation library would take the browser back there, and its
 * "back" button would no longer know them. So the tab counts such a way as another visit: twice, as the library takes a
 * single one back without opening again what was closed.
 */
export function goOnFrom(container: Container, goOn: () => void) {
  const before = getShownTabs(container);
  goOn();
  const tabs = getShownTabs(container);
  const visit = tabs?.history.at(-1);
  if (!before || !tabs || !visit || countScreens(tabs) >= countScreens(before)) return;
  const history = [...tabs.history, visit, visit];
  container.dispatch({ ...CommonActions.reset({ ...tabs, history }), target: tabs.key });
}

/** The page within the tab that holds it, else over the tabs. */
function createStateOf(name: string, params: RouteParams, tabStacks: TabStacks): PartialState<NavigationState> {
  const tab = [...tabStacks].find(([, screens]) => screens.includes(name))?.[0];
  if (!tab) return { routes: [{ name: RouteNames.MAIN }, { name, params }] };
  const inStack = { screen: name, params, initial: false };
  return { routes: [{ name: RouteNames.MAIN, params: { screen: tab, params: inStack } }] };
}

/** A press on a tab names it by its title; a link has its name in the form of an address already. */
const nameOfTab = ({ tab, tabOfPage }: RouteParams) =>
  typeof tab === 'string' && tab === tabOfPage ? formatStringToSafePathComponent(tab) : tab;

/** The params that make the page what it is. All others are the app's own, some not for other eyes. */
function getAddress(name: string, params: RouteParams = {}) {
  const page = findPage(name);
  const { path, others } = fillPath(page?.path ?? `/${name}`, { ...params, tab: nameOfTab(params) });
  const names = ['tab', ...Object.keys(page?.linkParams ?? {})];
  // A list has a param for each of its values: "marketId[0]", whose brackets may be escaped.
  const shown = Object.entries(others)
    .map(([key, value]) => [safeDecodeURIComponent(key), value || undefined] as const)
    .filter(([key]) => names.includes(key.replace(/\[\d+\]$/, '')));
  return appendQuery(path, Object.fromEntries(shown));
}

/** What opens over a page can't be opened by itself: the address stays that of the page, for when it is loaded anew. */
function getAddressOf(state: Parameters<typeof findFocusedRoute>[0]): string {
  const route = findFocusedRoute(state);
  if (!route) return '/';
  const { routes, index = routes.length - 1 } = state;
  const isOverPage = index > 0 && !findPage(route.name)?.path;
  return isOverPage
    ? getAddressOf({ routes: routes.slice(0, index) as PartialState<NavigationState>['routes'] })
    : getAddress(route.name, route.params as RouteParams);
}

/** On the web site the browser's address and its back button follow the pages. */
export const createBrowserHistory = ({
  container,
  findDestination,
  getTabStacks,
}: BrowserHistoryInput): LinkingOptions<Record<string, RouteParams>> => ({
  prefixes: [],
  // The address that a visit begins with is a launch link like any other, with the checks that those go through. What
  // else comes here was open before the site was loaded anew. The router of another region begins at home.
  getStateFromPath(address) {
    const wasOpen = hasPageToReopen || container.isReady();
    hasPageToReopen = false;
    const destination = wasOpen ? findDestination(address) : undefined;
    return destination ? createStateOf(destination.name, destination.params, getTabStacks()) : home;
  },
  getPathFromState: getAddressOf,
});
