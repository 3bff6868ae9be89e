import { SupportedNativeVendors } from '#/shell/vendors/nativeEventLogger';
import type { EventParameters } from '../analyticsTypes';
import { BET_EVENTS, EventNames } from '../catalogue/eventNames';
import { keepPlainValues } from '../pipeline/text';
import { createMessagingVendor } from './messagingVendor';
import { NativeVendors, type ParameterRules, shouldLogEvent, type Vendor } from './vendorContract';

const includeOnlyEvents = [
  EventNames.ADD_TO_BETSLIP,
  BET_EVENTS.ADD_SELECTION_TO_BETSLIP,
  BET_EVENTS.BET_SUCCESS,
  EventNames.BET_ERROR,
  BET_EVENTS.FIRST_BET_SUCCESS,
  BET_EVENTS.SELECTION_SUCCESS,
  EventNames.WITHDRAWAL_SUCCESS,
  EventNames.WITHDRAWAL_FAILED,
  EventNames.LOGIN_SUCCESS,
  EventNames.DEPOSIT_FAILED,
  EventNames.VERIFICATION_SUCCESS,
  EventNames.VERIFICATION_FAILED,
  EventNames.NAVIGATED_TO,
  EventNames.CLICKED_SHARE,
  EventNames.FIRST_APP_LAUNCH_IN_STATE,
  EventNames.SEARCH_OPENED,
  EventNames.QV_PRO_ELIGIBLE,
  EventNames.QV_PRO_OPTED_IN,
  EventNames.PROMO_OPT_IN_SUCCESSFUL,
  EventNames.NEW_APP_VERSION_FIRST_ENTER_MY_BETS,
  EventNames.KELVORA_OPENED,
  EventNames.QV_SBK_NFL_SIR_IAM_TRIGGER,
];

/** The campaigns of this vendor know some events by older names. */
const vendorNames: Record<string, string> = {
  [EventNames.WITHDRAWAL_SUCCESS]: 'withdraw_approved',
  [EventNames.VERIFICATION_SUCCESS]: 'successful_verification',
};

export const brazeEventsAndParamsMapper: ParameterRules = {
  [EventNames.NAVIGATED_TO]: { destinationScreenName: ['refer'] },
  [EventNames.ADD_TO_BETSLIP]: { screenName: ['/live?tab=the-pulse'] },
};

export function mapEventAndParamsForBraze(eventName: string, params: EventParameters) {
  const { withdrawalAmount, ...others } = keepPlainValues(params);
  return {
    mappedEventName: vendorNames[eventName] ?? eventName,
    safeParams: withdrawalAmount === undefined ? others : { ...others, withdrawAmount: withdrawalAmount },
  };
}

export function createBrazeVendor(): Vendor {
  return createMessagingVendor({
    name: NativeVendors.Braze,
    destination: SupportedNativeVendors.Braze,
    underscores: 'mapEventNameToUnderscoresBraze',
    includeOnlyEvents,
    map(eventName, globals, params) {
      const { mappedEventName, safeParams } = mapEventAndParamsForBraze(eventName, { ...globals, ...params });
      const isWanted = shouldLogEvent(eventName, safeParams, brazeEventsAndParamsMapper);
      return isWanted ? { name: mappedEventName, params: safeParams } : undefined;
    },
  });
}
