import type { Product } from '#/config/environment/product';
import type { AnalyticsUser, EventParameters, LogLevel } from '../analyticsTypes';
import type { Globals } from '../pipeline/globals';

export const Vendors = {
  GTM: 'GTM',
  Amplitude: 'Amplitude',
  Segment: 'Segment',
  DatadogLogs: 'DatadogLogs',
  Braze: 'Braze',
  Apptentive: 'Apptentive',
  Sentry: 'Sentry',
  DatadogRum: 'DatadogRum',
  Sift: 'Sift',
  Console: 'Console',
} as const;
export type Vendors = (typeof Vendors)[keyof typeof Vendors];

/** Those that the shell delivers to. */
export const NativeVendors = {
  Amplitude: 'Amplitude',
  Apptentive: 'Apptentive',
  Braze: 'Braze',
  DatadogLogs: 'DatadogLogs',
  Segment: 'Segment',
} as const satisfies Partial<typeof Vendors>;
export type NativeVendors = (typeof NativeVendors)[keyof typeof NativeVendors];

/** The vendors that receive developers' diagnostics. */
export const logDevVendors: ReadonlySet<Vendors> = new Set([Vendors.DatadogLogs]);

export interface LoggingOptions {
  isAnalyticsLoggingEnabled: boolean;
  isAnalyticsTimeTrackingEnabled: boolean;
  isLogToConsoleEnabled: boolean;
  mapEventNameToUnderscoresApptentive: boolean;
  mapEventNameToUnderscoresBraze: boolean;
  mapEventNameToUnderscoresSegment: boolean;
}

/** One destination of events. It gets every event that its lists let through, prepared once for all vendors. */
export interface Vendor {
  name: Vendors;
  excludeEvents?: readonly string[];
  /** When it names any, the vendor gets only these. */
  includeOnlyEvents?: readonly string[];
  logDev?: boolean;
  log(
    eventName: string,
    params: EventParameters,
    globals: Globals,
    options: LoggingOptions,
    logLevel: LogLevel,
    product: Product,
    /** The name that the caller logged, before any mapping. */
    originalEventName: string,
  ): void;
  logUserDetails?(user: AnalyticsUser): void;
  userLoggedOut?(): void;
  updateUserProperties?(properties: Record<string, unknown>): void;
  registerNativeNavigationInstrumentation?(containerRef: unknown): void;
}

/** For some events: the parameters of which one must have an allowed value. */
export type ParameterRules = Record<string, Record<string, readonly unknown[]>>;

export function shouldLogEvent(eventName: string, params: EventParameters, rules: ParameterRules): boolean {
  const rule = rules[eventName];
  return !rule || Object.entries(rule).some(([name, allowed]) => name in params && allowed.includes(params[name]));
}
