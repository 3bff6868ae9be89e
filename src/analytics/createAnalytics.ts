/*
 * Builds the list of vendors once and returns the service that hands each call on to them. A
 * logged event passes the switch in `createLog`, is prepared once from the container's present
 * state, and then goes to the receivers one after another. Diagnostics take the same path, but
 * only to the vendors named in `logDevVendors`. Identity calls skip both the switch and the
 * preparation and go straight to the vendors that implement them. Both logs and the screen
 * parameter methods share one `ScreenParams`.
 */
import type { Dependencies } from '#/app/dependencies';
import { Product } from '#/config/environment/product';
import { Flag } from '#/config/flags/flag';
import { isNative } from '#/config/platform/platformChecks';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { optionalSetting } from '#/config/settings/settings';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import { THEME_STORAGE_KEY } from '#/config/theme/sportsbook';
import { getCurrentOddsDisplayType } from '#/store/preload/getCurrentOddsDisplayType';
import { type Analytics, LogLevel } from './analyticsTypes';
import { createLog, type FanOut, withoutFailing } from './pipeline/createLog';
import { getDeviceId } from './pipeline/globals';
import { prepareAnalyticsData } from './pipeline/prepareAnalyticsData';
import { processVendorForEvent } from './pipeline/processVendorForEvent';
import { ScreenParams } from './pipeline/screenParams';
import { createApptentiveVendor } from './vendors/apptentiveVendor';
import { createBrazeVendor } from './vendors/brazeVendor';
import { createLogVendor } from './vendors/consoleVendor';
import { createDatadogLogsVendor } from './vendors/datadogLogsVendor';
import { createSegmentVendor } from './vendors/segmentVendor';
import { createSentryVendor } from './vendors/sentryVendor';
import { createSiftVendor } from './vendors/siftVendor';
import { createGTMVendor } from './vendors/tagManagerVendor';
import type { UserCoordinates } from './vendors/userCoordinates';
import { type LoggingOptions, logDevVendors, type Vendor } from './vendors/vendorContract';

interface AnalyticsInput {
  /** Asked again at every event, so that members added to the container later are seen. */
  dependencies: () => Dependencies;
  /**
   * Handed to the tag manager vendor alone.
   */
  userCoordinates: UserCoordinates;
  /**
   * Placed at the end of the list, so they are told after the built-in vendors. One whose name is
   * in `logDevVendors` receives diagnostics too.
   */
  additionalAnalyticsVendors?: Vendor[];
}

/**
 * Runs once for each service, so the flags that add a vendor are read only here: switching one
 * later neither adds nor removes a vendor.
 */
function createVendors({ dependencies, userCoordinates, additionalAnalyticsVendors = [] }: AnalyticsInput): Vendor[] {
  // Flags, config and storage must already be in the container at this point. The store need not
  // be, since events cope without it.
  const { featureFlags, config, storage } = dependencies();
  // The order of this array is the order in which vendors receive events and identity calls.
  return [
    createGTMVendor({
      appsFlyerDeviceId: config.runtimeConfig.appsFlyerDeviceId,
      deviceId: getDeviceId(),
      theme: storage.getItem(THEME_STORAGE_KEY),
      oddsPreference: getCurrentOddsDisplayType(storage),
      userCoordinates,
    }),
    createLogVendor(),
    createSentryVendor(),
    ...(isNative ? [createApptentiveVendor(), createBrazeVendor(), createSegmentVendor()] : []),
    ...(featureFlags.get(Flag.ENABLE_SIFT) ? [createSiftVendor()] : []),
    ...(featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_EVENT_TRACKING) ? [createDatadogLogsVendor()] : []),
    ...additionalAnalyticsVendors,
  ];
}

/**
 * A snapshot taken when the service is built; a flag that changes afterwards does not alter these
 * options.
 */
function readOptions({ featureFlags }: Dependencies): LoggingOptions {
  // Only the exact string 'true' turns this on; 'TRUE', '1' or a missing setting leave it off. The
  // one answer serves all three vendors below.
  const hasUnderscores = optionalSetting('UNDERSCORE_EVENT_NAMES') === 'true';
  return {
    isAnalyticsLoggingEnabled: featureFlags.get(Flag.ANALYTICS_LOGGING_ENABLED),
    isAnalyticsTimeTrackingEnabled: featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_NETWORK_TRACKING),
    isLogToConsoleEnabled: featureFlags.get(Flag.ANALYTICS_LOGGING_TO_CONSOLE),
    mapEventNameToUnderscoresApptentive: hasUnderscores,
    mapEventNameToUnderscoresBraze: hasUnderscores,
    mapEventNameToUnderscoresSegment: hasUnderscores,
  };
}

/** The one analytics service of a container: events, diagnostics and identity fan out to the vendors from here. */
export function analytics(input: AnalyticsInput): Analytics {
  const { dependencies } = input;
  const vendors = createVendors(input);
  // Chosen by name, so these are the same vendor objects that receive ordinary events.
  const devVendors = vendors.filter(({ name }) => logDevVendors.has(name));
  const options = readOptions(dependencies());
  const screenParams = new ScreenParams();

  const fanOutTo =
    (receivers: Vendor[]): FanOut =>
    (eventName, payload, level) => {
      // Read at the event and not when the service is built, because the container may have gained
      // members since.
      const { router } = dependencies();
      const commonId = ({ storage }: Dependencies) => getGeneratedDeviceId(storage);
      // Prepared once for all receivers, outside the guard around each vendor: a failure here
      // costs every receiver the event, and the guard in `createLog` catches it.
      const event = prepareAnalyticsData(eventName, payload, dependencies, router, screenParams, commonId);
      // What happens while the container is being built has no store yet.
      const state = event.dep.store?.getState();
      const product = state ? getCurrentProduct(state) : Product.SB;
      for (const vendor of receivers) {
        // Each vendor has its own guard, so one that throws does not keep the event from those
        // after it.
        withoutFailing(eventName, () => processVendorForEvent(vendor, eventName, event, options, level, product));
      }
    };

  /** Diagnostics go to the log-monitoring vendor whatever its list of events says. */
  const logToDevelopers = createLog(
    options,
    fanOutTo(devVendors.map((vendor) => ({ ...vendor, includeOnlyEvents: [] }))),
  );

  // `member` only labels the error message. The callbacks use optional calls, so a vendor without
  // the method is passed over.
  const tellVendors = (member: string, tell: (vendor: Vendor) => void) => {
    for (const vendor of vendors) withoutFailing(member, () => tell(vendor));
  };

  return {
    log: createLog(options, fanOutTo(vendors)),
    // The `undefined` fills the options parameter, which `createLog` ignores, so that the level
    // lands in fourth place.
    logDev: (eventName, payload, level = LogLevel.INFO) => logToDevelopers(eventName, payload, undefined, level),
    setScreenParams: (key, value, routeId) => screenParams.set(key, value, routeId),
    // Looks up the route that is current when this is called, which may differ from the `routeId`
    // a value was set under.
    getCurrentScreenParams: (key) => screenParams.get(dependencies().router.idForCurrentRoute())[key],
    logUserDetails: (user) => tellVendors('logUserDetails', (vendor) => vendor.logUserDetails?.(user)),
    userLoggedOut: () => tellVendors('userLoggedOut', (vendor) => vendor.userLoggedOut?.()),
    updateUserProperties: (properties) =>
      tellVendors('updateUserProperties', (vendor) => vendor.updateUserProperties?.(properties)),
    registerNativeNavigationInstrumentation: (containerRef) =>
      tellVendors('registerNativeNavigationInstrumentation', (vendor) =>
        vendor.registerNativeNavigationInstrumentation?.(containerRef),
      ),
    onRender: () => undefined,
  };
}
