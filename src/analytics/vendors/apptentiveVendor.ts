import { RouteNames } from '#/config/routes/routeNames';
import {
  logSportsbookRegionToVendor,
  logUserIdToVendor,
  SupportedNativeVendors,
} from '#/shell/vendors/nativeEventLogger';
import type { EventParameters } from '../analyticsTypes';
import { OBP_SOURCE } from '../bets/betVocabulary';
import { alchemerSpecificPromotionEvents, BET_EVENTS, EventNames } from '../catalogue/eventNames';
import { createMessagingVendor } from './messagingVendor';
import { NativeVendors, type Vendor } from './vendorContract';

const includeOnlyEvents = [
  EventNames.WITHDRAWAL_SUCCESS,
  EventNames.DEPOSIT_SUCCESS,
  EventNames.LOGIN_SUCCESS,
  EventNames.NAVIGATED_TO,
  BET_EVENTS.BET_SUCCESS,
  EventNames.BET_ERROR,
  EventNames.OPENED_BETSLIP,
  EventNames.CLOSED_BETSLIP,
  EventNames.FIRST_APP_LAUNCH_IN_STATE,
  EventNames.LAUNCH_IN_STATE,
  EventNames.SEARCH_OPENED,
  EventNames.CASINO_OPENED,
  EventNames.PLACED_SUCCESS,
  EventNames.EDIT_SELECTIONS_MARKET_UPDATED,
  EventNames.EDITABLE_SELECTIONS_PAGE_VIEWED,
  EventNames.EDITABLE_BETTING_OPPORTUNITIES_PAGE_VIEWED,
  EventNames.ZIB_CLOSED,
  EventNames.ZIB_OPENED,
  ...alchemerSpecificPromotionEvents,
];

/** Surveys hang on a few navigations, each under a name of its own; the others are not sent. */
function nameNavigation({ destinationScreenName, eventLabel }: EventParameters): string | undefined {
  if (destinationScreenName === RouteNames.HOME) return 'home_tapped';
  if (destinationScreenName === RouteNames.ALL_SPORTS) return 'all_sports_tapped';
  if (eventLabel === 'on_tv') return 'navigated_to_tv';
  return eventLabel === 'wenna' ? 'wenna_opened' : undefined;
}

function mapName(eventName: string, params: EventParameters): string | undefined {
  if (eventName === EventNames.NAVIGATED_TO) return nameNavigation(params);
  const isBetBuilder = params.module === OBP_SOURCE.BETSLIP || params.module === OBP_SOURCE.FAST_BET;
  return eventName === BET_EVENTS.BET_SUCCESS && isBetBuilder ? 'obp_bet_success' : eventName;
}

const launchEvents: string[] = [EventNames.LAUNCH_IN_STATE, EventNames.FIRST_APP_LAUNCH_IN_STATE];
const destination = SupportedNativeVendors.Apptentive;

export function createApptentiveVendor(): Vendor {
  return {
    ...createMessagingVendor({
      name: NativeVendors.Apptentive,
      destination,
      underscores: 'mapEventNameToUnderscoresApptentive',
      includeOnlyEvents,
      map(eventName, globals, eventParams) {
        const params = { ...globals, ...eventParams };
        const name = mapName(eventName, params);
        return name ? { name, params } : undefined;
      },
      afterLog(sentName, { jurisdiction }) {
        if (launchEvents.includes(sentName) && jurisdiction) {
          logSportsbookRegionToVendor(destination, String(jurisdiction));
        }
      },
    }),
    // Surveys are answered without a name.
    logUserDetails: ({ userId = '' } = {}) => logUserIdToVendor(destination, userId),
  };
}
