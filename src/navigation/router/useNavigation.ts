/*
 * Gives screens two moves of the injected router, in an object made anew on each call.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { NavigateOptions, RouteParams, RouterFacade } from './routerTypes';

/**
 * `goBackWithinSite` is handed on without its router, so it can't count on `this`.
 */
const createNavigation = ({ router, goBackWithinSite }: RouterFacade) => ({
  // The result is dropped: callers can't await it.
  navigate: (name: string, params?: RouteParams, options?: NavigateOptions) =>
    void router.navigate(name, params, options),
  goBackWithinSite,
});

/** For screens: moves through the app. */
export function useNavigation() {
  return createNavigation(useDependencies().router);
}
