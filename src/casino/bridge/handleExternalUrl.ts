import type { Dependencies } from '#/app/dependencies';
import { Product } from '#/config/environment/product';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { formatAddress, type ParsedAddress, parseAddress } from '#/config/urls/parseAddress';
import { checkForExternalUrl } from '#/navigation/links/checkForExternalUrl';
import type { NavigateOptions } from '#/navigation/router/routerTypes';
import { openExternalUrl } from '#/shell/openExternalUrl';
import type { ExternalUrlRequest } from './bridgeTypes';

type Surroundings = Pick<Dependencies, 'router' | 'featureFlags'>;

const CASINO_RAF_SUBDOMAIN = 'refer.casino.';
const CASINO_RAF_XSELL_QUERY_PARAM = 'xsell';

/** The page on which customers invite friends to the casino has to know that it stands in the sportsbook. */
function addCrossSellMark(address: ParsedAddress): string {
  const pairs = address.search.slice(1).split('&');
  const others = pairs.filter((pair) => pair && pair.split('=')[0] !== CASINO_RAF_XSELL_QUERY_PARAM);
  return formatAddress({ ...address, search: `?${[...others, `${CASINO_RAF_XSELL_QUERY_PARAM}=1`].join('&')}` });
}

/** Opens a page that a casino view names: in the app's own web view, or outside the app if it belongs there. */
export function openCasinoPage(
  url: string | undefined,
  { router }: Pick<Surroundings, 'router'>,
  options?: NavigateOptions,
) {
  if (!url) return;
  const address = parseAddress(url);
  const isWebPage = !address || address.protocol === 'https:' || address.protocol === 'http:';
  if (!isWebPage || checkForExternalUrl(url)) return void openExternalUrl(url);
  const uri = address?.hostname.startsWith(CASINO_RAF_SUBDOMAIN) ? addCrossSellMark(address) : url;
  router.router.navigate(RouteNames.ACCOUNT_WEBVIEW, { uri, shouldNotRedirect: true, title: undefined }, options);
}

/** The same for lobby and game, which may also name one of the app's own pages. */
export function handleExternalUrl({ webViewUrl, shouldReplaceRoute }: ExternalUrlRequest, surroundings: Surroundings) {
  if (!webViewUrl) return;
  const { router, featureFlags } = surroundings;
  const page = featureFlags.get(Flag.FERNOS_ENABLE_SUPPORT_AND_TERMS) && router.internalNavigationForUrl(webViewUrl);
  if (page) router.router.navigate(page.name, { ...page.params, product: Product.CASINO });
  else openCasinoPage(webViewUrl, surroundings, shouldReplaceRoute ? { replace: true } : {});
}
