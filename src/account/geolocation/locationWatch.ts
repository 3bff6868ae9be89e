import { distinctUntilChanged, filter, skip } from 'rxjs';
import { ageOf } from '#/config/dates/pastTime';
import { Product } from '#/config/environment/product';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import type { AppStore, RootState } from '#/store/storeTypes';
import { GeolocationTriggerReason } from '../model/geolocationReasons';
import { selectIsGeolocationErrorRetryable, selectIsSportsbookLocationVerified } from '../model/geolocationSelectors';
import { ERROR_TYPES, type GeolocationFailureType, GeolocationStatus } from '../model/geolocationSlice';

const renewalIntervalInMs = 15 * 60_000;

const recoveryReasons: Partial<Record<GeolocationFailureType, GeolocationTriggerReason>> = {
  [ERROR_TYPES.NO_LOCATION_SERVICES_ERROR]: GeolocationTriggerReason.LOCATION_SERVICES,
  [ERROR_TYPES.LOCATION_PERMISSIONS_ERROR]: GeolocationTriggerReason.LOCATION_PERMISSION,
  [ERROR_TYPES.LOCATION_REQUEST_ERROR]: GeolocationTriggerReason.PRECISE_LOCATION,
  // The customer has been away to install it.
  [ERROR_TYPES.PLC_ERROR]: GeolocationTriggerReason.LOCAL_ERROR,
};

/** Why to check again when the customer returns to the app: they may have changed the setting that was in the way. */
function findReturnReason(state: RootState, lastCheckAgeInMs: number): GeolocationTriggerReason | undefined {
  for (const error of state.geolocation.errors) {
    const reason = error.type === 'failure' && recoveryReasons[error.failure.type];
    if (reason) return reason;
  }
  // A customer who was outside the state may be back in it.
  const isWorthChecking =
    selectIsSportsbookLocationVerified(state) ||
    (state.geolocation.status === GeolocationStatus.Errored && selectIsGeolocationErrorRetryable(state));
  const isDue = lastCheckAgeInMs >= renewalIntervalInMs;
  return isDue && isWorthChecking ? GeolocationTriggerReason.FOREGROUND_PERIODIC : undefined;
}

/**
 * Keeps the sportsbook's location fresh while a customer is logged in. The other products ask for their checks
 * themselves. Returns what ends the watch.
 */
export function watchLocation(store: AppStore, checkAgain: (reason: GeolocationTriggerReason) => void) {
  let lastCheckAt = Date.now();
  const isWatched = () => getCurrentProduct(store.getState()) === Product.SB;

  function check(reason: GeolocationTriggerReason) {
    lastCheckAt = Date.now();
    checkAgain(reason);
  }

  const timer = setInterval(() => {
    const state = store.getState();
    const isActive = state.appState.status === QVAppStateStatus.ACTIVE;
    if (isWatched() && isActive && selectIsSportsbookLocationVerified(state)) check(GeolocationTriggerReason.PERIODIC);
  }, renewalIntervalInMs);

  const returns = store
    .observe(({ appState }) => appState.status)
    .pipe(
      distinctUntilChanged(),
      skip(1),
      filter((status) => status === QVAppStateStatus.ACTIVE),
    )
    .subscribe(() => {
      const reason = isWatched() && findReturnReason(store.getState(), ageOf(lastCheckAt));
      if (reason) check(reason);
    });

  return () => {
    clearInterval(timer);
    returns.unsubscribe();
  };
}
