import type { LaunchProperties } from '#/config/launch/launchTypes';
import { LOCAL_HOSTS } from '#/config/platform/localHosts';
import { optionalSetting, requiredSetting } from '#/config/settings/settings';
import { isOnDomain } from '#/config/urls/trustedAddress';
import { DOMAIN_PREFIXES } from './environmentHosts';
import { EnvironmentCountry, EnvironmentFlag } from './hostTypes';

const testEnvironments = [
  EnvironmentFlag.STAGING,
  EnvironmentFlag.CERT,
  EnvironmentFlag.QA,
  EnvironmentFlag.ACCTEST,
] as const;

function findEnvironment(hostname: string): LaunchProperties {
  const [, devstackName] = /^sportsbook-([a-z\d-]+)\.devstack\./.exec(hostname) ?? [];
  if (devstackName) return { runtimeEnv: EnvironmentFlag.DEVSTACK, devstackName };
  const test = testEnvironments.find((target) => hostname.includes(`.${DOMAIN_PREFIXES[target]}`));
  return { runtimeEnv: test ?? EnvironmentFlag.PROD };
}

/**
 * A web page has no shell that says which services to ask: its host does. The rest of its address may come from anybody,
 * and counts only on the machine that the site is developed on.
 */
export function readSiteLaunch({ hostname, search }: Pick<Location, 'hostname' | 'search'>): LaunchProperties {
  if (LOCAL_HOSTS.includes(hostname)) {
    return { runtimeEnv: EnvironmentFlag.LOCAL_MOCKS, ...Object.fromEntries(new URLSearchParams(search)) };
  }
  const isCanadian = isOnDomain(hostname, [requiredSetting('CANADA_DOMAIN')]);
  return {
    ...findEnvironment(hostname),
    country: isCanadian ? EnvironmentCountry.CANADA : EnvironmentCountry.USA,
    clientId: optionalSetting('WEB_CLIENT_ID'),
  };
}
