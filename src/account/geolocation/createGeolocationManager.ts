import { getCurrentProduct } from '#/config/session/sessionSelectors';
import type { Product } from '#/config/environment/product';
import { geolocation, type LocationVerdict } from '#/shell/geolocation';
import type { AppStore } from '#/store/storeTypes';
import type { GeolocationManager } from '../managerTypes';
import { GeolocationFailureReason } from './geolocationReasons';
import { geolocationActions, GeolocationStatus } from './geolocationSlice';
import { handleGeolocationErrorThunk } from './geolocationThunks';

interface Surroundings {
  store: AppStore;
  wrapper?: ReturnType<typeof geolocation>;
}

const failed = (errorReason: GeolocationFailureReason) => ({ isSuccess: false, errorReason });

/** Runs the location checks and reports them to the store. */
export function createGeolocationManager({ store, wrapper = geolocation() }: Surroundings): GeolocationManager {
  /** Counts the sessions that ended: an answer of an earlier one is no longer anybody's. */
  let endedSessions = 0;

  const isCurrent = (product: Product) => getCurrentProduct(store.getState()) === product;

  function reportStart(product: Product) {
    const { status, product: known } = store.getState().geolocation;
    const isKnownGood = status === GeolocationStatus.Verified || status === GeolocationStatus.Renewing;
    store.dispatch(geolocationActions.locationInProgress({ product, renewal: known === product && isKnownGood }));
  }

  function reportVerdict(product: Product, verdict: LocationVerdict) {
    if ('jwt' in verdict) store.dispatch(geolocationActions.locationPassed({ product, jwt: verdict.jwt }));
    else store.dispatch(handleGeolocationErrorThunk(product, verdict.errors));
  }

  return {
    async triggerGeolocation(check, reason) {
      const { product } = check;
      const session = endedSessions;
      if (!wrapper) return failed(GeolocationFailureReason.CONFIG_FAILED);
      if (isCurrent(product)) reportStart(product);
      let verdict: LocationVerdict;
      try {
        verdict = await wrapper.verify(check, reason);
      } catch {
        return failed(GeolocationFailureReason.CONFIG_FAILED);
      }
      if (session === endedSessions && isCurrent(product)) reportVerdict(product, verdict);
      return 'jwt' in verdict ? { isSuccess: true } : failed(GeolocationFailureReason.LOCATION_FAILED);
    },
    async updateConfigSession() {},
    endSession() {
      endedSessions += 1;
    },
  };
}
