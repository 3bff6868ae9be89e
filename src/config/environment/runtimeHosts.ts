import { isLocalHostWeb } from '#/config/platform/platformChecks';
import { DEFAULT_ENVIRONMENT_HOSTS } from './environmentHosts';
import type { EnvironmentCountry, EnvironmentFlag } from './hostTypes';
import { type HostTable, isMockEnvironment } from './mockServer';
import { LOCAL_DEV_SERVER_PROXY_HOSTS } from './proxyHosts';

interface RuntimeTarget {
  target: EnvironmentFlag;
  devstackName?: string;
}

/** The host templates that this run works with; region and product are filled in at each request. */
export function buildRuntimeHosts(
  country: EnvironmentCountry,
  { target, devstackName = '' }: RuntimeTarget,
): HostTable {
  const hosts = DEFAULT_ENVIRONMENT_HOSTS[country][target];
  // A browser refuses other hosts to a page of the development server, which therefore passes requests on.
  const isProxied = isLocalHostWeb && !isMockEnvironment(target);
  const templates = Object.entries(isProxied ? { ...hosts, ...LOCAL_DEV_SERVER_PROXY_HOSTS } : hosts);
  return Object.fromEntries(
    templates.map(([role, template]) => [
      role,
      template.replace('{DEVSTACK_NAME}', devstackName).replace('{ENV}', target),
    ]),
  );
}
