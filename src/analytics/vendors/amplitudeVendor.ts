import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { isNative, userPlatform } from '#/config/platform/platformChecks';
import type { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import {
  identifyAmplitude,
  logEventToVendor,
  logUserIdToVendor,
  setAmplitudeExposureEvents,
  SupportedNativeVendors,
} from '#/shell/vendors/nativeEventLogger';
import { type EventParameters, LogLevel } from '../analyticsTypes';
import {
  AccountManagerEvents,
  alchemerSpecificPromotionEvents,
  AmplitudeExperimentDatadogEvents,
  CoreEventsNamepaces,
  EventNames,
  GeolocationEvents,
  PerimeterXEvents,
  SalesforceEvents,
} from '../catalogue/eventNames';
import { logAnalyticEventToConsole } from '../pipeline/consoleLog';
import { toTitleCase } from '../pipeline/text';
import {
  type AmplitudeUser,
  appProperties,
  getValidAmplitudeGlobals,
  mapAmplitudeUserProperties,
  sitePlatforms,
  siteVersions,
} from './amplitudeProperties';
import { getPosition, type UserCoordinates } from './userCoordinates';
import { type Vendor, Vendors } from './vendorContract';

export const amplitudeExcludedEvents = [
  ...Object.values(AmplitudeExperimentDatadogEvents),
  ...Object.values(GeolocationEvents),
  ...Object.values(AccountManagerEvents),
  ...Object.values(PerimeterXEvents),
  ...Object.values(SalesforceEvents),
  ...alchemerSpecificPromotionEvents,
  CoreEventsNamepaces.AccountSessionLibrary,
  EventNames.IMPLY_BETS_CALLED,
  EventNames.EXPLORE_VIEW_TAG_INVALID,
  EventNames.SOCIAL_SHARE_LINK_SHOWN,
  EventNames.SESSION_ID_MISMATCH_USE_PLACE_BET,
  EventNames.PROMOS,
  EventNames.PLACE_BET_LEG_GENERATOR_ERROR,
  EventNames.OPTIMISATION,
  EventNames.SCREEN_LOAD,
  'inboxLoad',
  'contentCards',
  'game_exit_clicked',
  EventNames.QV_SBK_NFL_SIR_IAM_TRIGGER,
];

/** A navigation is a clicked link here. */
export function mapEventAndParams(event: string, params: EventParameters) {
  if (event !== EventNames.NAVIGATED_TO) return { event, params };
  const { eventLabel, destinationScreenName, ...others } = params;
  return {
    event: EventNames.NAVIGATION_LINK_CLICKED,
    params: { eventLabel, linkText: eventLabel, linkUrl: destinationScreenName, ...others },
  };
}

const withTitleCaseKeys = (params: EventParameters): EventParameters =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [toTitleCase(name), value]));

const destination = SupportedNativeVendors.Amplitude;

interface AmplitudeInput {
  region: string;
  gpsRegion: string | null;
  oddsPreference: OddsDisplayType;
  theme: SportsbookThemeMode;
  userCoordinates: UserCoordinates;
}

export function createAmplitudeVendor({
  region,
  gpsRegion,
  oddsPreference,
  theme,
  userCoordinates,
}: AmplitudeInput): Vendor {
  identifyAmplitude(mapAmplitudeUserProperties({ location: region, gpsRegion, oddsPreference, theme }));
  return {
    name: Vendors.Amplitude,
    excludeEvents: amplitudeExcludedEvents,
    log(eventName, { tabActive: _tab, ...eventParams }, globals, options, logLevel, product, originalEventName) {
      // Web pages log to this vendor themselves, but for the native biometric log-in.
      if (originalEventName === EventNames.AW_EVENTS && eventParams.module !== 'biometric_login') return;
      const { latitude, longitude } = getPosition(userCoordinates);
      const { event, params } = mapEventAndParams(eventName, eventParams);
      const properties = {
        ...getValidAmplitudeGlobals(globals, product),
        ...withTitleCaseKeys(params),
        Latitude: latitude,
        Longitude: longitude,
      };
      logEventToVendor(destination, event, properties, logLevel);
      if (options.isLogToConsoleEnabled) logAnalyticEventToConsole(Vendors.Amplitude, event, properties);
    },
    logUserDetails({ userId, username, email }) {
      if (userId) logUserIdToVendor(destination, userId, username, email);
    },
    updateUserProperties: (properties) => identifyAmplitude(mapAmplitudeUserProperties(properties as AmplitudeUser)),
  };
}

/** The experiments that a customer has seen; the vendor counts them by these records. */
export function sendAmplitudeManualExposureEvents(exposures: readonly object[], featureFlags: FeatureFlags) {
  if (featureFlags.get(Flag.ANALYTICS_LOGGING_ENABLED)) setAmplitudeExposureEvents(exposures);
}

/** No sessions are recorded. */
export function initializeAmplitudeSessionReplay(_input: unknown) {}

interface EarlyEvent {
  event: string;
  params?: EventParameters;
  logToConsole: boolean;
}

/** For start-up, before the analytics service exists: no exclusion, flag or global applies. */
export function logEarlyAmplitude({ event, params = {}, logToConsole }: EarlyEvent) {
  const properties = {
    ...(isNative && appProperties),
    Product: 'sportsbook_lobby',
    'Site Version': siteVersions[userPlatform],
    'Site Platform': sitePlatforms[userPlatform],
    'Login Status': 'logged_out',
    ...withTitleCaseKeys(params),
  };
  logEventToVendor(destination, event, properties, LogLevel.INFO);
  if (logToConsole) logAnalyticEventToConsole(Vendors.Amplitude, event, properties);
}
