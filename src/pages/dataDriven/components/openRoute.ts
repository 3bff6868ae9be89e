import { openExternalUrl } from '#/shell/openExternalUrl';
import { checkForExternalUrl } from '#/navigation/links/checkForExternalUrl';
import { withoutBet } from '#/navigation/routes/linkParams';
import { getPageHref } from '#/navigation/routes/pageAddress';
import { useNavigation } from '#/navigation/router/useNavigation';

/** Where an item of a page leads. */
export interface ItemRoute {
  name?: string;
  routeParams?: Readonly<Record<string, unknown>>;
}

const findOutside = ({ url }: Readonly<Record<string, unknown>>) =>
  typeof url === 'string' && checkForExternalUrl(url) ? url : undefined;

/** For browsers, which can open a page of the site in a new tab. */
export const hrefOf = ({ name, routeParams = {} }: ItemRoute = {}): string | undefined =>
  findOutside(routeParams) ? undefined : getPageHref(name, routeParams);

/** Follows the way of an item: inside the app, or out of it. */
export function useOpenRoute() {
  const { navigate } = useNavigation();
  return ({ name, routeParams = {} }: ItemRoute) => {
    const outside = findOutside(routeParams);
    if (outside) void openExternalUrl(outside);
    else if (name) navigate(name, withoutBet(routeParams));
  };
}
