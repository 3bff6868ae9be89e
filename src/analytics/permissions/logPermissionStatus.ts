import { isIOSDevice } from '#/config/platform/platformChecks';
import { type PermissionResult, permissions } from '#/shell/device/permissions';
import { PermissionStatusEvents } from '../catalogue/eventNames';
import { logEarlyAmplitude } from '../vendors/amplitudeVendor';

const events: Record<PermissionResult, string> = {
  unavailable: PermissionStatusEvents.LOCATION_PERMISSION_UNAVAILABLE,
  denied: PermissionStatusEvents.LOCATION_PERMISSION_DENIED,
  limited: PermissionStatusEvents.LOCATION_PERMISSION_LIMITED,
  granted: PermissionStatusEvents.LOCATION_PERMISSION_GRANTED,
  blocked: PermissionStatusEvents.LOCATION_PERMISSION_BLOCKED,
};

export function getPermissionType(): string {
  return isIOSDevice ? 'ios.permission.LOCATION_WHEN_IN_USE' : 'android.permission.ACCESS_FINE_LOCATION';
}

/** Android asks the customer here when there is no decision yet. */
export async function checkPermissionStatus(): Promise<string | undefined> {
  const type = getPermissionType();
  return events[await (isIOSDevice ? permissions.check(type) : permissions.request(type))];
}

export async function logPermissionStatus(logToConsole: boolean): Promise<void> {
  try {
    const event = await checkPermissionStatus();
    if (event) logEarlyAmplitude({ event, logToConsole });
  } catch (error) {
    console.error(`Error in logPermissionStatus: ${error instanceof Error ? error.message : error}`);
  }
}
