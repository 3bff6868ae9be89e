import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { getRouteId } from '#/navigation/model/routeId';
import type { Analytics, EventParameters } from '../analyticsTypes';
import { EventNames } from '../catalogue/eventNames';

type CurrentRoute = Pick<Dependencies['router'], 'idForCurrentRoute'>;

export function _internalLogScreenParam(
  name: string,
  value: unknown,
  router: CurrentRoute,
  analytics: Analytics,
  ownRouteId: string,
) {
  // A screen that is no longer on top must not speak for the one above it.
  if (router.idForCurrentRoute() === ownRouteId) analytics.setScreenParams(name, value, ownRouteId);
}

/** Gives a function that sets a parameter of this screen: all its later events carry it. */
export function useLogScreenParam() {
  const { router, analytics } = useDependencies();
  const screen = useContext(NavigationRouteContext);
  const [ownRouteId] = useState(() => {
    // What lies over the tabs belongs to the page that is open below it.
    if (!screen || screen.name === RouteNames.MAIN) return router.idForCurrentRoute();
    // The first page of a tab draws before the router knows of it.
    return getRouteId({ name: screen.name, params: { ...screen.params } });
  });
  return (name: string, value: unknown) => _internalLogScreenParam(name, value, router, analytics, ownRouteId);
}

type ContentDependencies = Pick<
  Dependencies,
  'router' | 'store' | 'featureFlags' | 'storage' | 'config' | 'runtimeEnv' | 'cookies'
>;

const writtenParams = ['couponPillActive', 'tabActive', 'onDisplay', 'bonusFundsState'];

export function _logContentLoadedEventInternal<Params extends EventParameters>(
  dependencies: ContentDependencies,
  analytics: Analytics,
  setIsLogged: (isLogged: boolean) => void,
  isLogged: boolean,
  params: Params,
  isReady: (params: Params) => boolean = () => true,
  toPayload: (params: Params, dependencies: ContentDependencies) => EventParameters = (given) => given,
) {
  if (isLogged || !isReady(params)) return;
  const payload = toPayload(params, dependencies);
  const routeId = dependencies.router.idForCurrentRoute();
  // First, as those of an earlier visit would be reported in place of the event's own.
  for (const name of writtenParams) analytics.setScreenParams(name, payload[name], routeId);
  if (payload.module) analytics.setScreenParams('module', payload.module, routeId);
  analytics.log(EventNames.CONTENT_LOADED, payload);
  setIsLogged(true);
}

/** Logs once, with the first drawing whose parameters are ready, that the screen shows its content. */
export function useLogContentLoadedWithParams<Params extends EventParameters>(
  params: Params,
  isReady?: (params: Params) => boolean,
  toPayload?: (params: Params, dependencies: ContentDependencies) => EventParameters,
) {
  const dependencies = useDependencies();
  const [isLogged, setIsLogged] = useState(false);
  const tell = useEffectEvent(() =>
    _logContentLoadedEventInternal(
      dependencies,
      dependencies.analytics,
      setIsLogged,
      isLogged,
      params,
      isReady,
      toPayload,
    ),
  );
  // React may draw something twice, or for nothing. What the content itself reports comes after.
  useLayoutEffect(() => tell());
}
