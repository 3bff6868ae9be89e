import { type Analytics, type EventParameters, LogLevel as AnalyticsLogLevel } from '#/analytics/analyticsTypes';
import { toForeignEventName } from '#/analytics/catalogue/eventNames';
import { logDevVendors, Vendors } from '#/analytics/vendors/vendorContract';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { RootState } from '#/store/storeTypes';

/** The location library's own levels. */
export const LogLevel = { Debug: 'Debug', Info: 'Info', DetailedInfo: 'DetailedInfo', Error: 'Error' } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

/** Where the library's events go. */
export interface GeolocationLoggingConfiguration {
  /** "geolocation-web" names the web's service. */
  serviceName: string;
  datadogLogsEnabled: boolean;
}

const analyticsLevels: Partial<Record<LogLevel, AnalyticsLogLevel>> = {
  [LogLevel.Debug]: AnalyticsLogLevel.DEBUG,
  [LogLevel.Error]: AnalyticsLogLevel.ERROR,
};

/** One level of keys: those of an inner record follow its own key after a dot. */
function flattenParameters(parameters: Readonly<EventParameters>, prefix = ''): EventParameters {
  const entries = Object.entries(parameters).flatMap(([key, value]) =>
    typeof value === 'object' && value !== null
      ? Object.entries(flattenParameters(value as EventParameters, `${prefix}${key}.`))
      : [[`${prefix}${key}`, value] as const],
  );
  return Object.fromEntries(entries);
}

/** Brings the location library's events to analytics or, for a native service, to the log monitoring. */
export function geolocationLogger(
  getState: () => RootState,
  { analytics, featureFlags }: { analytics: Pick<Analytics, 'log'>; featureFlags: Pick<FeatureFlags, 'get'> },
) {
  let configuration: GeolocationLoggingConfiguration | undefined;

  return {
    setConfiguration(given: GeolocationLoggingConfiguration) {
      configuration = given;
    },
    log(eventName: string, logLevel: LogLevel, parameters: Readonly<EventParameters> = {}) {
      const isDetailed = logLevel === LogLevel.DetailedInfo;
      if (isDetailed && !featureFlags.get(Flag.FERNOS_ENABLE_GEOCOMPLY_DETAILED_LOGS)) return;
      const details = flattenParameters(parameters);
      if (!configuration || configuration.serviceName === 'geolocation-web') {
        const appState = getState().appState.status;
        analytics.log(toForeignEventName(eventName), { metric: 'geo', appState, eventName, logLevel, ...details });
      } else if (configuration.datadogLogsEnabled && logDevVendors.has(Vendors.DatadogLogs)) {
        const level = analyticsLevels[logLevel] ?? AnalyticsLogLevel.INFO;
        analytics.log(toForeignEventName(eventName), { metric: 'geo', ...details }, undefined, level);
      }
    },
  };
}

export type GeolocationLogger = ReturnType<typeof geolocationLogger>;
