import { urlParameterConstraint } from '#/config/text/safePathComponent';
import type { RouteRecord } from '../routes/pageTable';
import type { RouteParams } from './routerTypes';

interface CompiledRoute {
  name: string;
  params: RouteParams;
  pattern: RegExp;
  /** Fixed segments: "/promotions/details" wins over "/promotions/:promoCode". */
  specificity: number;
}

function compilePath(path: string, name: string, params: RouteParams): CompiledRoute {
  const segments = path.split('/').filter(Boolean);
  const pattern = segments
    .map((segment) => (segment.startsWith(':') ? `/(?<${segment.slice(1)}>${urlParameterConstraint}+)` : `/${segment}`))
    .join('');
  const specificity = segments.filter((segment) => !segment.startsWith(':')).length;
  return { name, params, pattern: new RegExp(`^${pattern}/?$`), specificity };
}

function compile({ name, path, otherPaths = {}, params = {} }: RouteRecord): CompiledRoute[] {
  const others = Object.entries(otherPaths).map(([other, own]) => compilePath(other, name, { ...params, ...own }));
  return path ? [compilePath(path, name, params), ...others] : others;
}

export interface PathMatch {
  name: string;
  params: RouteParams;
}

/** Gives a function that finds the route of a path. */
export function createPathMatcher(routes: readonly RouteRecord[]): (path: string) => PathMatch | undefined {
  const compiled = routes.flatMap(compile).sort((first, second) => second.specificity - first.specificity);
  return (path) => {
    for (const { name, params, pattern } of compiled) {
      const match = pattern.exec(path);
      if (match) return { name, params: { ...params, ...match.groups } };
    }
    return undefined;
  };
}
