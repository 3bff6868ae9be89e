/*
 * Settles once, from launch properties and build settings, which environment and country the app
 * talks to, and returns the object that answers for hosts and keys from then on. Target, hosts and
 * keys stay fixed for its lifetime, while the store's state and the feature flags are looked up at
 * each getHost call.
 */
import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { AppConfig } from '#/config/launch/launchTypes';
import { optionalSetting } from '#/config/settings/settings';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { AppStore } from '#/store/storeTypes';
import { DEFAULT_ENVIRONMENT_API_KEYS } from './environmentApiKeys';
import { createHostOverrides } from './hostOverrides';
import { type ApiKey, EnvironmentCountry, EnvironmentFlag } from './hostTypes';
import { resolveHost } from './resolveHost';
import type { RuntimeEnv } from './runtimeEnvTypes';
import { buildRuntimeHosts } from './runtimeHosts';

/** The store comes into being after the runtime environment: it is asked for anew at every call. */
export function getRuntimeEnv(
  config: Pick<AppConfig, 'runtimeConfig'>,
  storage: AppStorage,
  getStore: () => Pick<AppStore, 'getState'> | undefined,
): RuntimeEnv {
  const { runtimeEnv, country, devstackName: launchedDevstack = '' } = config.runtimeConfig;
  // A name from the build goes first; one from the launch counts only if the launch asks for
  // DEVSTACK. Without either name, a launch with DEVSTACK still gets that target from parseTarget.
  const devstackName =
    optionalSetting('DEVSTACK_NAME') || (runtimeEnv === EnvironmentFlag.DEVSTACK ? launchedDevstack : '');
  const target = devstackName ? EnvironmentFlag.DEVSTACK : parseTarget(runtimeEnv);
  const environmentCountry = country === EnvironmentCountry.CANADA ? EnvironmentCountry.CANADA : EnvironmentCountry.USA;
  const hosts = buildRuntimeHosts(environmentCountry, { target, devstackName });
  const keys = DEFAULT_ENVIRONMENT_API_KEYS[environmentCountry][target];
  // Shared by the closures below: until setFeatureFlags is called, hosts are resolved without
  // flags.
  let featureFlags: FeatureFlags | undefined;

  return {
    target,
    ...(target === EnvironmentFlag.DEVSTACK && { devstackName }),
    getHost: (host, stateOverride, route) =>
      resolveHost({
        hosts,
        host,
        state: getStore()?.getState(),
        stateOverride,
        storage,
        envFlag: target,
        featureFlags,
        route,
      }),
    // An unset optional key is an empty text and comes out as undefined.
    getApiKey: <Key extends ApiKey>(key: Key) => keys[key] || undefined,
    setFeatureFlags(flags) {
      featureFlags = flags;
    },
    ...createHostOverrides(storage),
  };
}

/** Where the launch names no environment that there is, customers play. */
export function parseTarget(launchTarget: string | undefined): EnvironmentFlag {
  return Object.values(EnvironmentFlag).find((target) => target === launchTarget) ?? EnvironmentFlag.PROD;
}
