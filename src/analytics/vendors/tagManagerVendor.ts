/*
 * Feeds the tag manager with events and user properties in the narrow form that it accepts.
 * Creating the vendor sets the first user properties; after that each event is merged with a few
 * globals and the current position, filtered by parameter name, converted to numbers or short
 * texts, and sent. Filtering comes before conversion, which relies on empty values being gone.
 * Where tagManager() yields nothing, the calls to it are skipped.
 */
import { Appearance } from 'react-native';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { tagManager } from '#/shell/vendors/tagManager';
import type { EventParameters } from '../analyticsTypes';
import {
  AccountManagerEvents,
  alchemerSpecificPromotionEvents,
  CoreEventsNamepaces,
  EventNames,
  GeolocationEvents,
  SalesforceEvents,
} from '../catalogue/eventNames';
import { logAnalyticEventToConsole } from '../pipeline/consoleLog';
import type { Globals } from '../pipeline/globals';
import { formatSpacedStringValue } from '../pipeline/text';
import { getPosition, type UserCoordinates } from './userCoordinates';
import { type Vendor, Vendors } from './vendorContract';

/**
 * A list of exclusions: a new catalogue name outside these groups goes to the tag manager unless
 * it is added here.
 */
const gtmExcludedEvents = [
  ...Object.values(GeolocationEvents),
  ...Object.values(AccountManagerEvents),
  ...Object.values(SalesforceEvents),
  ...Object.values(CoreEventsNamepaces),
  ...alchemerSpecificPromotionEvents,
  EventNames.IMPLY_BETS_CALLED,
  EventNames.PERIMETER_X_CAPTCHA_COMPLETED,
  EventNames.PERIMETER_X_CAPTCHA_REQUESTED,
  EventNames.PERIMETER_X_INITIALIZATION_FAILURE,
  EventNames.PERIMETER_X_INITIALIZATION_DETAIL,
  EventNames.CASINO_OPENED,
  EventNames.SESSION_ID_MISMATCH_USE_PLACE_BET,
  EventNames.BONUS_BETS_NONREDEEMABLEAMOUNT_ROUNDING_DECIMAL,
  EventNames.EXPLORE_VIEW_TAG_INVALID,
  EventNames.SOCIAL_SHARE_LINK_SHOWN,
  EventNames.PROMOS,
  EventNames.PLACE_BET_LEG_GENERATOR_ERROR,
  EventNames.OPTIMISATION,
  'inboxLoad',
  'contentCards',
  'game_exit_clicked',
  EventNames.QV_SBK_NFL_SIR_IAM_TRIGGER,
];

/** The only globals that the tag manager gets. */
export function getValidGtmGlobals(globals: Globals) {
  const { qvAccountId, loginStatus, siteVersion, balance, jurisdiction, distributionMethod, screenName } = globals;
  // The Globals type doesn't declare these two, hence the cast; they stay undefined when absent
  // and are filtered out later.
  const { pageTitle, pagePath } = globals as Globals & { pageTitle?: string; pagePath?: string };
  return {
    qvAccountId,
    loginStatus,
    pageTitle,
    siteVersion,
    balance,
    jurisdiction,
    distributionMethod,
    pagePath,
    screenName,
  };
}

const nameLimit = 40;
const textLimit = 100;

/** The library drops a whole event for one parameter name that it doesn't accept. */
function filteredProperties(params: EventParameters): EventParameters {
  // A name must start with a letter and go on with letters, digits or underscores, up to 40
  // characters: 'page_title' stays, while 'page-title', '1st' and a name of 41 characters go.
  const isAccepted = ([name, value]: [string, unknown]) =>
    value !== undefined && value !== null && /^[A-Za-z]\w*$/.test(name) && name.length <= nameLimit;
  return Object.fromEntries(Object.entries(params).filter(isAccepted));
}

/** It takes texts of limited length and numbers; lists and records go as JSON. */
function getSafeProps(params: EventParameters): EventParameters {
  // Must run on filtered parameters, as an undefined value would become the text 'undefined'. A
  // boolean true becomes 'true', and a list whose JSON has 130 characters is cut to its first 100,
  // so the result need not be parseable JSON.
  const toSafe = (value: unknown) => {
    if (typeof value === 'number') return value;
    return (typeof value === 'object' ? JSON.stringify(value) : String(value)).slice(0, textLimit);
  };
  return Object.fromEntries(Object.entries(params).map(([name, value]) => [name, toSafe(value)]));
}

interface TagManagerInput {
  appsFlyerDeviceId?: string;
  deviceId?: string;
  /** The stored choice; empty while the customer has made none. */
  theme?: string;
  oddsPreference?: string;
  /**
   * Kept as an object and asked at every event, so a position found after the start still gets in.
   */
  userCoordinates: UserCoordinates;
}

function setFirstUserProperties({ appsFlyerDeviceId, deviceId, theme, oddsPreference }: TagManagerInput) {
  // Anything but 'dark', a missing answer included, counts as light.
  const isDark = Appearance.getColorScheme() === 'dark';
  const deviceThemePreference = isDark ? SportsbookThemeMode.DARK : SportsbookThemeMode.LIGHT;
  if (appsFlyerDeviceId) tagManager()?.setUserProperties({ appsFlyerDeviceId });
  if (deviceId) tagManager()?.setUserProperties({ deviceId });
  // The device's preference goes along only when the customer has stored a choice of theme.
  if (theme) tagManager()?.setUserProperties({ theme, deviceThemePreference });
  if (oddsPreference) tagManager()?.setUserProperties({ oddsPreference });
}

export function createGTMVendor(input: TagManagerInput): Vendor {
  setFirstUserProperties(input);
  return {
    name: Vendors.GTM,
    excludeEvents: gtmExcludedEvents,
    log(eventName, eventParams, globals, options) {
      if (!eventName || eventName === EventNames.SCREEN_LOAD) return;
      // Later spreads win: the event's parameters replace globals, and the position replaces both.
      // While the position is unknown its two values are undefined, and the filter removes them.
      const params = { ...getValidGtmGlobals(globals), ...eventParams, ...getPosition(input.userCoordinates) };
      const name = formatSpacedStringValue(eventName);
      const safeParams = getSafeProps(filteredProperties(params));
      tagManager()?.logEvent(name, safeParams);
      if (options.isLogToConsoleEnabled) logAnalyticEventToConsole(Vendors.GTM, name, safeParams);
    },
    // A missing id is passed on as null, not skipped, so that the library's user is cleared.
    logUserDetails: ({ userId }) => tagManager()?.setUserId(userId ?? null),
    updateUserProperties: (properties) => tagManager()?.setUserProperties(properties),
  };
}
