import type { FlagValue } from '#/config/flags/flagTypes';

/** What the native shell hands to the root component, once, as texts. */
export interface LaunchProperties {
  amplitudeFlags?: string;
  appVersion?: string;
  buildVersion?: string;
  country?: string;
  region?: string;
  runtimeEnv?: string;
  playStoreGeoBlockEnabled?: string;
  amplitudeDeviceId?: string;
  amplitudeSessionId?: string;
  appsFlyerDeviceId?: string;
  clientId?: string;
  cookieDomain?: string;
  useProxy?: string;
  launchUrl?: string;
  WDYR?: string;
}

export interface AppConfig {
  runtimeConfig: LaunchProperties;
  version: { appVersion: string; buildVersion: string };
}

/** What start-up already knows of the site before the store exists. */
export interface LaunchState {
  stateFeatureFlags?: StateFeatureFlags;
}

/** Flags that the remote sportsbook configuration sets, by region; "*" holds for every region. */
export type StateFeatureFlags = Readonly<Partial<Record<string, Readonly<Record<string, RemoteFlag>>>>>;

export interface RemoteFlag {
  value: FlagValue;
  /** The name of the variation in force. */
  variation: string;
}
