import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { DEVELOPMENT_MACHINE } from '#/config/platform/developmentMachine';
import { optionalSetting } from '#/config/settings/settings';
import { CONFIG_STORAGE_KEY } from '#/config/staticConfig/configStorageKey';
import type { AppStorage } from '#/config/storage/storageTypes';
import { DEFAULT_ENVIRONMENT_HOSTS, type EnvironmentHosts } from './environmentHosts';
import { HOST_OVERRIDES_STORAGE_KEY, parseHostOverrides } from './hostOverrides';
import { HostType } from './hostTypes';

/** A host that a developer's switches put in place of the environment's own; never one in a build for customers. */
export function applyDevelopmentOverrides(
  host: HostType,
  featureFlags: FeatureFlags | undefined,
  storage: AppStorage,
  countryHosts: EnvironmentHosts,
): string | undefined {
  if (!optionalSetting('DEVELOPMENT_OVERRIDES')) return undefined;
  return (
    applyReplayOverrides(host, featureFlags) ??
    applyLocalApiOverrides(host, featureFlags) ??
    applyExploreOverride(host, featureFlags) ??
    applyDevConfigOverrides(host, storage, countryHosts, storage.getItem(HOST_OVERRIDES_STORAGE_KEY))
  );
}

const ROLES_REPLAYED_AT_ROOT: readonly HostType[] = [HostType.IPS, HostType.SMP, HostType.BOAPI];
const ROLES_REPLAYED_UNDER_API: readonly HostType[] = [HostType.SB_API, HostType.QVX_API];

/** Recorded sessions instead of live services. */
export function applyReplayOverrides(host: HostType, featureFlags: FeatureFlags | undefined): string | undefined {
  if (!featureFlags?.get(Flag.USE_REPLAY)) return undefined;
  const proxy = optionalSetting('REPLAY_PROXY_HOST');
  if (ROLES_REPLAYED_AT_ROOT.includes(host)) return proxy;
  return ROLES_REPLAYED_UNDER_API.includes(host) ? `${proxy}/api` : undefined;
}

/** Services that run on the developer's machine. */
export function applyLocalApiOverrides(host: HostType, featureFlags: FeatureFlags | undefined): string | undefined {
  if (featureFlags?.get(Flag.USE_LOCAL_EXPERIMENTATION_API)) return `http://${DEVELOPMENT_MACHINE}:4500`;
  const isLocalApi = host === HostType.SB_API && featureFlags?.get(Flag.USE_LOCAL_API);
  return isLocalApi ? `http://${DEVELOPMENT_MACHINE}:13371/api` : undefined;
}

/** The explore pages before they are released. There are none but those of the United States. */
const applyExploreOverride = (host: HostType, featureFlags: FeatureFlags | undefined): string | undefined =>
  host === HostType.QVX && featureFlags?.get(Flag.ENABLE_QUORVEL_EXPLORE_CERT_OVERRIDE)
    ? DEFAULT_ENVIRONMENT_HOSTS.US.CERT.QVX
    : undefined;

/** Branches of the configuration and the visualisation under test are served by QA alone. */
export function applyDevConfigOverrides(
  host: HostType,
  storage: AppStorage,
  countryHosts: EnvironmentHosts,
  hostOverrides: string,
): string | undefined {
  if (host === HostType.CONFIG && storage.getItem(CONFIG_STORAGE_KEY)) return countryHosts.QA.CONFIG;
  const isQaVisualisation = host === HostType.DATAVIZ && !parseHostOverrides(hostOverrides).DATAVIZ;
  return isQaVisualisation ? countryHosts.QA.DATAVIZ : undefined;
}
