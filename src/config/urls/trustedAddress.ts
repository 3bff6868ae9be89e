import { type EnvironmentFlag } from '#/config/environment/hostTypes';
import { isMockEnvironment } from '#/config/environment/mockServer';
import { LOCAL_HOSTS } from '#/config/platform/localHosts';
import { requiredSetting } from '#/config/settings/settings';
import { isOwnPath, parseAddress } from './parseAddress';

/** The domains whose pages may have the customer's session, unless the region's configuration names others. */
export const ALLOWED_QUORVEL_DOMAINS: readonly string[] = [
  requiredSetting('USA_DOMAIN'),
  requiredSetting('CANADA_DOMAIN'),
  `dev.${requiredSetting('USA_DOMAIN')}`,
  requiredSetting('PARTNER_CASINO_DOMAIN'),
];

/** The last one is the developer's machine as the Android emulator sees it. */
const localHosts = [...LOCAL_HOSTS, '10.0.2.2'];

/** True when the text is no absolute address. */
export function isRelativeURL(text: string): boolean {
  return !parseAddress(text);
}

export function isOnDomain(hostname: string, domains: readonly string[]): boolean {
  const host = hostname.toLowerCase();
  return domains.some((domain) => host === domain || host.endsWith(`.${domain}`));
}

/**
 * Whether a page at that address may have the customer's session. The web view asks, and so do its messages and every
 * link from outside.
 */
export function isTrustedAddress(
  text: string,
  target: EnvironmentFlag,
  domains: readonly string[] = ALLOWED_QUORVEL_DOMAINS,
): boolean {
  if (isOwnPath(text)) return true;
  const { protocol, hostname = '' } = parseAddress(text) ?? {};
  const isLocal = isMockEnvironment(target) && localHosts.includes(hostname);
  if (isLocal) return protocol === 'https:' || protocol === 'http:';
  return protocol === 'https:' && Array.isArray(domains) && isOnDomain(hostname, domains);
}

const decodeEscapes = (path: string) =>
  path.replace(/%([\da-f]{2})/gi, (_escape, code: string) => String.fromCharCode(parseInt(code, 16)));

/**
 * Whether the page at that address ends the customer's session, which no link may do. Servers read "/./LogOut" as they
 * read "/logout", so it is enough that the path names it.
 */
export const isLogoutPage = (address: string) => /logout/i.test(decodeEscapes(parseAddress(address)?.pathname ?? ''));
