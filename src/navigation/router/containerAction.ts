import { CommonActions, type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import { RouteNames } from '#/config/routes/routeNames';
import type { RouteParams } from './routerTypes';

type State = NavigationState | NonNullable<NavigationState['routes'][number]['state']>;

/** Which routes each tab's stack holds, its first page first; a stack that was never opened doesn't know them itself. */
export type TabStacks = ReadonlyMap<string, readonly string[]>;
export type MoveKind = 'navigate' | 'push' | 'replace' | 'overTabs' | 'toOwnTab';

const focusedRoute = (state: State) => state.routes[state.index ?? state.routes.length - 1];

/** The navigators from the root down to the screen that the customer sees, innermost first. */
function getFocusedNavigators(root: State | undefined): State[] {
  const navigators: State[] = [];
  for (let state = root; state; state = focusedRoute(state)?.state) navigators.unshift(state);
  return navigators;
}

const holds = (state: State, name: string) => state.routeNames?.includes(name);

function createMove(kind: MoveKind, name: string, params: RouteParams): NavigationAction {
  if (kind === 'push') return StackActions.push(name, params);
  if (kind === 'replace') return StackActions.replace(name, params);
  // Without `pop` a second screen of the route would open over the one that the stack holds.
  return CommonActions.navigate(name, params, { pop: true });
}

/** Opens a tab, which hands the params on to a stack that has yet to draw. */
function createTabAction(tabs: State | undefined, tab: string, params: RouteParams): NavigationAction {
  if (tabs?.key) return { ...CommonActions.navigate(tab, params), target: tabs.key };
  return CommonActions.navigate(RouteNames.MAIN, { screen: tab, params }, { pop: true });
}

/** Clears what lies over the tabs. The container would do so by itself, but tell none of the screens that they go. */
const createUncovering = (root: State | undefined): NavigationAction[] =>
  root?.index ? [{ ...StackActions.popToTop(), target: root.key }] : [];

/**
 * The actions that bring a screen up, wherever it lives: in the stack that is shown, else in the tab below the modals,
 * else in the first tab that has it. The container by itself finds only what is mounted and near. A link prefers the tab
 * that begins with the page.
 */
function createMoves(
  root: State | undefined,
  tabStacks: TabStacks,
  kind: MoveKind,
  name: string,
  params: RouteParams,
): NavigationAction[] {
  const stacks = [...tabStacks];
  const ownTab = kind === 'toOwnTab' ? stacks.find(([, [firstPage]]) => firstPage === name)?.[0] : undefined;
  const shown = getFocusedNavigators(root).find((state) => holds(state, name));
  if (shown && !ownTab) return [{ ...createMove(kind, name, params), target: shown.key }];

  const main = root?.routes.find((route) => route.name === RouteNames.MAIN)?.state;
  const openTab = main && focusedRoute(main)?.name;
  const tabs = stacks.filter(([, screens]) => screens.includes(name)).map(([tab]) => tab);
  const tab = ownTab ?? tabs.find((candidate) => candidate === openTab) ?? tabs[0];
  if (tab) {
    const stack = main?.routes.find((route) => route.name === tab)?.state;
    // The tab comes to the front with it, at once: whoever moves on without a pause starts from the right place.
    const action = stack?.key
      ? { ...createMove('navigate', name, params), target: stack.key }
      : createTabAction(main, tab, { screen: name, params, initial: false, pop: true });
    return [...createUncovering(root), action];
  }
  if (tabStacks.has(name)) return [...createUncovering(root), createTabAction(main, name, params)];
  return [createMove(kind, name, params)];
}

/** What the container has to do, in this order. */
export function createContainerActions(
  root: State | undefined,
  tabStacks: TabStacks,
  kind: MoveKind,
  name: string,
  params: RouteParams,
): NavigationAction[] {
  if (kind === 'overTabs') return [{ ...createMove('navigate', name, params), target: root?.key }];
  const [top] = getFocusedNavigators(root);
  const isInTabs = root !== undefined && focusedRoute(root)?.name === RouteNames.MAIN;
  if (kind !== 'replace' || !top || !isInTabs || holds(top, name)) {
    return createMoves(root, tabStacks, kind, name, params);
  }
  // The new screen lives outside the tab's stack. Swapped there, it would take the place of all tabs.
  const removal = top.type === 'stack' && top.index ? [{ ...StackActions.pop(), target: top.key }] : [];
  return [...removal, ...createMoves(root, tabStacks, 'navigate', name, params)];
}
