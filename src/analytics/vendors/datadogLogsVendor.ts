/*
 * Hands a chosen set of events to the shell's Datadog destination. Globals and the event's own
 * parameters are merged into one flat record, which goes to the shell and, when the options ask
 * for it, to the console as well. The list of names is only exposed on the vendor: log doesn't
 * consult it, so whoever calls log has to apply it first.
 */
import { logEventToVendor, SupportedNativeVendors } from '#/shell/vendors/nativeEventLogger';
import {
  AccountManagerEvents,
  BET_EVENTS,
  CasinoEvents,
  CoreEventsNamepaces,
  EventNames,
  GeolocationEvents,
  PerimeterXEvents,
} from '../catalogue/eventNames';
import { logAnalyticEventToConsole } from '../pipeline/consoleLog';
import { logDevVendors, type Vendor, Vendors } from './vendorContract';

/**
 * Whole groups are spread in, so a name added to one of them in the catalogue also reaches this
 * vendor. Single names have to be added by hand.
 */
const includeOnlyEvents = [
  ...Object.values(GeolocationEvents),
  ...Object.values(AccountManagerEvents),
  ...Object.values(PerimeterXEvents),
  ...Object.values(CasinoEvents),
  ...Object.values(CoreEventsNamepaces),
  EventNames.LOGIN_FAILED,
  EventNames.LOGIN_SUCCESS,
  EventNames.PLACED_ATTEMPT,
  EventNames.PLACED_FAILED,
  EventNames.PLACED_SUCCESS,
  EventNames.FIRST_PLACED_SUCCESS,
  EventNames.REGISTRATION_SUCCESSFUL,
  EventNames.VERIFICATION_SUCCESS,
  EventNames.FIRST_DEPOSIT_SUCCESS,
  EventNames.ADD_TO_BETSLIP_BLOCKED,
  EventNames.ADD_TO_BETSLIP,
  BET_EVENTS.ADD_SELECTION_TO_BETSLIP,
  EventNames.CASHOUT_SUBMITTED,
  EventNames.CASHOUT_SUCCESS,
  EventNames.CASHOUT_FAILED,
  EventNames.CLICKED_PLAY_NOW,
  EventNames.FAILED_TO_LOAD_FEATURE_FLAGS,
  EventNames.PLACE_BET_LEG_GENERATOR_ERROR,
  EventNames.APPEARANCE_SELECTED,
  EventNames.SESSION_ID_MISMATCH_USE_PLACE_BET,
  EventNames.BONUS_BETS_NONREDEEMABLEAMOUNT_ROUNDING_DECIMAL,
  EventNames.SUPPORT_CHAT_SUBJECT,
  EventNames.EXPLORE_VIEW_TAG_INVALID,
];

/** Operations and money, for the log-monitoring vendor. */
export function createDatadogLogsVendor(): Vendor {
  return {
    name: Vendors.DatadogLogs,
    logDev: logDevVendors.has(Vendors.DatadogLogs),
    includeOnlyEvents,
    log(eventName, eventParams, globals, options, logLevel) {
      // The event's own value wins over a global of the same name: globals with screenName 'a' and
      // parameters with screenName 'b' give 'b'.
      const params = { ...globals, ...eventParams };
      logEventToVendor(SupportedNativeVendors.Datadog, eventName, params, logLevel);
      if (options.isLogToConsoleEnabled) logAnalyticEventToConsole(Vendors.DatadogLogs, eventName, params);
    },
  };
}
