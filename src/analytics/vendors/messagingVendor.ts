/*
 * Shapes a vendor out of a set of rules, for destinations that the shell delivers to. An event
 * passes through the rules' map, which may reject or reshape it, then through optional name
 * formatting, and then goes to the shell. The follow-up hook and the console see the same name and
 * parameters that were sent.
 */
import { logEventToVendor, logUserIdToVendor, type SupportedNativeVendors } from '#/shell/vendors/nativeEventLogger';
import type { EventParameters } from '../analyticsTypes';
import { logAnalyticEventToConsole } from '../pipeline/consoleLog';
import type { Globals } from '../pipeline/globals';
import { formatSpacedStringValue } from '../pipeline/text';
import type { LoggingOptions, NativeVendors, Vendor } from './vendorContract';

interface MessagingVendorRules {
  name: NativeVendors;
  destination: SupportedNativeVendors;
  /**
   * The key of a switch, not its value: it is looked up in the options of each call.
   */
  underscores: keyof LoggingOptions;
  includeOnlyEvents: readonly string[];
  /** The event as the vendor knows it; nothing when it doesn't want it. */
  map(
    eventName: string,
    globals: Globals,
    params: EventParameters,
  ): { name: string; params: EventParameters } | undefined;
  /**
   * Gets the name after formatting, so a comparison with catalogue names must allow for that.
   */
  afterLog?(sentName: string, params: EventParameters): void;
}

/** Feedback, messaging and event routing: their libraries live in the shell and take a short list of events each. */
export function createMessagingVendor(rules: MessagingVendorRules): Vendor {
  return {
    name: rules.name,
    includeOnlyEvents: rules.includeOnlyEvents,
    log(eventName, params, globals, options, logLevel) {
      const event = rules.map(eventName, globals, params);
      // A rejected event ends here: nothing is sent, and neither afterLog nor the console hears of
      // it.
      if (!event) return;
      const sentName = options[rules.underscores] ? formatSpacedStringValue(event.name) : event.name;
      logEventToVendor(rules.destination, sentName, event.params, logLevel);
      rules.afterLog?.(sentName, event.params);
      if (options.isLogToConsoleEnabled) logAnalyticEventToConsole(rules.name, sentName, event.params);
    },
    logUserDetails({ userId, username, email }) {
      if (userId) logUserIdToVendor(rules.destination, userId, username, email);
    },
  };
}
