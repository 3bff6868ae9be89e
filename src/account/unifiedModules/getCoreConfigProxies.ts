import { EnvironmentFlag, HostType } from '#/config/environment/hostTypes';
import { LOCAL_DEV_SERVER_PROXY_HOSTS } from '#/config/environment/proxyHosts';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import type { RuntimeConfig } from '#/config/launch/launchTypes';
import { isLocalHostWeb } from '#/config/platform/platformChecks';
import { requiredSetting } from '#/config/settings/settings';

type Templates = Partial<Record<HostType, string>>;

/** The account's endpoints for a build that reaches them through a proxy. */
export function getCoreConfigProxies(
  { target }: Pick<RuntimeEnv, 'target'>,
  region: string,
  { webHosts = {} }: Pick<RuntimeConfig, 'webHosts'>,
) {
  const templates: Templates = isLocalHostWeb ? LOCAL_DEV_SERVER_PROXY_HOSTS : webHosts;
  const toEndpoint = (template = '') => {
    const address = template.replace('{ENV}', target).replace('{STATE}', region);
    // An installed app has no page of its own: there such a path stays as it is.
    return address.startsWith('/') ? `${globalThis.location?.origin ?? ''}${address}` : address;
  };
  // The development server has no way to the account's pages; those of the test environment are open to it.
  const hasOwnPages = isLocalHostWeb && target === EnvironmentFlag.QA;
  return {
    api: toEndpoint(templates[HostType.ACCOUNT_API]),
    web: toEndpoint(hasOwnPages ? requiredSetting('QA_ACCOUNT_WEB') : (templates[HostType.ACCOUNT_WEB] ?? '/')),
  };
}
