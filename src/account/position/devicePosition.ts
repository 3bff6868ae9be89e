import { isAndroidDevice, isIOSDevice, isWeb } from '#/config/platform/platformChecks';
import { alertWindow } from '#/shell/alertWindow';
import { DeviceInfo } from '#/shell/device/deviceInfo';
import { permissions } from '#/shell/device/permissions';
import { type Position, positionService } from '#/shell/device/positionService';
import { systemSettings } from '#/shell/device/systemSettings';
import { openSettings } from './openSettings';

const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
/** From this version of Android on, an app asks at run time. */
const FIRST_API_LEVEL_THAT_ASKS = 23;

function offerSettings() {
  const { turnOn, goToSettings, withoutLocation } = QVLocalisedString('devicePermission');
  const open = () => openSettings(systemSettings.openAppSettings());
  alertWindow(turnOn, '', [{ text: goToSettings, onPress: open }, { text: withoutLocation }]);
}

async function hasPermissionOnIOS(): Promise<boolean> {
  const answer = await positionService()?.requestAuthorization('whenInUse');
  if (answer === 'denied') alertWindow(QVLocalisedString('devicePermission.denied'));
  if (answer === 'disabled') offerSettings();
  return answer === 'granted';
}

async function hasPermissionOnAndroid(): Promise<boolean> {
  if (DeviceInfo.getApiLevel() < FIRST_API_LEVEL_THAT_ASKS) return true;
  if ((await permissions.check(FINE_LOCATION)) === 'granted') return true;
  return (await permissions.request(FINE_LOCATION)) === 'granted';
}

/** Whether the app may read where the device is. The customer is asked when there is no decision yet. */
export async function hasLocationPermission(): Promise<boolean> {
  if (isWeb) return false;
  try {
    return await (isIOSDevice ? hasPermissionOnIOS() : hasPermissionOnAndroid());
  } catch (error) {
    // Early in a start the platform may have no window to ask in. The app starts without a position, too.
    console.warn('The location permission could not be asked for:', error instanceof Error ? error.message : '');
    return false;
  }
}

/** One request; nothing when the device can't tell. */
export async function getCurrentLocation(maximumAgeInMs?: number): Promise<Position | undefined> {
  try {
    return await positionService()?.getCurrentPosition({
      accuracy: isAndroidDevice ? 'high' : 'bestForNavigation',
      enableHighAccuracy: true,
      timeout: 15_000,
      maximumAge: maximumAgeInMs || 10_000,
      distanceFilter: 0,
      forceRequestLocation: true,
      forceLocationManager: false,
      showLocationDialog: true,
    });
  } catch (error) {
    console.warn('The device could not tell its position:', error instanceof Error ? error.message : '');
    return undefined;
  }
}

export async function getDevicePosition(maximumAgeInMs: number): Promise<Position | undefined> {
  return (await hasLocationPermission()) ? getCurrentLocation(maximumAgeInMs) : undefined;
}
