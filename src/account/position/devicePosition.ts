import { isAndroidDevice, isIOSDevice, isWeb } from '#/config/platform/platformChecks';
import { alertWindow } from '#/shell/alertWindow';
import { getPermissionType, permissions } from '#/shell/device/permissions';
import { type Position, positionService } from '#/shell/device/positionService';
import { systemSettings } from '#/shell/device/systemSettings';
import { openSettings } from './openSettings';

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

const isAllowed = async () => (await permissions.check(getPermissionType())) === 'granted';

async function hasPermissionOnAndroid(): Promise<boolean> {
  if (await isAllowed()) return true;
  // Android ignores a question for the precise location alone.
  const answer = await permissions.request(getPermissionType(), 'android.permission.ACCESS_COARSE_LOCATION');
  return answer === 'granted';
}

/**
 * Whether the app may read where the device is. For what the customer wants now they are asked when there is no decision
 * yet; work that they don't know of only looks.
 */
export async function hasLocationPermission(mayAsk = true): Promise<boolean> {
  if (isWeb) return false;
  try {
    if (!mayAsk) return await isAllowed();
    return await (isIOSDevice ? hasPermissionOnIOS() : hasPermissionOnAndroid());
  } catch (error) {
    // Early in a start the platform may have no window to ask in. The app starts without a position, too.
    console.warn('The location permission could not be asked for:', error instanceof Error ? error.message : '');
    return false;
  }
}

/** One request; nothing when the device can't tell. The customer may be asked to switch the location on. */
export async function getCurrentLocation(maximumAgeInMs?: number, mayAsk = true): Promise<Position | undefined> {
  try {
    return await positionService()?.getCurrentPosition({
      accuracy: isAndroidDevice ? 'high' : 'bestForNavigation',
      enableHighAccuracy: true,
      timeout: 15_000,
      maximumAge: maximumAgeInMs || 10_000,
      distanceFilter: 0,
      forceRequestLocation: mayAsk,
      forceLocationManager: false,
      showLocationDialog: mayAsk,
    });
  } catch (error) {
    console.warn('The device could not tell its position:', error instanceof Error ? error.message : '');
    return undefined;
  }
}

export async function getDevicePosition(maximumAgeInMs: number, mayAsk = true): Promise<Position | undefined> {
  return (await hasLocationPermission(mayAsk)) ? getCurrentLocation(maximumAgeInMs, mayAsk) : undefined;
}
