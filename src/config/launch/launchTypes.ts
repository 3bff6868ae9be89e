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
