import { formatAddress, isOwnPath, parseAddress } from '#/config/urls/parseAddress';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { isOnDomain, isTrustedAddress } from '#/config/urls/trustedAddress';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import type { EnvironmentFlag } from '#/config/environment/hostTypes';
import { isMockEnvironment } from '#/config/environment/mockServer';
import { requiredSetting } from '#/config/settings/settings';
import type { MatchUrl } from '../router/matchUrl';
import type { ResolvedUrl } from '../router/routerTypes';
import { takeLinkParams } from '../routes/linkParams';
import { findPage, getRoutes } from '../routes/pageTable';
import { getQueryParamsFromUrl } from './queryParams';

/** Of the sportsbook's web site. */
export const ownHosts = [PRIMARY_WEB_HOST, `sportsbook.${requiredSetting('CANADA_DOMAIN')}`];
/** The system hands such an address to the app. */
export const isOnOwnSite = (url: string) => isOnDomain(parseAddress(url)?.hostname ?? '', ownHosts);
const teamPages = new RegExp(`^(https://)?${PRIMARY_WEB_HOST.replaceAll('.', '\\.')}/teams/`);

export function isMatchingLocalPaths(path: string): boolean {
  return path !== '' && getRoutes().some((page) => page.isOnAnyHost === true && page.path === path);
}

/** The address comes without its query, which may hold a customer's token. */
type DecodeErrorHandler = (error: unknown, address: string) => void;

/** Gives a function that finds the screen of an address, or null for one that stays a web address. */
export function canNavigateToUrl(
  matchUrl: MatchUrl,
  isAcceptedHost: (hostname: string) => boolean,
  isTrusted: (address: string) => boolean,
  onDecodeError: DecodeErrorHandler = () => undefined,
): (url: string) => ResolvedUrl | null {
  return (url) => {
    const address = parseAddress(url);
    const path = address ? address.pathname + address.search : '';
    const isSitePage = !teamPages.test(url) && (isOwnPath(url) || isAcceptedHost(address?.hostname ?? ''));
    if (!isSitePage && !isMatchingLocalPaths(path)) return null;

    // A bare host has no path to match yet.
    const complete = address?.pathname === '/' ? formatAddress(address) : url;
    const decoded = safeDecodeURIComponent(complete, (error) => onDecodeError(error, complete.replace(/[?#].*/s, '')));
    let match;
    try {
      match = matchUrl(decoded);
    } catch {
      // Neither address nor error: they may hold a customer's token.
      console.log('Caught a URIError: an address can’t be read.');
    }
    if (!match) return null;
    const fromQuery = takeLinkParams(findPage(match.name) ?? {}, getQueryParamsFromUrl(complete), isTrusted);
    return { name: match.name, path: match.path, params: { ...match.params, ...fromQuery } };
  };
}

/** With the app's own hosts and its rule of trust. */
export function urlToInternalNavigation(target: EnvironmentFlag, onDecodeError?: DecodeErrorHandler) {
  const isAcceptedHost = (hostname: string) =>
    isOnDomain(hostname, ownHosts) || (isMockEnvironment(target) && hostname === '127.0.0.1');
  return (matchUrl: MatchUrl) =>
    canNavigateToUrl(matchUrl, isAcceptedHost, (address) => isTrustedAddress(address, target), onDecodeError);
}
