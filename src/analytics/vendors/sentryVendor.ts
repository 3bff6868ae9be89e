/*
 * Leaves a trail of breadcrumbs in the error reporter, so that a later report carries what led up
 * to it. Analytics events and started views go in as two categories, 'analytics' and 'navigation',
 * both at info level. The vendor remembers how to stop its view tracking, because a navigation
 * container can be registered more than once.
 */
import { errorReporting, Severity } from '#/shell/vendors/errorReporting';
import { BET_EVENTS, EventNames, GeolocationEvents } from '../catalogue/eventNames';
import { type NavigationContainer, trackViews } from '../monitoring/trackViews';
import { type Vendor, Vendors } from './vendorContract';

const includeOnlyEvents = [
  ...Object.values(GeolocationEvents),
  EventNames.LOGIN_FAILED,
  EventNames.LOGIN_SUCCESS,
  EventNames.PLACED_ATTEMPT,
  EventNames.PLACED_FAILED,
  EventNames.PLACED_SUCCESS,
  EventNames.FIRST_PLACED_SUCCESS,
  EventNames.CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_SHOW,
  EventNames.CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_HIDE,
  EventNames.CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_FAILURE,
  EventNames.ADD_TO_BETSLIP_BLOCKED,
  EventNames.ADD_TO_BETSLIP,
  BET_EVENTS.ADD_SELECTION_TO_BETSLIP,
  EventNames.NAVIGATED_TO_LOGIN_FROM_BETSLIP,
  EventNames.SCREEN_LOAD,
  EventNames.CASHOUT_SUBMITTED,
  EventNames.CASHOUT_SUCCESS,
  EventNames.CASHOUT_FAILED,
  EventNames.CLICKED_PLAY_NOW,
  EventNames.FAILED_TO_LOAD_FEATURE_FLAGS,
  EventNames.PERIMETER_X_CAPTCHA_REQUESTED,
  EventNames.PERIMETER_X_CAPTCHA_COMPLETED,
  EventNames.EXPLORE_VIEW_TAG_INVALID,
];

/** An error report shows the steps before it. */
export function createSentryVendor(): Vendor {
  // Belongs to this one vendor and is undefined until the first container is registered.
  let stopTrackingViews: (() => void) | undefined;
  return {
    name: Vendors.Sentry,
    includeOnlyEvents,
    // The account id is taken out of the globals before they are copied into the breadcrumb; event
    // parameters are added as they come and win over globals of the same name.
    log(message, params, { qvAccountId: _account, ...globals }) {
      errorReporting.addBreadcrumb({
        message,
        level: Severity.Info,
        category: 'analytics',
        data: { ...globals, ...params },
      });
    },
    registerNativeNavigationInstrumentation(container) {
      // The former tracking has to stop before the new one starts, or both would leave breadcrumbs
      // side by side.
      stopTrackingViews?.();
      stopTrackingViews = trackViews(container as NavigationContainer, {
        startView: (_key, message) =>
          errorReporting.addBreadcrumb({ message, level: Severity.Info, category: 'navigation' }),
        stopView: () => undefined,
      });
    },
  };
}
