import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useAlert, useAlerts } from '#/navigation/dialogs/useAlerts';
import { DialogConstants as Ids } from '#/navigation/model/DialogConstants';
import { GeolocationTriggerReason } from '../../model/geolocationReasons';
import { hasLocationPermission } from '../../position/devicePosition';
import { openSettings } from '../../position/openSettings';
import { triggerGeolocationThunk } from '../geolocationThunks';

const locationPermissionDialogs = [
  Ids.DIALOG_ID_NATIVE_LOCATION_PERMISSION_ERROR,
  Ids.DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR,
];

/** What the buttons of location dialogs do: check again, or open the phone's settings. */
export function useLocationDialogAnswers() {
  const { store, deviceSettings } = useDependencies();
  const retryLocationCheck = () =>
    store.dispatch(triggerGeolocationThunk(GeolocationTriggerReason.LOCAL_ERROR, 'Alert Handler'));
  /** A press in the phone's own window is easier than its settings. On return the location is checked again. */
  const allowLocation = async () => (await hasLocationPermission()) || openSettings(deviceSettings.openAppSettings());
  useAlert(Ids.DIALOG_ID_GEOCOMPLY_ERROR, 'positive', retryLocationCheck);
  useAlert(Ids.DIALOG_ID_GEOCOMPLY_DOWNLOAD, 'neutral', retryLocationCheck);
  useAlerts(locationPermissionDialogs, ['positive'], () => void allowLocation());
  useAlert(Ids.DIALOG_ID_NATIVE_LOCATION_SERVICES_ERROR, 'positive', () =>
    openSettings(deviceSettings.openLocationSettings()),
  );
}
