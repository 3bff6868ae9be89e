import { trackTimeSpent } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { createRouter } from '#/navigation/router/createRouter';
import type { RouterFacade } from '#/navigation/router/routerTypes';
import { createRootScreen } from '#/navigation/root/RootScreen';
import { getRoutes } from '#/navigation/routes/pageTable';
import { createNavigationInterceptor } from '#/navigation/stacks/navigationInterceptor';
import { getTabStacks } from '#/navigation/tabs/tabStacks';
import { idForCurrentRoute } from '#/navigation/model/routeId';
import { urlToInternalNavigation } from '#/navigation/urls/urlToInternalNavigation';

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
      urlToInternalNavigation: urlToInternalNavigation(dependencies.runtimeEnv.target),
      getDependencies: () => dependencies,
      getTabStacks: () => getTabStacks(dependencies.nativeBottomTabs),
    }),
  );
}
