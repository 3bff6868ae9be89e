/*
 * Runs the steps at both ends of a customer's session. The start waits for the app to finish
 * starting, requests the wallet, checks the location and only then does the personal and analytics
 * work, asking after each of those two waits whether the session is already over. The end shows
 * the dialog, then clears the geolocation state and stops its manager.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';
import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { getH20VariantFlag, H20Variant } from '#/config/flags/variants';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { StorageKey } from '#/config/storage/storageKeys';
import { isStarting } from '#/navigation/model/appStateSlice';
import type { SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { until } from '#/store/core/until';
import { requestWallet } from '#/store/session/sessionActions';
import { triggerGeoConfigErrorThunk } from '../geolocation/geolocationThunks';
import { GeolocationFailureReason, GeolocationTriggerReason } from '../model/geolocationReasons';
import { geolocationActions } from '../model/geolocationSlice';
import type { Session, UserDetails } from '../model/managerTypes';
import { logoutDialogThunk } from './logoutDialogThunk';

/** The step after a log-in at which the customer may allow notifications. The phone asks elsewhere: nothing to do. */
const notificationPermissionsThunk = createAsyncThunk(
  'notification_permissions/notification_permissions_thunk_default',
  async () => undefined,
);

export interface UserSessionSurroundings extends Pick<
  Dependencies,
  'store' | 'featureFlags' | 'storage' | 'analytics' | 'geolocationManager'
> {
  /** Fetches the keys by which the pages know the customer. */
  personalise?(): void;
}

/** What must happen when a customer's session begins and when it ends. */
export function createUserSession(
  { store, featureFlags, storage, analytics, geolocationManager, personalise }: UserSessionSurroundings,
  updateServerTime: () => void,
) {
  // Evaluated at each session start, so a changed flag counts from the next log-in.
  const isPersonalised = () =>
    getH20VariantFlag({
      reason: H20Variant.PERSONALIZATION,
      h20MultiVariantFlag: featureFlags.get(Multivariant.GROVA_H_20_MULTIVARIANT),
    });
  const currentProduct = () => getCurrentProduct(store.getState());

  async function checkLocation({ userId }: UserDetails, { sessionId, token }: Session) {
    // Read once, so that the check and a possible error message concern the same product even if
    // the customer moves on meanwhile.
    const product = currentProduct();
    try {
      const { isSuccess, errorReason } = await geolocationManager.triggerGeolocation(
        { userDetails: { userId, sessionId, userAuthToken: token }, product },
        GeolocationTriggerReason.LOGIN,
        'initialiseAccountManager',
      );
      // Only a configuration failure is handled here; for other failed results this function does
      // nothing further.
      if (!isSuccess && errorReason === GeolocationFailureReason.CONFIG_FAILED) {
        store.dispatch(triggerGeoConfigErrorThunk(product));
      }
    } catch (error) {
      // The error goes no further, so the rest of the session start still runs when the check
      // throws.
      console.error('The first location check failed to start:', String(error));
    }
  }

  return {
    /** `isOver` tells whether the session has ended while its location was checked. */
    async onUserSessionStart(user: UserDetails, session: Session, isOver: () => boolean = () => false) {
      // A customer who is logged in again at the start sees their first page before.
      await until(store, (state) => !isStarting(state));
      // The wait may outlast the session; without this a customer who is gone would still get a
      // wallet request and a location check.
      if (isOver()) return;
      if (featureFlags.get(Flag.FERNOS_NEW_SERVER_TIME)) updateServerTime();
      store.dispatch(requestWallet(true));
      await checkLocation(user, session);
      // The location check takes time as well, and the steps below would tie a finished session to
      // this user.
      if (isOver()) return;
      if (isPersonalised()) personalise?.();
      analytics.logUserDetails(user);
      // Written once per device storage and left alone at later log-ins.
      if (!storage.getItem(StorageKey.REGISTERED_USER)) storage.setItem(StorageKey.REGISTERED_USER, 'true');
      if (featureFlags.get(Multivariant.VESKO_ENABLE_NOTIFICATION_PERMISSIONS_SCREEN)) {
        await store.dispatch(notificationPermissionsThunk());
      }
    },

    onUserSessionEnd(reason: SessionEndedReason) {
      // No fallbacks are passed, so the session's start and clock offset come from the store. Call
      // this while they are still there, or the dialog falls back to the short text.
      store.dispatch(logoutDialogThunk(featureFlags, reason));
      store.dispatch(geolocationActions.clearSession());
      geolocationManager.endSession(currentProduct());
    },
  };
}
