import { trackTimeSpent } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { createRouter } from '#/navigation/router/createRouter';
import type { RouterFacade } from '#/navigation/router/routerTypes';
import { createRootScreen } from '#/navigation/root/RootScreen';
import { routes } from '#/navigation/routes/routeTable';
import { createNavigationInterceptor } from '#/navigation/stacks/navigationInterceptor';
import { getTabStacks } from '#/navigation/tabs/tabStacks';
import { idForCurrentRoute } from '#/navigation/urls/idForCurrentRoute';
import { urlToInternalNavigation } from '#/navigation/urls/urlToInternalNavigation';

/** The container's router. The container itself is finished after it. */
export function createAppRouter(dependencies: Dependencies): RouterFacade {
  return trackTimeSpent('createRouter.v2', () =>
    createRouter({
      createRootScreen,
      routes,
      interceptNavigation: createNavigationInterceptor(dependencies.runtimeEnv),
      idForCurrentRoute,
      urlToInternalNavigation: urlToInternalNavigation(dependencies.runtimeEnv.target),
      getDependencies: () => dependencies,
      getTabStacks: () => getTabStacks(dependencies.nativeBottomTabs),
    }),
  );
}
