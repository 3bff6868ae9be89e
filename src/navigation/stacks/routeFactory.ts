/*
 * Looks up the screen and the options of a route by its name alone in the given routing, with a
 * fallback for each, so that callers never get undefined.
 */
import { untitledScreenConfig } from '../routes/screenConfig';
import type { RouteParams } from '../router/routerTypes';
import type { AppRouting, ScreenComponent, ScreenOptions } from './appRouting';
import { MissingScreen } from './MissingScreen';

export function routeFactory(appRouting: AppRouting) {
  // A tab knows no address: handlers get an empty `path`, and `{}` for absent params.
  const toState = (name: string, params: RouteParams = {}) => ({ name, params, path: '' });
  return {
    getOptionsFor: (name: string, params?: RouteParams): ScreenOptions =>
      appRouting.getRouteConfig(toState(name, params)) ?? untitledScreenConfig,
    getComponentFor: (name: string, params?: RouteParams): ScreenComponent =>
      appRouting.getRouteComponent(toState(name, params), null) ?? MissingScreen,
  };
}
