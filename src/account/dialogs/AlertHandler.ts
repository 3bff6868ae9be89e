import { useContext } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { RegionContext } from '#/config/session/RegionContext';
import { DialogConstants as Ids } from '#/navigation/model/DialogConstants';
import { useAlert, useAlerts } from '#/navigation/dialogs/useAlerts';
import { alertWindow } from '#/shell/alertWindow';
import { permissions } from '#/shell/device/permissions';
import { setPersistedState } from '#/store/preload/persistedState';
import { GeolocationTriggerReason } from '../model/geolocationReasons';
import { triggerGeolocationThunk } from '../geolocation/geolocationThunks';
import { useSalesforceSupportListeners } from '../support/useSalesforceSupportListeners';

const locationPermissionDialogs = [
  Ids.DIALOG_ID_NATIVE_LOCATION_PERMISSION_ERROR,
  Ids.DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR,
];

/** Answers the buttons of dialogs whose senders don't stay to hear which one was pressed. */
export function AlertHandler() {
  const { store, storage, router, analytics, deviceSettings } = useDependencies();
  const { setAppRegion } = useContext(RegionContext);
  useSalesforceSupportListeners();

  const retryLocationCheck = () =>
    store.dispatch(triggerGeolocationThunk(GeolocationTriggerReason.LOCAL_ERROR, 'Alert Handler'));
  useAlert(Ids.DIALOG_ID_GEOCOMPLY_ERROR, 'positive', retryLocationCheck);
  useAlert(Ids.DIALOG_ID_GEOCOMPLY_DOWNLOAD, 'neutral', retryLocationCheck);
  useAlerts(locationPermissionDialogs, ['positive'], () => openSettings(deviceSettings.openAppSettings()));
  useAlert(Ids.DIALOG_ID_NATIVE_LOCATION_SERVICES_ERROR, 'positive', () =>
    openSettings(deviceSettings.openLocationSettings()),
  );

  useAlert(Ids.DIALOG_ID_SESSION_ERROR, 'neutral', () =>
    analytics.log(EventNames.SAW_MODAL, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: 'something_went_wrong.forced_logout',
    }),
  );
  useAlert(Ids.DIALOG_ID_LOGOUT_SUCCESS, 'positive', () => {
    setPersistedState(storage, store.getState());
    if (isNative) setAppRegion(null);
  });
  useAlert(Ids.DIALOG_ID_SESSION_TIMEOUT, 'positive', () => {
    router.router.navigate(RouteNames.LOGIN, {}, { force: true });
  });
  useAlert(Ids.DIALOG_ID_NOTIFICATION_PERMISSIONS, 'positive', handleEnableNotifications);
  return null;
}

const openSettings = (opening: Promise<void>) =>
  void opening.catch(() => alertWindow(QVLocalisedString('devicePermission.settingsFailed')));

function handleEnableNotifications() {
  permissions
    .request('android.permission.POST_NOTIFICATIONS')
    .catch((error: unknown) => console.warn('The permission to notify could not be asked for:', error));
}
