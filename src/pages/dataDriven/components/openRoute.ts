import { openExternalUrl } from '#/shell/openExternalUrl';
import { checkForExternalUrl } from '#/navigation/links/checkForExternalUrl';
import { useNavigation } from '#/navigation/router/useNavigation';

/** Where an item of a page leads. */
export interface ItemRoute {
  name?: string;
  routeParams?: Readonly<Record<string, unknown>>;
}

/** Follows the way of an item: inside the app, or out of it. */
export function useOpenRoute() {
  const { navigate } = useNavigation();
  return ({ name, routeParams = {} }: ItemRoute) => {
    const { url } = routeParams;
    if (typeof url === 'string' && checkForExternalUrl(url)) void openExternalUrl(url);
    else if (name) navigate(name, routeParams);
  };
}
