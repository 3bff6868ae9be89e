import { appendQuery } from '#/config/addresses/appendQuery';
import type { RouteParams } from '../router/routerTypes';
import { findPage } from '../routes/pageTable';
import { PRIMARY_WEB_HOST } from '../urls/urlToInternalNavigation';
import { AnchorTarget } from './anchor';

export interface LinkHrefDetails {
  href: string;
  title: string;
  target: AnchorTarget;
}

/** The web address of a route, its parameters in path and query. */
function hrefOf(route: string, parameters: RouteParams) {
  const { path = `/${route}` } = findPage(route) ?? {};
  const inPath = new Set<string>();
  const filledPath = path.replace(/:(\w+)/g, (_segment, name: string) => {
    inPath.add(name);
    return encodeURIComponent(String(parameters[name] ?? ''));
  });
  const others = Object.entries(parameters).filter(([name, value]) => !inPath.has(name) && typeof value !== 'object');
  return appendQuery(`https://${PRIMARY_WEB_HOST}${filledPath}`, Object.fromEntries(others));
}

export function getLinkHrefDetails(
  route: string | null | undefined,
  parameters: RouteParams = {},
  title = '',
): LinkHrefDetails {
  return { href: route ? hrefOf(route, parameters) : '', title, target: AnchorTarget.BLANK };
}

/** For screens that give their links' details to analytics. */
export const useLinkHrefDetailsCreator = getLinkHrefDetails;
