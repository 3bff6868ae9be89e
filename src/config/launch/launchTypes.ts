import type { HostType } from '#/config/environment/hostTypes';
import type { FlagValue } from '#/config/flags/flagTypes';

/** What the native shell hands to the root component, once, as texts. */
export interface LaunchProperties {
  /** The customer's experiments as JSON. */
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
  /** How the app came onto the device: "SelfDist", "PlayStore" or "AppStoreConnect". */
  distributionMethod?: string;
  WDYR?: string;
  /** Of a test run: the environment that it starts the app in, and the name of a "DEVSTACK". */
  targetEnvironment?: string;
  devstackName?: string;
}

/** The launch properties as the app reads them, with what the build adds to them. */
export interface RuntimeConfig extends Omit<LaunchProperties, 'amplitudeFlags'> {
  amplitudeFlags?: unknown;
  /** Host templates of the account pages, for a build that reaches them through a proxy. */
  webHosts?: Partial<Record<HostType, string>>;
}

export interface AppConfig {
  runtimeConfig: RuntimeConfig;
  version: { appVersion: string; buildVersion: string };
  /** Regions that can be seen but not bet in yet. */
  preLiveStateLaunch?: {
    /** Region codes, for production and for all other environments. */
    prod: readonly string[];
    test: readonly string[];
    /** Texts by region code in upper case. */
    states: Readonly<Partial<Record<string, { message: string; betButtonMessage: string }>>>;
  };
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
