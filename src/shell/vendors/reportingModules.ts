import type { Breadcrumb, ErrorReportingModule, Severity } from './errorReporting';
import type { NativeEventLogger } from './nativeEventLogger';
import type { TagManagerModule } from './tagManager';

/** What a vendor is told, as one record. */
export interface VendorReport {
  vendor: string;
  name: string;
  params: object;
}

type Report = (vendor: string, name: string, params?: object) => void;

interface ReportingModules {
  NativeEventLogger: NativeEventLogger;
  TagManagerAnalytics: TagManagerModule;
  ErrorReporting: ErrorReportingModule;
}

/** For a page or a shell without the vendors' libraries: their modules, which pass on all that the app tells them. */
export function createReportingModules(report: Report): ReportingModules {
  const reporter = (vendor: string) => (name: string, params?: object) => report(vendor, name, params);
  const tagManager = reporter('TagManager');
  const errors = reporter('ErrorReporting');
  return {
    NativeEventLogger: {
      logEventToVendor: (vendor, name, params) => report(vendor, name, params),
      logUserIdToVendor: (vendor, userId, username, email) => report(vendor, 'User', { userId, username, email }),
      logSportsbookRegionToVendor: (vendor, region) => report(vendor, 'Region', { region }),
      identifyAmplitude: (userProperties) => report('Amplitude', 'Identify', userProperties),
      setAmplitudeExposureEvents: (exposures) => report('Amplitude', 'Exposure', exposures),
    },
    TagManagerAnalytics: {
      setUserProperties: (properties) => tagManager('User properties', properties),
      logEvent: tagManager,
      setUserId: (userId) => tagManager('User', { userId }),
    },
    ErrorReporting: {
      setTags: (tags) => errors('Tags', tags),
      addBreadcrumb: (breadcrumb: Breadcrumb) => errors('Breadcrumb', breadcrumb),
      captureException: (description) => errors('Exception', description),
      captureMessage: (message: string, level: Severity, context: object) =>
        errors('Message', { message, level, ...context }),
      sendAppStartSpan: () => errors('App start'),
    },
  };
}
