import type { ComponentType } from 'react';
import type { BetslipPanelContent } from './betslipPanel';

export type RouteParams = Record<string, unknown>;

export interface NavigateOptions {
  /** The screen on top is swapped for the new one. */
  replace?: boolean;
  /** The screen opens over the tabs, also from a tab that could show it. */
  overTabs?: boolean;
  /** The screen opens in the tab that begins with it, also from another one that could show it. */
  toOwnTab?: boolean;
  [option: string]: unknown;
}

export interface RouterState {
  name: string;
  params: RouteParams;
  path: string;
  meta: { id: number; params: RouteParams; options: NavigateOptions; redirected: false };
}

export interface GlobalRouterState {
  route: RouterState;
  previousRoute?: RouterState;
  /** A route that is still on its way; page views wait for its end. */
  transitionRoute?: RouterState;
}

export interface InnerRouter {
  /** Returns a function that does nothing: a navigation can't be cancelled. */
  navigate(name: string, params?: RouteParams, options?: NavigateOptions, done?: (error?: unknown) => void): () => void;
  getState(): RouterState | undefined;
  subscribe(listener: (state: GlobalRouterState) => void): () => void;
  isActive(name: string, params?: RouteParams, strictEquality?: boolean, ignoreQueryParams?: boolean): boolean;
}

/** The in-app route that an address leads to. */
export interface ResolvedUrl {
  name: string;
  params: RouteParams;
  path: string;
}

export interface RouterFacade {
  router: InnerRouter;
  /** Closes the screen on top and returns to the one below, staying inside the app. */
  goBackWithinSite(): void;
  /** Removes screens from the top of the stack at once. */
  pop(count: number): void;
  /** Closes all that is open of the betslip. Where it stands beside the page, it shows its selections again. */
  leaveBetslip(): void;
  updateTabParam(tab: string): void;
  /** Tells pages apart, two events of one route, too. */
  idForCurrentRoute(): string;
  internalNavigationForUrl(url: string): ResolvedUrl | null;
  /** Removes one screen by its route key, wherever it stands. */
  closeScreen(routeKey: string): void;
  /** Tells the page and what is beside it apart; nothing once the screen has closed. */
  findPlace(routeKey: string): object | undefined;
  /** For the web site's frame, which gives it its place. */
  betslipPanel: BetslipPanelContent;
  RouterComponent: ComponentType<{ onRouterReady(ready: boolean): void }>;
}
