import { isWeb } from '#/config/platform/platformChecks';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { appendQuery } from '#/config/urls/appendQuery';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import type { RouteParams } from '../router/routerTypes';
import { fillPath } from './pagePath';
import { findPage } from './pageTable';

/** A press on a tab names it by its title; a link has its name in the form of an address already. */
const nameOfTab = ({ tab, tabOfPage }: RouteParams) =>
  typeof tab === 'string' && tab === tabOfPage ? formatStringToSafePathComponent(tab) : tab;

/**
 * A page's address on the site itself, with the params that make it what it is. All others are the app's own, some not
 * for other eyes.
 */
export function getPageAddress(name: string, params: RouteParams = {}) {
  const page = findPage(name);
  const { path, others } = fillPath(page?.path ?? `/${name}`, { ...params, tab: nameOfTab(params) });
  const names = ['tab', ...Object.keys(page?.linkParams ?? {})];
  // A list has a param for each of its values: "marketId[0]", whose brackets may be escaped.
  const shown = Object.entries(others)
    .map(([key, value]) => [safeDecodeURIComponent(key), value || undefined] as const)
    .filter(([key]) => names.includes(key.replace(/\[\d+\]$/, '')));
  return appendQuery(path, Object.fromEntries(shown));
}

/** For a link to the page, which browsers can open in a new tab. A page without a path can't be opened by itself. */
export const getPageHref = (name: string | null | undefined, params?: RouteParams): string | undefined =>
  isWeb && name && findPage(name)?.path ? getPageAddress(name, params) : undefined;
