import type { IncomingMessage } from 'node:http';
import { HeaderName } from '#/services/http/headerNames';

/** Some services have an address for each state: "/SIB/state-il/api" asks "/SIB/api" from Illinois. */
export function readStateFromAddress({ url = '/', headers }: Pick<IncomingMessage, 'url' | 'headers'>): string {
  const [, role, state, path] = /^(\/\w+)\/state-(\w*)(\/.*)$/.exec(url) ?? [];
  if (role === undefined || path === undefined) return url;
  if (state) headers[HeaderName.REGION] = state;
  return role + path;
}
