import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { NavigateOptions, RouteParams } from './routerTypes';

/** For screens: moves through the app. */
export function useNavigation() {
  const { router: facade } = useDependencies();
  return {
    navigate: (name: string, params?: RouteParams, options?: NavigateOptions) =>
      void facade.router.navigate(name, params, options),
    goBackWithinSite: facade.goBackWithinSite,
    path: facade.router.getState()?.path,
  };
}
