import {
  CommonActions,
  createNavigationContainerRef,
  type InitialState,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { noteNewGround } from '#/design-system/layers/doublePress';
import { findPage } from '../routes/pageTable';
import type { RouteParams } from './routerTypes';

export type Container = NavigationContainerRefWithCurrent<Record<string, RouteParams>>;
type Route = NavigationState['routes'][number];

export const isOfBetslip = ({ name }: { name: string }) => findPage(name)?.isOfBetslip === true;

/** The panel shows one of them by itself while nothing else of the betslip is open. */
const lists: readonly string[] = [RouteNames.BETSLIP, RouteNames.OBP_BETSLIP] satisfies RouteName[];
const isList = ({ name }: { name: string }) => lists.includes(name);
const placements: readonly string[] = [RouteNames.BET_PLACEMENT, RouteNames.OBP_BET_PLACEMENT] satisfies RouteName[];

/** From the first one up to the one in front. */
export const getScreens = (container: Container): readonly Route[] =>
  (container.isReady() && container.getRootState()?.routes) || [];

/** Leaves a container with other screens over its first one, or one of its tabs. */
export function setScreens(
  container: Container,
  screens: readonly Route[],
  stack = container.getRootState() as NavigationState,
) {
  const next = { ...stack, routes: [...screens], index: screens.length - 1 };
  container.dispatch({ ...CommonActions.reset(next), target: stack.key });
}

/**
 * Where the window has room, the pages of the betslip open in a panel beside the page and leave it as it is. The panel is
 * a container of its own: page and betslip are both in front. A resized window hands over what is open.
 */
export function createBetslipPanel(page: Container) {
  const container: Container = createNavigationContainerRef();
  return {
    container,
    /** Whether a page opens in the panel now. */
    takes: (name: string) => container.isReady() && isOfBetslip({ name }),
    open(name: string, params: RouteParams) {
      noteNewGround();
      if (isList({ name })) container.dispatch(StackActions.popToTop());
      else container.dispatch(CommonActions.navigate(name, params, { pop: true }));
    },
    /** For a panel that is about to draw. */
    getOpenedOnPage(): InitialState {
      const opened = getScreens(page).filter((screen) => isOfBetslip(screen) && !isList(screen));
      return { routes: [{ name: RouteNames.BETSLIP }, ...opened] };
    },
    /** Beside the panel nothing of the betslip lies over the page. Tells whether there was anything. */
    clearPage(): boolean {
      const screens = getScreens(page);
      const others = screens.filter((screen) => !isOfBetslip(screen));
      const isCovered = others.length < screens.length;
      if (isCovered) setScreens(page, others);
      return isCovered;
    },
    /** The panel goes: what is open in it covers the page. */
    returnToPage() {
      const [, ...opened] = getScreens(container);
      const [first] = opened;
      if (!first || !page.isReady()) return;
      // Another view of the betslip leads back to its list.
      const below = placements.includes(first.name) ? [] : [{ name: RouteNames.BETSLIP, key: RouteNames.BETSLIP }];
      setScreens(page, [...getScreens(page), ...below, ...opened]);
    },
  };
}

export type BetslipPanelContent = ReturnType<typeof createBetslipPanel>;
