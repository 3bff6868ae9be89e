/*
 * Turns the casino's geolocation state into messages for a casino view. Status and invalidation
 * are selected together, and useTellWhenChanged hands them over at first and after each change in
 * their content.
 */
import { selectInvalidationForProduct, selectProductGeolocationStatus } from '#/account/model/geolocationSelectors';
import { GeolocationStatus } from '#/account/model/geolocationSlice';
import { Product } from '#/config/environment/product';
import type { RootState } from '#/store/storeTypes';
import { CasinoActions } from './casinoActions';
import type { BridgeHandler } from './createBridgeHandler';
import { useTellWhenChanged } from './useTellWhenChanged';

const selectStatus = selectProductGeolocationStatus(Product.CASINO);
const selectInvalidation = selectInvalidationForProduct(Product.CASINO);
/**
 * The object is new on every call, so it depends on the dequal comparison in useTellWhenChanged;
 * compared by identity it would count as changed each time.
 */
const selectLocation = (state: RootState) => ({ status: selectStatus(state), invalidation: selectInvalidation(state) });

/** Has a casino view stop play while the customer's location is not known, and go on afterwards. */
export function useHandleShowHideGeoModalBridge(send: BridgeHandler) {
  useTellWhenChanged(selectLocation, ({ status, invalidation }) => {
    // A status matches one of these lines at most, and one that matches none sends nothing.
    if (status === GeolocationStatus.Renewing) send(CasinoActions.showGeocomplyModal());
    if (status === GeolocationStatus.Verified) send(CasinoActions.hideGeocomplyModal());
    if (status === GeolocationStatus.Invalidated) send(CasinoActions.geolocationInvalidated({ invalidation }));
  });
}
