import { guardedModule } from '../bridge/guardedModule';

/** The destinations whose libraries the shell owns. */
export const SupportedNativeVendors = {
  Apptentive: 'Apptentive',
  Braze: 'Braze',
  Segment: 'Segment',
  Datadog: 'Datadog',
  Amplitude: 'Amplitude',
} as const;
export type SupportedNativeVendors = (typeof SupportedNativeVendors)[keyof typeof SupportedNativeVendors];

export interface NativeEventLogger {
  logEventToVendor(vendor: string, eventName: string, params: object, logLevel: number): void;
  logUserIdToVendor(vendor: string, userId: string, username: string, email: string): void;
  logSportsbookRegionToVendor(vendor: string, region: string): void;
  identifyAmplitude(userProperties: object): void;
  setAmplitudeExposureEvents(exposures: readonly object[]): void;
}

const logger = () => guardedModule<NativeEventLogger>('NativeEventLogger');

// Messages to the shell: sent and forgotten.
export function logEventToVendor(vendor: SupportedNativeVendors, eventName: string, params: object, logLevel: number) {
  logger()?.logEventToVendor(vendor, eventName, params, logLevel);
}

export function logUserIdToVendor(vendor: SupportedNativeVendors, userId: string, username = '', email = '') {
  logger()?.logUserIdToVendor(vendor, userId, username, email);
}

export function logSportsbookRegionToVendor(vendor: SupportedNativeVendors, region: string) {
  logger()?.logSportsbookRegionToVendor(vendor, region);
}

/** Properties that are absent are not set. */
export function identifyAmplitude(userProperties: object) {
  logger()?.identifyAmplitude(userProperties);
}

export function setAmplitudeExposureEvents(exposures: readonly object[]) {
  logger()?.setAmplitudeExposureEvents(exposures);
}
