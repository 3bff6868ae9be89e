import type { EventParameters } from '#/analytics/analyticsTypes';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { Dependencies } from '#/app/dependencies';
import type { RouteName } from '#/config/routes/routeNames';
import type { Owner } from '#/config/session/owner';
import type { RootState } from '#/store/storeTypes';
import type { InnerRouter, RouteParams, RouterState } from '../router/routerTypes';
import type { LinkParamForm } from './linkParams';
import type { ScreenComponent, ScreenOptions } from '../stacks/appRouting';

/** Asked before a navigation; anything but true refuses it. */
type RouteGuard = (
  destination: RouterState,
  current: RouterState | undefined,
  done: () => void,
) => boolean | Promise<unknown> | void;

/** All that the app knows of a page before it opens. */
export interface PageRecord {
  /** "/sports/:eventTypeName": reachable by address. Without one the page is addressed by its name. */
  path?: string;
  /** Other paths that lead here, with the params that each stands for. */
  otherPaths?: Readonly<Record<string, RouteParams>>;
  /**
   * What the page takes from a link beside the names in its path, with the form of each. All else is dropped before a
   * screen sees it. On the web site these are part of the page's address.
   */
  linkParams?: Readonly<Record<string, LinkParamForm>>;
  /** The page is the account site's, which knows names of its own: the rest goes into the query of its address. */
  passesLinkParamsOn?: boolean;
  /** The path leads here from the address of any site: the shell's log-in and wallet pages. */
  isOnAnyHost?: boolean;
  /** Where the window has room, it opens in the panel beside the page that the customer is at. */
  isOfBetslip?: true;
  /**
   * Whose it is what the page is opened with: an order, an address with a token. A session's page closes with it; a
   * customer's waits for their return, and closes when another one logs in.
   */
  owner?: typeof Owner.SESSION | typeof Owner.CUSTOMER;
  /** What every navigation to the page starts from. */
  params?: RouteParams;
  canActivate?: (router: InnerRouter, dependencies: Dependencies) => RouteGuard;
  /** The tabs whose stacks hold it. */
  tabs?: readonly RouteName[];
  /** Its header, and how it comes in. Without them it has no title, and over the tabs a button to close it. */
  options?: ScreenOptions;
  /** Without one it counts as a navigation page. */
  pageViewedEvent?: EventName;
  /** What that event tells beside the page's name. */
  describeView?(state: RootState, params: RouteParams): EventParameters;
  /** A `lazyScreen`. Without one the page says that there is none. */
  screen?: ScreenComponent;
}

/** The pages of one feature. */
export type Pages = Readonly<Partial<Record<RouteName, PageRecord>>>;

/** Opens on the main stack, over the tabs. */
export const overTabs = (page: PageRecord = {}): PageRecord => ({ ...page, params: { isModal: true, ...page.params } });

/** The same, or beside the page that the customer is at where the window has room for both. */
export const ofBetslip = (page: PageRecord): PageRecord => ({ ...overTabs(page), isOfBetslip: true });

/** On the main stack only where no tab hosts it. */
export const overTabsUnlessInTab = (page: PageRecord = {}): PageRecord =>
  overTabs({ ...page, params: { optionalRoute: true, ...page.params } });
