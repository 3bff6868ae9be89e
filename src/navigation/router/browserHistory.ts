import {
  findFocusedRoute,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { ENTRY_ROUTES } from '#/config/environment/accountWeb';
import { RouteNames } from '#/config/routes/routeNames';
import { closeOnTop } from '#/design-system/layers/openLayers';
import { getPageAddress } from '../routes/pageAddress';
import { findPage } from '../routes/pageTable';
import type { MoveKind, TabStacks } from './containerAction';
import { firstUsers } from './firstUsers';
import type { ResolvedUrl, RouteParams } from './routerTypes';

interface BrowserHistoryInput {
  container: NavigationContainerRefWithCurrent<Record<string, RouteParams>>;
  /** The page of an address with all that a navigation there would give it. */
  findDestination: (address: string) => Pick<ResolvedUrl, 'name' | 'params'> | undefined;
  getTabStacks: () => TabStacks;
  getUserId: () => string | undefined;
}

const home: PartialState<NavigationState> = { routes: [{ name: RouteNames.MAIN }] };

/** What the browser keeps beside each address of the site. */
interface Entry {
  /** The number of the step at which the page was opened. */
  place: number;
  /** It lies below the entry of the same page, for "back" while something is open there. */
  isThreshold?: boolean;
}

/** Earlier versions of the site wrote no place beside the threshold: it lies below the first page. */
const getEntry = (state: unknown): Entry => ({ place: 0, ...(state as Entry | null) });

/** The site had this page open before. */
export const isLoadedAnew = Boolean(globalThis.history?.state);
let hasPageToReopen = isLoadedAnew;

/**
 * Without a threshold "back" would leave the site at the first page, whatever is open there. Browsers pass over entries
 * that a page has made before anybody pressed something.
 */
export function layThreshold() {
  function lay() {
    const entry = getEntry(history.state);
    // Below it lies another page of the site.
    if (isLoadedAnew && entry.place > 0) return;
    history.replaceState({ ...entry, isThreshold: true }, '');
    history.pushState(entry, '');
  }
  window.addEventListener('click', lay, { capture: true, once: true });
  // "Forward" from another site leads to the threshold first.
  window.addEventListener('pageshow', () => {
    if (getEntry(history.state).isThreshold) history.forward();
  });
}

/** The page within the tab that holds it, else over the tabs. */
function createStateOf(name: string, params: RouteParams, tabStacks: TabStacks): PartialState<NavigationState> {
  const tab = [...tabStacks].find(([, screens]) => screens.includes(name))?.[0];
  if (!tab) return { routes: [{ name: RouteNames.MAIN }, { name, params }] };
  const inStack = { screen: name, params, initial: false };
  return { routes: [{ name: RouteNames.MAIN, params: { screen: tab, params: inStack } }] };
}

/** What opens over a page can't be opened by itself: the address stays that of the page, for when it is loaded anew. */
function getAddressOf(state: Parameters<typeof findFocusedRoute>[0]): string {
  const route = findFocusedRoute(state);
  if (!route) return '/';
  const { routes, index = routes.length - 1 } = state;
  const isOverPage = index > 0 && !findPage(route.name)?.path;
  return isOverPage
    ? getAddressOf({ routes: routes.slice(0, index) as PartialState<NavigationState>['routes'] })
    : getPageAddress(route.name, route.params as RouteParams);
}

type State = NavigationState | PartialState<NavigationState>;

/** The screens through which the customer looks at the page, from the outermost in. */
function getKeysInFront({ routes, index = routes.length - 1 }: State): (string | undefined)[] {
  const { key, state } = routes[index] ?? {};
  return [key, ...(state ? getKeysInFront(state) : [])];
}

interface Step {
  state: NavigationState;
  address: string;
}

/** A page that has just been opened may have drawn its own screens since. */
const isStillAt = ({ state }: Step, now: NavigationState) => getKeysInFront(now).includes(getKeysInFront(state).at(-1));

const pathOf = (address: string) => address.split('?')[0];

/** A busy browser needs that long to tell of a step to another page; most take 20 ms. */
const LONGEST_SILENCE_IN_MS = 500;

/**
 * On the web site the browser's address and its back button follow the pages. Each way to a page is a step in the
 * browser's history, whatever closes on that way; a page that closes by itself leads back to the step before it.
 */
export function createBrowserHistory({ container, findDestination, getTabStacks, getUserId }: BrowserHistoryInput) {
  /** What was open at each step of this visit. */
  const steps = new Map<number, Step>();
  /** The step at which the app is. The browser is there, too, but for the moments in which one follows the other. */
  let { place } = getEntry(history.state);
  let move: MoveKind | undefined;
  /** Runs while the browser follows a page that has closed, until it tells of having arrived. */
  let ownWayBack: ReturnType<typeof setTimeout> | undefined;

  /**
   * Leads back over so many pages. A web page inside the app, such as a log-in of two steps, leaves steps of its own in
   * the browser's history, of which the browser tells nothing. Where it can't be sent to the site's own entry, it goes
   * back a step at a time until it tells of one.
   */
  function stepBack(count: number) {
    const { navigation } = window as { navigation?: Navigation };
    const entry = navigation?.entries()[(navigation.currentEntry?.index ?? 0) - count];
    function step() {
      if (entry) navigation?.traverseTo(entry.key);
      else history.back();
      ownWayBack = setTimeout(step, LONGEST_SILENCE_IN_MS);
    }
    step();
  }

  function write(step: Step, isNew: boolean) {
    // In a tab with nothing before the site, "back" leads away from the first page's entry, but not from the page.
    if (isNew && getEntry(history.state).isThreshold) history.pushState({ place }, '', steps.get(place)?.address);
    if (isNew) {
      place += 1;
      // Nothing lies ahead of a new page.
      steps.delete(place + 1);
    }
    const hasAddress = !isNew && steps.get(place)?.address === step.address;
    steps.set(place, step);
    if (isNew) history.pushState({ place }, '', step.address);
    else if (!hasAddress) history.replaceState({ place }, '', step.address);
  }

  /** To be called after each change. */
  function follow() {
    const state = container.isReady() ? container.getRootState() : undefined;
    if (!state || ownWayBack) return;
    const step = { state, address: getAddressOf(state) };
    const before = steps.get(place);
    const isOpening = move ? move !== 'replace' : state.routes.length > (before?.state.routes.length ?? 0);
    const isSamePage = !before || isStillAt(before, state);
    const isElsewhere = before && pathOf(before.address) !== pathOf(step.address);
    const isNew = isOpening && (!isSamePage || (move !== undefined && isElsewhere === true));
    move = undefined;
    const below = isSamePage || isNew ? undefined : findStepBelow(state);
    if (below === undefined) return write(step, isNew);
    stepBack(place - below);
  }

  const findStepBelow = (state: NavigationState) =>
    [...steps]
      .filter(([other, step]) => other < place && isStillAt(step, state))
      .map(([other]) => other)
      .sort((one, other) => other - one)[0];

  function getStateOfAddress(): PartialState<NavigationState> {
    // The address that a visit begins with is a launch link like any other, with the checks that those go through. What
    // else comes here was open before the site was loaded anew. The router of another region begins at home.
    const wasOpen = hasPageToReopen || container.isReady();
    hasPageToReopen = false;
    const destination = wasOpen ? findDestination(location.pathname + location.search) : undefined;
    return destination ? createStateOf(destination.name, destination.params, getTabStacks()) : home;
  }

  /** What was another customer's own is no part of this one's way, nor is the log-in of who is logged in. */
  function isOver(state: State) {
    const { key = '', name = '' } = findFocusedRoute(state) ?? {};
    if (ENTRY_ROUTES.includes(name)) return getUserId() !== undefined;
    const firstUser = findPage(name)?.owner && firstUsers.get(key);
    return firstUser !== undefined && (getUserId() ?? firstUser) !== firstUser;
  }

  /** Where the browser knows the site's own entries, it passes over the steps of web pages inside the app, too. */
  function passOver(isBack: boolean) {
    const { navigation } = window as { navigation?: Navigation };
    // What lies ahead of a page that was loaded anew only the browser knows.
    const hasNext = navigation?.canGoForward ?? steps.has(place + 1);
    (navigation ?? history)[isBack || !hasNext ? 'back' : 'forward']();
  }

  function endOwnWayBack() {
    clearTimeout(ownWayBack);
    ownWayBack = undefined;
  }

  function followBrowser(event: PopStateEvent) {
    const entry = getEntry(event.state);
    if (ownWayBack) {
      endOwnWayBack();
      place = entry.place;
      // Safari's engine may still have the note of the page that has closed.
      history.replaceState(entry, '');
      return follow();
    }
    const isAtThreshold = entry.isThreshold === true;
    const isSamePage = entry.place === place;
    // "Back" has closed what was open over the page.
    if (isSamePage && !isAtThreshold) return;
    // Whoever goes further than one step back has chosen a page.
    const isOneBack = isSamePage || entry.place === place - 1;
    // Where the first press has led on, Firefox passes over the entry between the threshold and the next page.
    if (closeOnTop() && isOneBack) return history.go(place - entry.place + Number(isAtThreshold));
    // Nobody stays there: it leads on to what lies below, or up to its page.
    if (isAtThreshold) return isSamePage ? history.back() : history.forward();
    const isBack = entry.place < place;
    place = entry.place;
    const step = steps.get(place);
    const state = step?.state ?? getStateOfAddress();
    if (isOver(state)) return passOver(isBack);
    // A screen may have shown several pages one after the other, such as two games.
    function isThere() {
      const now = container.getRootState() as NavigationState;
      return step !== undefined && isStillAt(step, now) && pathOf(getAddressOf(now)) === pathOf(step.address);
    }
    // The plain way back keeps what has changed meanwhile below the page.
    if (step && isBack && !isThere() && container.canGoBack()) container.goBack();
    if (!isThere()) container.resetRoot(state);
  }

  return {
    getStateOfAddress,
    follow,
    /** Makes a move of the app's own. */
    moveOn(kind: MoveKind, go: () => void) {
      // What has closed before is no part of the way.
      follow();
      const state = container.getRootState();
      go();
      // A page that takes the place of one that was never seen is still a way on.
      if (container.getRootState() !== state && (!move || move === 'replace')) move = kind;
    },
    /** Returns what ends it. */
    listen() {
      window.addEventListener('popstate', followBrowser);
      return () => {
        window.removeEventListener('popstate', followBrowser);
        endOwnWayBack();
        // After a long absence the app starts anew under its customer. Who chooses another region begins at home.
        hasPageToReopen = location.pathname !== findPage(RouteNames.SELECT_REGION)?.path;
      };
    },
  };
}

export type BrowserHistory = ReturnType<typeof createBrowserHistory>;
