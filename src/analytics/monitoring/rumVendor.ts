/*
 * Starts real user monitoring and wraps it as a vendor that passes on identity, properties and
 * screens but drops events. Creation first asks whether the session is tracked, then starts the
 * library or waits for a start already under way, and only then sets the session's attributes. The
 * vendor's methods ask `getRumApi` at each call, so they do nothing while it returns none. The
 * start and the screen listener are kept at module level because they outlast a single container.
 */
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { AppConfig } from '#/config/launch/launchTypes';
import { isAndroidDevice, isIOSDevice } from '#/config/platform/platformChecks';
import { requiredSetting } from '#/config/settings/settings';
import { monitoringBridge, monitoringLibrary, type RealUserMonitoring } from '#/shell/vendors/realUserMonitoring';
import { type Vendor, Vendors } from '../vendors/vendorContract';
import { getMonitoringEnvironment, sanitizeFeatureFlag } from './monitoringEnvironment';
import { findOutIfSessionIsTracked, getRumApi } from './trackedSession';
import { type NavigationContainer, trackViews } from './trackViews';

/**
 * Also the default threshold of `useRenderTracking`, so a change here moves both limits.
 */
export const LONG_TASK_THRESHOLD_MS = 100;

function createConfiguration(config: AppConfig, featureFlags: FeatureFlags) {
  // A cookie domain whose second label is 'qa' gives 'certificationBuild-qa'; one that yields no
  // name gives 'production'. The end-to-end flag below replaces either.
  const { env } = getMonitoringEnvironment(config);
  return {
    clientToken: requiredSetting('RUM_CLIENT_TOKEN'),
    env: featureFlags.get(Flag.VORN_ENABLE_E2E_PERFORMANCE_LOGGING_TO_DATADOG) ? 'DetoxPerformanceTests' : env,
    applicationId: requiredSetting('RUM_APPLICATION_ID'),
    trackInteractions: true,
    trackResources: featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_NETWORK_TRACKING),
    trackErrors: featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_ERROR_TRACKING),
    site: 'US1',
    longTaskThresholdMs: LONG_TASK_THRESHOLD_MS,
    nativeCrashReportEnabled: false,
    sessionSamplingRate: 100,
    resourceTracingSamplingRate: 100,
    firstPartyHosts: [requiredSetting('RUM_FIRST_PARTY_HOST')],
  };
}

function getTrackedFlagAttributes(featureFlags: FeatureFlags) {
  // The lookup lowers each flag's key first, so the set must hold lower-case keys for a flag to be
  // found.
  const tracked = featureFlags.getAllTrackedFlags();
  const values = Object.entries(featureFlags.getAll())
    .filter(([key]) => tracked.has(key.toLowerCase()))
    .map(([key, value]) => sanitizeFeatureFlag(key, value));
  // Sanitizing can make two keys equal: 'a b' and 'a_b' both become 'a_b', and the later one then
  // wins.
  return Object.fromEntries(values.map(({ safeKey, safeValue }) => [safeKey, safeValue]));
}

function describeSession(monitoring: RealUserMonitoring, featureFlags: FeatureFlags) {
  const hasTrackedFlags = featureFlags.getAllTrackedFlags().size > 0;
  monitoring.setAttributes({
    debug_build: false,
    ...(hasTrackedFlags && { feature_flags: getTrackedFlagAttributes(featureFlags) }),
  });
  // Each platform has its own flag, and the flag of the other platform has no effect.
  const wantsDeviceInfo =
    (isAndroidDevice && featureFlags.get(Flag.VORN_ENABLE_ANDROID_DEVICE_INFO_DATADOG)) ||
    (isIOSDevice && featureFlags.get(Flag.VORN_ENABLE_IOS_DEVICE_INFO_DATADOG));
  if (wantsDeviceInfo) monitoringBridge()?.logDeviceInfoToDatadog();
}

/** The library starts once a run: the container of another region finds it running. */
let start: Promise<void> | undefined;
/** The screens of a former container are no longer watched once those of the next one are. */
let stopTrackingViews: (() => void) | undefined;

export type RumVendor = Vendor & { getApi: typeof getRumApi };

/** Monitoring takes no events, only identity, properties and the screens; nothing when the session is not tracked. */
export async function createDatadogRumVendor(
  config: AppConfig,
  featureFlags: FeatureFlags,
): Promise<RumVendor | undefined> {
  const monitoring = (await findOutIfSessionIsTracked()) ? monitoringLibrary() : undefined;
  if (!monitoring) return undefined;
  // The promise is stored before it is awaited, so a second call during the start waits for the
  // same one. The configuration of the first call therefore holds for the whole run.
  start ??= monitoring.initialize(createConfiguration(config, featureFlags));
  await start;
  describeSession(monitoring, featureFlags);

  return {
    name: Vendors.DatadogRum,
    log: () => undefined,
    getApi: getRumApi,
    logUserDetails: ({ userId }) => getRumApi()?.setUser({ id: userId }),
    userLoggedOut: () => getRumApi()?.setUser({}),
    updateUserProperties({ deviceId, commonId }) {
      // Leaves out what the caller did not give, so an update with only a `deviceId` sends no
      // undefined `commonId`.
      const given = Object.entries({ deviceId, commonId }).filter(([, value]) => value !== undefined);
      getRumApi()?.setAttributes(Object.fromEntries(given));
    },
    registerNativeNavigationInstrumentation(container) {
      const api = getRumApi();
      if (!api) return;
      // The old listener ends before the new one starts, so the old container's view is closed
      // before the next one opens.
      stopTrackingViews?.();
      stopTrackingViews = trackViews(container as NavigationContainer, api);
    },
  };
}
