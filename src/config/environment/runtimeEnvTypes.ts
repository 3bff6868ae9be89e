import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { ApiKey, EnvironmentFlag, HostType } from './hostTypes';

export interface ObpEndpointConfig {
  aws_project_region: string;
  aws_appsync_graphqlEndpoint: string;
  aws_appsync_wssEndpoint?: string;
  aws_appsync_region: string;
  aws_appsync_authenticationType: string;
  aws_appsync_apiKey: string;
}

export interface EnvironmentApiKeys extends Record<Exclude<ApiKey, typeof ApiKey.OBP>, string> {
  [ApiKey.OBP]: ObpEndpointConfig;
}

export interface RuntimeEnv {
  target: EnvironmentFlag;
  /** Only on a developer's own stack. */
  devstackName?: string;
  /** The base address of a role; the empty text when the role has none. */
  getHost(host: HostType, stateOverride?: string, route?: string): string;
  /** Nothing for a vendor whose key this build lacks: that vendor stays off. */
  getApiKey<Key extends ApiKey>(key: Key): EnvironmentApiKeys[Key] | undefined;
  setFeatureFlags(flags: FeatureFlags): void;
  getIsHostOverridden(host: HostType): boolean;
  getIsAnyHostOverridden(): boolean;
  resetHost(host: HostType): void;
  resetAllHosts(): void;
}
