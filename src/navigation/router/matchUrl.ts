import type { RouteRecord } from '../routes/pageTable';
import { createPathMatcher } from './matchPath';
import type { RouterState } from './routerTypes';

export type MatchUrl = (url: string) => RouterState | null;

/** Host and fragment don't choose a route; a fragment behind the query stays part of it. */
export function createMatchUrl(routes: readonly RouteRecord[]): MatchUrl {
  const matchPath = createPathMatcher(routes);
  let lastId = 0;
  return (url) => {
    const rest = url.replace(/^https?:\/\/[a-z0-9_.:-]+(?=\/)/, '');
    const parts = /^(.+?)(?:#[^?]+)?(\?.*)?$/s.exec(rest);
    if (!parts) throw new Error(`[router] Could not parse url ${url}`);
    const [, path = '', query = ''] = parts;
    const match = matchPath(path);
    if (!match) return null;
    lastId += 1;
    return {
      ...match,
      path: path + query,
      meta: { id: lastId, params: match.params, options: {}, redirected: false },
    };
  };
}
