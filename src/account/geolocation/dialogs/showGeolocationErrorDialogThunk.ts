/*
 * Turns location errors into dialogs and queues them in the order of the errors. buildDialog picks
 * a special dialog for the failures that have one and the general error dialog for the rest.
 */
import { isNative } from '#/config/platform/platformChecks';
import { alertActions, type DialogConfig } from '#/navigation/model/alertSlice';
import type { AppThunk } from '#/store/storeTypes';
import { buildGeoComplyErrorDialog } from './buildGeoComplyErrorDialog';
import { LocationErrorType } from './LocationErrorType';
import { generateValidPluginUrl } from '../generateValidPluginUrl';
import { selectGeolocationErrors } from '../../model/geolocationSelectors';
import { ERROR_TYPES, type GeolocationError, type GeolocationFailureType } from '../../model/geolocationSlice';
import { buildDownloadDialog } from './buildDownloadDialog';
import { buildNativeLocationErrorDialog } from './buildNativeLocationErrorDialog';
import { buildUnsupportedOSDialog } from './buildUnsupportedOSDialog';

/** Failures that the customer can mend in the device's settings. */
const settingByFailure: Partial<Record<GeolocationFailureType, LocationErrorType>> = {
  [ERROR_TYPES.NO_LOCATION_SERVICES_ERROR]: LocationErrorType.LOCATION_SERVICES,
  [ERROR_TYPES.LOCATION_PERMISSIONS_ERROR]: LocationErrorType.LOCATION_PERMISSIONS,
  [ERROR_TYPES.LOCATION_REQUEST_ERROR]: LocationErrorType.LOCATION_PRECISE,
};

/**
 * Takes the whole list beside the single error because the general dialog carries all errors, not
 * just its own.
 */
function buildDialog(error: GeolocationError, errors: readonly GeolocationError[]): DialogConfig {
  if (error.type === 'failure') {
    const { type, url } = error.failure;
    if (type === ERROR_TYPES.PLC_ERROR) return buildDownloadDialog(generateValidPluginUrl(url));
    if (type === ERROR_TYPES.OS_ERROR) return buildUnsupportedOSDialog();
    // A type without an entry gives undefined and goes on to the general dialog, and so does a
    // type with an entry outside the native app.
    const setting = settingByFailure[type];
    if (isNative && setting) return buildNativeLocationErrorDialog(setting);
  }
  // One error that can't be retried is enough to set the flag: retry values of true and false give
  // true.
  return buildGeoComplyErrorDialog(
    errors,
    errors.some(({ retry }) => !retry),
  );
}

/** Says why the location could not be verified and what helps: one dialog for each error, by default of the stored ones. */
export function showGeolocationErrorDialogThunk(given?: readonly GeolocationError[]): AppThunk {
  return (dispatch, getState) => {
    // Only a missing list falls back to the store; an empty one shows nothing.
    const errors = given ?? selectGeolocationErrors(getState());
    for (const error of errors) dispatch(alertActions.showAlert(buildDialog(error, errors)));
  };
}
