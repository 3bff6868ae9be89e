import { isMobileWeb, isNative } from '#/config/platform/platformChecks';

export const SiteVersion = { DESKTOP: 'desktop', MOBILE: 'mobile', NATIVE: 'native' } as const;
export type SiteVersion = (typeof SiteVersion)[keyof typeof SiteVersion];

/** The path with its query, without values that are addresses themselves: they may carry a customer's token. */
export function sanitizeScreenPath(path: string): string {
  const [pathname = '', query] = path.split('?');
  const kept = query?.split('&').filter((pair) => !/:|%3a/i.test(pair));
  return kept?.length ? `${pathname}?${kept.join('&')}` : pathname;
}

const siteVersionOfWeb = isMobileWeb ? SiteVersion.MOBILE : SiteVersion.DESKTOP;
const siteVersion = isNative ? SiteVersion.NATIVE : siteVersionOfWeb;

export function getScreenRouteParams(path: string | undefined): {
  screenName: string | undefined;
  siteVersion: SiteVersion;
} {
  return { screenName: path ? sanitizeScreenPath(path) : undefined, siteVersion };
}
