import { RegionSelectorEvents, trackTimeSpent } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { LogLevel } from '#/config/monitoring/logLevel';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { createRouter } from '#/navigation/router/createRouter';
import type { RouterFacade } from '#/navigation/router/routerTypes';
import { createRootScreen } from '#/navigation/root/RootScreen';
import { getRoutes } from '#/navigation/routes/pageTable';
import { createNavigationInterceptor } from '#/navigation/stacks/navigationInterceptor';
import { getTabStacks } from '#/navigation/tabs/tabStacks';
import { idForCurrentRoute } from '#/navigation/model/routeId';
import { urlToInternalNavigation } from '#/navigation/urls/urlToInternalNavigation';

/** Tells of links with a broken escape: of each once, though they are read whenever they are drawn. */
function createDecodeErrorReport(dependencies: Dependencies) {
  const known = new Set<string>();
  return (error: unknown, nextRoute: string) => {
    if (known.has(nextRoute)) return;
    known.add(nextRoute);
    const details = { errorMessage: String(error), previousRoute: getGlobalRouterState()?.route.name, nextRoute };
    dependencies.analytics.logDev(
      RegionSelectorEvents.REGION_SELECTOR_MIDDLEWARE_DECODE_ERROR,
      details,
      LogLevel.ERROR,
    );
  };
}

/** The container's router. The container itself is finished after it. */
export function createAppRouter(dependencies: Dependencies): RouterFacade {
  // Both generations are this one router; reports still tell who was meant to have which.
  const generation = dependencies.featureFlags.get(Flag.VORN_USE_ROUTER_V2) ? 'v2' : 'v1';
  return trackTimeSpent(`createRouter.${generation}`, () =>
    createRouter({
      createRootScreen,
      routes: getRoutes(),
      interceptNavigation: createNavigationInterceptor(dependencies.runtimeEnv),
      idForCurrentRoute,
      urlToInternalNavigation: urlToInternalNavigation(
        dependencies.runtimeEnv.target,
        createDecodeErrorReport(dependencies),
      ),
      getDependencies: () => dependencies,
      getTabStacks: () => getTabStacks(dependencies.nativeBottomTabs),
    }),
  );
}
