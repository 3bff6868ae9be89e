import type { FlagValue } from '#/config/flags/flagTypes';
import type { LaunchProperties } from '#/config/launch/launchTypes';

export const certBuilds = ['qa', 'prd', 'prf', 'cert'];

/** The name of a developer's stack or of a certification build, from the second label of its cookie domain. */
export function devStackNameExtractor(cookieDomain: string | undefined): string {
  const label = cookieDomain?.split('.')[1] ?? '';
  if (label.startsWith('devstack')) return /-(.*[a-z0-9])-/i.exec(label)?.[1] ?? '';
  return certBuilds.includes(label) ? label : '';
}

export function getMonitoringEnvironment<Version>(build: {
  version: Version;
  runtimeConfig: Pick<LaunchProperties, 'cookieDomain'>;
}): { version: Version; env: string } {
  const name = devStackNameExtractor(build.runtimeConfig.cookieDomain);
  const prefix = certBuilds.includes(name) ? 'certificationBuild' : 'development';
  return { version: build.version, env: name ? `${prefix}-${name}` : 'production' };
}

const keyLimit = 100;
const payloadLimit = 1024;

/** A flag in the form that a monitoring attribute can hold. */
export function sanitizeFeatureFlag(key: string, value: FlagValue): { safeKey: string; safeValue: boolean | string } {
  return {
    safeKey: key.slice(0, keyLimit).replace(/[^\w.-]/g, '_'),
    safeValue: typeof value === 'boolean' ? value : (JSON.stringify(value) ?? '').slice(0, payloadLimit),
  };
}
