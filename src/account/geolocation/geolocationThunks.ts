import type { Product } from '#/config/environment/product';
import { RouteNames } from '#/config/routes/routeNames';
import {
  getCurrentProduct,
  getSessionAuthToken,
  getSessionId,
  getUserId,
  isLoggedOut,
} from '#/config/session/sessionSelectors';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import type { AppThunk } from '#/store/storeTypes';
import type { Session } from '../model/managerTypes';
import { showGeolocationErrorDialogThunk } from './dialogs/showGeolocationErrorDialogThunk';
import { generateValidPluginUrl } from './generateValidPluginUrl';
import { GeolocationFailureReason, GeolocationTriggerReason } from '../model/geolocationReasons';
import { ERROR_TYPES, geolocationActions, type GeolocationError } from '../model/geolocationSlice';
import { areNews, forgetToldErrors } from './toldErrors';

/** The location service could not be set up. */
export const GEO_CONFIG_ERROR: GeolocationError = { type: 'failure', retry: true, failure: { type: 'GENERIC' } };

/** The customer waits for the outcome. */
const isAsked = (reason: GeolocationTriggerReason) =>
  reason === GeolocationTriggerReason.LOCAL_ERROR || reason === GeolocationTriggerReason.BET_FAILURE;

/** Starts one check for the current customer and product; nobody waits for it. */
export function triggerGeolocationThunk(reason: GeolocationTriggerReason, source: string): AppThunk {
  return (dispatch, getState, { geolocationManager, storage }) => {
    const state = getState();
    if (isLoggedOut(state)) return;
    if (isAsked(reason)) forgetToldErrors(storage);
    const product = getCurrentProduct(state);
    const userDetails = {
      userAuthToken: getSessionAuthToken(state) ?? '',
      sessionId: getSessionId(state) ?? '',
      userId: getUserId(state) ?? '',
    };
    geolocationManager.triggerGeolocation({ product, userDetails }, reason, source).then(
      ({ isSuccess, errorReason }) => {
        if (!isSuccess && errorReason === GeolocationFailureReason.CONFIG_FAILED) {
          dispatch(triggerGeoConfigErrorThunk(product));
        }
      },
      (error: unknown) => console.error('A location check failed to start:', String(error)),
    );
  };
}

/** A failure that comes after the customer has left the product, or has logged out, is nobody's any more. */
export function triggerGeoConfigErrorThunk(product: Product): AppThunk {
  return (dispatch, getState) => {
    const state = getState();
    if (isLoggedOut(state) || getCurrentProduct(state) !== product) return;
    dispatch(handleGeolocationErrorThunk(product, [GEO_CONFIG_ERROR]));
  };
}

/** Tells the location service of a renewed session. */
export function updateGeolocationConfigThunk({ token, sessionId }: Pick<Session, 'token' | 'sessionId'>): AppThunk {
  return (_dispatch, getState, { geolocationManager }) => {
    const state = getState();
    const userId = getUserId(state);
    if (!userId) return;
    geolocationManager
      .updateConfigSession({
        session: { sessionId, userId, userAuthToken: token },
        product: getCurrentProduct(state),
      })
      .catch((error: unknown) => console.error('The location service refused the session:', String(error)));
  };
}

/** Keeps the errors of a check. The customer hears of them at once only while looking at the app itself. */
export function handleGeolocationErrorThunk(product: Product, errors: GeolocationError[]): AppThunk {
  return (dispatch, getState, { router, storage }) => {
    const { status } = getState().appState;
    const plugin = errors.find((error) => error.type === 'failure' && error.failure.type === ERROR_TYPES.PLC_ERROR);
    dispatch(
      geolocationActions.locationErrored({
        product,
        errors,
        geolocationPlugin: {
          shouldDownloadGeolocationPlugin: plugin !== undefined,
          url: plugin?.type === 'failure' ? generateValidPluginUrl(plugin.failure.url) : '',
        },
      }),
    );
    if (status !== QVAppStateStatus.ACTIVE || router.router.getState()?.name === RouteNames.SELECT_REGION) return;
    if (areNews(storage, errors)) dispatch(showGeolocationErrorDialogThunk(errors));
  };
}
