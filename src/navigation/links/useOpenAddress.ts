import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { opensOutside } from './opensOutside';

/** Opens a page of the app as such, any other web page in the app's web view or outside. */
export function useOpenAddress() {
  const { router } = useDependencies();
  return (address: string, title?: string) => {
    const page = router.internalNavigationForUrl(address);
    if (page) router.router.navigate(page.name, page.params);
    else if (opensOutside(address)) void openExternalUrl(address);
    else router.router.navigate(RouteNames.WEB_VIEW_MODAL, { title, uri: address });
  };
}
