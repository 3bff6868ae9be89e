import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { RouteParams } from '../router/routerTypes';

/** Puts the params that a pattern names in their places; the others are left. */
export function fillPath(pattern: string, params: RouteParams): { path: string; others: RouteParams } {
  const others = { ...params };
  const path = pattern.replace(/:(\w+)/g, (_segment, name: string) => {
    delete others[name];
    return encodeURIComponent(String(params[name] ?? ''));
  });
  return { path, others };
}

/** Which page is meant, down to its tab: "/live?tab=the-pulse". */
export function getPagePath(pattern: string, params: RouteParams): string {
  const { path, others } = fillPath(pattern, params);
  return typeof others.tab === 'string' && others.tab
    ? `${path}?tab=${formatStringToSafePathComponent(others.tab)}`
    : path;
}
