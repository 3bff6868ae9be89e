import { appendQuery } from '#/config/urls/appendQuery';
import type { RouteParams } from '../router/routerTypes';
import { fillPath } from '../routes/pagePath';
import { findPage } from '../routes/pageTable';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { AnchorTarget } from './anchor';

export interface LinkHrefDetails {
  href: string;
  title: string;
  target: AnchorTarget;
}

/** The web address of a route, its parameters in path and query. */
function hrefOf(route: string, parameters: RouteParams) {
  const { path, others } = fillPath(findPage(route)?.path ?? `/${route}`, parameters);
  const query = Object.entries(others).filter(([, value]) => typeof value !== 'object');
  return appendQuery(`https://${PRIMARY_WEB_HOST}${path}`, Object.fromEntries(query));
}

export function getLinkHrefDetails(
  route: string | null | undefined,
  parameters: RouteParams = {},
  title = '',
): LinkHrefDetails {
  return { href: route ? hrefOf(route, parameters) : '', title, target: AnchorTarget.BLANK };
}
