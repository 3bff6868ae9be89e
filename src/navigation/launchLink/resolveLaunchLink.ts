import { isOwnPath, parseAddress } from '#/config/urls/parseAddress';
import { RouteNames } from '#/config/routes/routeNames';
import type { ResolvedUrl } from '../router/routerTypes';
import { accountAndWalletRoutes } from '../urls/accountAndWalletRoutes';
import { getUrlParams } from '../urls/queryParams';
import type { LaunchedDeeplink } from './deeplinkSlice';

const regionPlaceholder = 'replacewithregion';

const isWebViewAddress = (url: string) =>
  (parseAddress(url)?.pathname ?? '').startsWith(`/${RouteNames.WEB_VIEW_MODAL}`);

function isNoDeeplink(url: string): boolean {
  return url.includes('launchinterstitial') || url.endsWith('/sportsbook/fromquorvelwebview') || isWebViewAddress(url);
}

function fillInRegion(address: string, path: string, region: string): string {
  if (!path) return address;
  const isAccountPath = accountAndWalletRoutes.some((prefix) => path.startsWith(prefix));
  const onOwnHost = isAccountPath ? address : address.replace(`account.${regionPlaceholder}`, regionPlaceholder);
  return onOwnHost.replace(regionPlaceholder, region);
}

/** The address without its markers, on the customer's own host; a `next` path replaces its own. */
function normaliseLaunchUrl(url: string, region = ''): string {
  // The web site's own paths have none: "/login" is a page.
  if (isOwnPath(url)) return url;
  // A marker ends any address; "/login" alone is the page.
  const isLoginPage = parseAddress(url)?.pathname === '/login';
  const address = isLoginPage ? url : url.replace(/(fromquorvelwebview|login)$/, '');
  const parts = parseAddress(address);
  if (!parts) return address;
  const { protocol, host, pathname, search } = parts;
  const lowerCaseRegion = region.toLowerCase();
  const isBareHost = /^[^/?#]*\/\/[^/?#]*$/.test(address);
  const { next } = getUrlParams(search.slice(1));
  // Anything but a path would name another host: "@other.example/".
  if (next?.startsWith('/') && !next.startsWith('/account')) {
    return `${protocol}//${host.replace(regionPlaceholder, lowerCaseRegion)}${next}`;
  }
  return fillInRegion(address, isBareHost ? '' : pathname + search, lowerCaseRegion);
}

export function resolveLaunchLink(
  launch: { url?: string; region?: string } | undefined,
  internalNavigationForUrl: (url: string) => ResolvedUrl | null,
): LaunchedDeeplink | null {
  if (!launch?.url || isNoDeeplink(launch.url)) return null;
  const raw = normaliseLaunchUrl(launch.url, launch.region);
  if (isWebViewAddress(raw)) return null;
  const resolved = internalNavigationForUrl(raw);
  if (resolved) return { raw, route: resolved.name, params: resolved.params, path: resolved.path };
  return { raw, route: RouteNames.WEB_VIEW_MODAL, params: { uri: raw }, path: raw };
}
