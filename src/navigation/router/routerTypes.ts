import type { ComponentType } from 'react';

export type RouteParams = Record<string, unknown>;

export interface Route {
  name: string;
  params: RouteParams;
  path: string;
  meta?: { options?: Record<string, unknown> };
}

export type RouterState = Route;

export interface GlobalRouterState {
  route: Route;
  previousRoute?: Route;
}

export interface InnerRouter {
  navigate(
    name: string,
    params?: RouteParams,
    options?: Record<string, unknown>,
    done?: (error?: unknown) => void,
  ): () => void;
  getState(): RouterState;
  subscribe(listener: (state: GlobalRouterState) => void): () => void;
  isActive(name: string, params?: RouteParams, strictEquality?: boolean, ignoreQueryParams?: boolean): boolean;
}

export interface RouterFacade {
  router: InnerRouter;
  /** Closes the screen on top and returns to the one below, staying inside the app. */
  goBackWithinSite(): void;
  pop(count: number): void;
  updateTabParam(tab: string): void;
  idForCurrentRoute(): string;
  internalNavigationForUrl(url: string): { name: string; params: RouteParams; path: string } | null;
  RouterComponent: ComponentType<{ onRouterReady(ready: boolean): void }>;
}
