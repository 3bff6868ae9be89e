/*
 * Supplies the rules for Segment on top of the shared messaging vendor. Globals and event
 * parameters are merged and reduced by keepPlainValues, and the result is both what the parameter
 * rules are checked against and what is sent.
 */
import { SupportedNativeVendors } from '#/shell/vendors/nativeEventLogger';
import { BET_EVENTS, EventNames } from '../catalogue/eventNames';
import { keepPlainValues } from '../pipeline/text';
import { createMessagingVendor } from './messagingVendor';
import { NativeVendors, type ParameterRules, shouldLogEvent, type Vendor } from './vendorContract';

const includeOnlyEvents = [
  EventNames.NAVIGATED_TO_LOGIN_FROM_BETSLIP,
  EventNames.REGISTRATION_FAILED,
  EventNames.REGISTRATION_ATTEMPT,
  EventNames.REGISTRATION_SUCCESSFUL,
  EventNames.OPENED_BETSLIP,
  EventNames.CLOSED_BETSLIP,
  EventNames.ADD_TO_BETSLIP,
  BET_EVENTS.ADD_SELECTION_TO_BETSLIP,
  EventNames.ADD_TO_BETSLIP_BLOCKED,
  EventNames.FIRST_DEPOSIT_ATTEMPT,
  EventNames.PLACED_ATTEMPT,
  EventNames.PLACED_FAILED,
  EventNames.REMOVED_SELECTION,
  EventNames.LOGIN_ATTEMPT,
  EventNames.LOGIN_FAILED,
  EventNames.LOGIN_SUCCESS,
  EventNames.SCREEN_LOAD,
  EventNames.NAVIGATED_TO,
];

/**
 * An event without an entry here passes untouched. One with an entry needs an exact match:
 * NAVIGATED_TO with destinationScreenName 'event' goes out, with 'events' or without the parameter
 * it doesn't.
 */
const parameterRules: ParameterRules = {
  [EventNames.SCREEN_LOAD]: { pagePath: ['/forgot-password'] },
  [EventNames.NAVIGATED_TO]: { destinationScreenName: ['event'] },
};

export { keepPlainValues as makeParamsSafeForSegment };

export function createSegmentVendor(): Vendor {
  return createMessagingVendor({
    name: NativeVendors.Segment,
    destination: SupportedNativeVendors.Segment,
    underscores: 'mapEventNameToUnderscoresSegment',
    includeOnlyEvents,
    // The order of the spreads matters: the two undefined values wipe the globals' page, and the
    // event's parameters may then set it again. A SCREEN_LOAD without its own pagePath is
    // therefore held back, even while the globals say '/forgot-password'.
    map(eventName, globals, params) {
      // The page of the event itself decides, never that of the screen.
      const safeParams = keepPlainValues({ ...globals, pageTitle: undefined, pagePath: undefined, ...params });
      return shouldLogEvent(eventName, safeParams, parameterRules)
        ? { name: eventName, params: safeParams }
        : undefined;
    },
  });
}
