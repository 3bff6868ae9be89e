/*
 * Checks the location permission without asking for it and logs the matching event through
 * `logEarlyAmplitude`. `checkPermissionStatus` turns the result into an event name, and
 * `logPermissionStatus` sends it.
 */
import { getPermissionType, type PermissionResult, permissions } from '#/shell/device/permissions';
import { PermissionStatusEvents } from '../catalogue/eventNames';
import { logEarlyAmplitude } from '../vendors/amplitudeVendor';

/**
 * The `Record` type demands an entry for each permission result, so a new result does not compile
 * until it has an event.
 */
const events: Record<PermissionResult, string> = {
  unavailable: PermissionStatusEvents.LOCATION_PERMISSION_UNAVAILABLE,
  denied: PermissionStatusEvents.LOCATION_PERMISSION_DENIED,
  limited: PermissionStatusEvents.LOCATION_PERMISSION_LIMITED,
  granted: PermissionStatusEvents.LOCATION_PERMISSION_GRANTED,
  blocked: PermissionStatusEvents.LOCATION_PERMISSION_BLOCKED,
};

/** Only looks: the customer is asked when the app needs to know where they are. */
export async function checkPermissionStatus(): Promise<string | undefined> {
  return events[await permissions.check(getPermissionType())];
}

export async function logPermissionStatus(logToConsole: boolean): Promise<void> {
  try {
    // Awaited inside the `try`, so a failed check is written to the console and does not reject
    // the caller's promise.
    const event = await checkPermissionStatus();
    if (event) logEarlyAmplitude({ event, logToConsole });
  } catch (error) {
    console.error(`Error in logPermissionStatus: ${error instanceof Error ? error.message : error}`);
  }
}
