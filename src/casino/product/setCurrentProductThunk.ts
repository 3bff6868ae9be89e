/*
 * Switches the app's current product and, for a logged-in customer, clears the old location
 * dialogs and starts a new location check. The reason for the check is looked up from the pair of
 * old and new product. The old product is therefore read before the switch, and the check is
 * dispatched after it.
 */
import { GeolocationTriggerReason } from '#/account/model/geolocationReasons';
import { triggerGeolocationThunk } from '#/account/geolocation/geolocationThunks';
import { Product } from '#/config/environment/product';
import { getCurrentProduct, isLoggedIn } from '#/config/session/sessionSelectors';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { alertActions } from '#/navigation/model/alertSlice';
import { GeoComplyDialogs } from '#/navigation/model/DialogConstants';
import type { AppThunk } from '#/store/storeTypes';

/**
 * Partial, so a product may lack an entry; `getTriggerReason` then falls back to a reason for
 * unknown products.
 */
type ReasonsByProduct = Partial<Record<Product, GeolocationTriggerReason>>;
const launches: ReasonsByProduct = {
  CASINO: GeolocationTriggerReason.CASINO_LOBBY_LAUNCH,
  RACING: GeolocationTriggerReason.RACING_LAUNCH,
};
const returns: ReasonsByProduct = {
  CASINO: GeolocationTriggerReason.RETURN_FROM_CASINO,
  RACING: GeolocationTriggerReason.RETURN_FROM_RACING,
};

/** The product that is left decides, unless it is the sportsbook. */
function getTriggerReason(from: Product, to: Product): GeolocationTriggerReason {
  // SB to CASINO gives the casino launch, CASINO to SB the return from the casino. CASINO to
  // RACING also counts as a return from the casino, because `launches` is consulted only on the
  // way out of the sportsbook.
  if (from === Product.SB) return launches[to] ?? GeolocationTriggerReason.UNKNOWN_PRODUCT_LAUNCH;
  return returns[from] ?? GeolocationTriggerReason.RETURN_FROM_UKNOWN_PRODUCT;
}

/** The one way into another product and back. Each asks anew whether its customer may play where they are. */
export function setCurrentProductThunk(product: Product): AppThunk {
  return (dispatch, getState) => {
    const state = getState();
    const formerProduct = getCurrentProduct(state);
    // Setting the same product again does nothing, so it neither closes dialogs nor repeats the
    // check.
    if (formerProduct === product) return;
    // Comes before the check, which isn't handed a product and has to find the new one in the
    // store.
    dispatch(appStateActions.setCurrentProduct(product));
    if (!isLoggedIn(state)) return;
    // Removed before the check starts, so a dialog that the new check opens isn't swept away with
    // the old ones.
    dispatch(alertActions.alertRemoveIds(GeoComplyDialogs));
    dispatch(triggerGeolocationThunk(getTriggerReason(formerProduct, product), 'Set Current Product'));
  };
}
