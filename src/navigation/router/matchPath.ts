import { urlParameterConstraint } from '#/config/text/safePathComponent';
import { textForm } from '../routes/linkParams';
import type { RouteRecord } from '../routes/pageTable';
import type { RouteParams } from './routerTypes';

interface CompiledRoute {
  name: string;
  params: RouteParams;
  pattern: RegExp;
  /** Fixed segments: "/promotions/details" wins over "/promotions/:promoCode". */
  specificity: number;
}

function compilePath(path: string, { name, linkParams }: RouteRecord, params: RouteParams): CompiledRoute {
  const segments = path.split('/').filter(Boolean);
  // The path comes decoded: a code may hold a slash of its own.
  const constraintOf = (param: string) => (linkParams?.[param] === textForm ? '.' : urlParameterConstraint);
  const pattern = segments
    .map((segment) => segment.replace(/^:(.+)/, (_segment, param: string) => `(?<${param}>${constraintOf(param)}+?)`))
    .map((segment) => `/${segment}`)
    .join('');
  const specificity = segments.filter((segment) => !segment.startsWith(':')).length;
  return { name, params, pattern: new RegExp(`^${pattern}/?$`), specificity };
}

function compile(route: RouteRecord): CompiledRoute[] {
  const { path, otherPaths = {}, params = {} } = route;
  const others = Object.entries(otherPaths).map(([other, own]) => compilePath(other, route, { ...params, ...own }));
  return path ? [compilePath(path, route, params), ...others] : others;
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
