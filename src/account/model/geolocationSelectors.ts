import { Product } from '#/config/environment/product';
import { getCurrentProduct, selectGeolocationJWT, selectGeolocationStatus } from '#/config/session/sessionSelectors';
import { selectGeolocationErrors, selectIsGeolocationErrorRetryable } from '#/navigation/model/bannerSelectors';
import type { RootState } from '#/store/storeTypes';
import { GeolocationStatus } from './geolocationSlice';

// What lower rooms read too lives there.
export { selectGeolocationErrors, selectGeolocationJWT, selectGeolocationStatus, selectIsGeolocationErrorRetryable };

export const selectShouldDownloadGeolocationPlugin = (state: RootState) =>
  state.geolocation.geolocationPlugin.shouldDownloadGeolocationPlugin;
export const selectGeolocationPluginURL = (state: RootState) => state.geolocation.geolocationPlugin.url;

/** The customer has been located, and can't bet there in the app's region. */
export const selectIsLocationRejected = (state: RootState) =>
  selectGeolocationErrors(state).some(({ type }) => type === 'rejection');

/** "Inactive" while the state is another product's. */
export const selectProductGeolocationStatus =
  (product: Product) =>
  ({ geolocation }: RootState) =>
    geolocation.product === product ? geolocation.status : GeolocationStatus.Inactive;

/** Nothing while the state is another product's. */
export const selectInvalidationForProduct =
  (product: Product) =>
  ({ geolocation }: RootState) =>
    geolocation.product === product ? geolocation.invalidation : undefined;

const selectCasinoStatus = selectProductGeolocationStatus(Product.CASINO);

/** A location that is being renewed stays good until the new verdict. */
export const selectHasGoodLocation = (product: Product) => (state: RootState) => {
  const status = selectProductGeolocationStatus(product)(state);
  return status === GeolocationStatus.Verified || status === GeolocationStatus.Renewing;
};
export const selectIsSportsbookLocationVerified = selectHasGoodLocation(Product.SB);
/** For what is open in all products: in the casino, the casino's location counts. */
export const selectIsLocated = (state: RootState) => selectHasGoodLocation(getCurrentProduct(state))(state);

/** The empty text while there is none. */
export const selectProductGeolocationJWT =
  (product: Product) =>
  ({ geolocation }: RootState) =>
    geolocation.product === product ? geolocation.jwt : '';
export const selectCasinoGeolocationJWT = selectProductGeolocationJWT(Product.CASINO);
export const selectIsCasinoLocationVerified = (state: RootState) =>
  selectCasinoStatus(state) === GeolocationStatus.Verified;
export const selectHasCasinoLocationErrored = (state: RootState) =>
  selectCasinoStatus(state) === GeolocationStatus.Errored;
export const selectIsCasinoRenewalCheckInProgress = (state: RootState) =>
  selectCasinoStatus(state) === GeolocationStatus.Renewing;
