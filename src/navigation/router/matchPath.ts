import { urlParameterConstraint } from '#/config/text/safePathComponent';
import type { RouteRecord } from '../routes/pageTable';
import type { RouteParams } from './routerTypes';

interface CompiledRoute {
  record: RouteRecord;
  pattern: RegExp;
  /** Fixed segments: "/promotions/details" wins over "/promotions/:promoCode". */
  specificity: number;
}

function compile(record: RouteRecord): CompiledRoute[] {
  if (!record.path) return [];
  const segments = record.path.split('/').filter(Boolean);
  const pattern = segments
    .map((segment) => (segment.startsWith(':') ? `/(?<${segment.slice(1)}>${urlParameterConstraint}+)` : `/${segment}`))
    .join('');
  const specificity = segments.filter((segment) => !segment.startsWith(':')).length;
  return [{ record, pattern: new RegExp(`^${pattern}/?$`), specificity }];
}

export interface PathMatch {
  name: string;
  params: RouteParams;
}

/** Gives a function that finds the route of a path. */
export function createPathMatcher(routes: readonly RouteRecord[]): (path: string) => PathMatch | undefined {
  const compiled = routes.flatMap(compile).sort((first, second) => second.specificity - first.specificity);
  return (path) => {
    for (const { record, pattern } of compiled) {
      const match = pattern.exec(path);
      if (match) return { name: record.name, params: { ...record.params, ...match.groups } };
    }
    return undefined;
  };
}
