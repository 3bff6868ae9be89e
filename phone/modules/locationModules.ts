/*
 * Answers the app's questions about location from the state of the simulated device. Permission,
 * position and betting verdict are all read from `device.value` at the moment of the call, so a
 * change made in between counts at once. Granting a permission changes that same state. A passed
 * check is remembered until the conditions for it change, and their loss is then told to the app.
 */
import type { LocationCheck, LocationVerdict } from '#/shell/device/geolocation';
import type { PermissionResult } from '#/shell/device/permissions';
import type { Position } from '#/shell/device/positionService';
import { accept, refuse } from '../../backend/world/locationVerdicts.ts';
import type { DeviceState } from './device.ts';
import { findPosition } from './places.ts';
import { eventSource, type NativeModuleTable, type ShellContext } from './shellContext.ts';

const preciseLocation = 'android.permission.ACCESS_FINE_LOCATION';
const roughLocation = 'android.permission.ACCESS_COARSE_LOCATION';
const mayLocate = ({ locationPermission }: DeviceState) => ['granted', 'limited'].includes(locationPermission);

/**
 * The order decides which failure is told: with the service off and the permission blocked, the
 * service is named. "limited" has to come before `mayLocate`, which would let it through.
 */
function findVerdict(device: DeviceState, { userDetails }: LocationCheck): LocationVerdict {
  const failure = (type: 'NO_LOCATION_SERVICES_ERROR' | 'LOCATION_PERMISSIONS_ERROR' | 'LOCATION_REQUEST_ERROR') => ({
    errors: [{ type: 'failure' as const, retry: true, failure: { type } }],
  });
  if (!device.isLocationServiceOn) return failure('NO_LOCATION_SERVICES_ERROR');
  if (device.locationPermission === 'limited') return failure('LOCATION_REQUEST_ERROR');
  if (!mayLocate(device)) return failure('LOCATION_PERMISSIONS_ERROR');
  return device.place === 'inside' ? accept(userDetails.sessionId) : refuse();
}

/** Where the phone is, whether the app may know it, and whether the customer may bet there. */
export function createLocationModules({
  device,
  alertWindows,
  launchProperties,
  emit,
}: ShellContext): NativeModuleTable {
  const check = async (type: string): Promise<PermissionResult> => {
    const { locationPermission } = device.value;
    if (type !== preciseLocation) return 'granted';
    // "refused once" is known only in here; the app hears "denied", which lets it ask again.
    return locationPermission === 'refused once' ? 'denied' : locationPermission;
  };

  async function request(types: readonly string[]): Promise<PermissionResult> {
    const [type = ''] = types;
    // Only the first type is judged. Any type but the precise one counts as granted, so no window
    // opens for it.
    const isOpen = (await check(type)) === 'denied';
    // Android 12 ignores a question for the precise location alone.
    if (!isOpen || !types.includes(roughLocation)) return check(type);
    // The first refusal leads from "denied" to "refused once", the second from there to "blocked",
    // after which no window opens any more.
    const refusal = device.value.locationPermission === 'refused once' ? 'blocked' : 'refused once';
    // Makes the app count as in the background while the question is open; the change after the
    // answer brings it back.
    device.change({ isCovered: true });
    const question = 'Allow Sportsbook to access this device’s location?';
    const answer = await alertWindows.ask(question, '', ['Don’t allow', 'While using the app']);
    device.change({ isCovered: false, locationPermission: answer === 1 ? 'granted' : refusal });
    return check(type);
  }

  let hasPassed = false;
  device
    .changesOf((state) => state.place === 'inside' && mayLocate(state) && state.isLocationServiceOn)
    .subscribe((isGood) => {
      if (hasPassed && !isGood) emit('LocationInvalidated', { reason: 'The phone has moved' });
      // Cleared by a change in either direction: after a return to a good place, only a new
      // `verify` arms the event again.
      hasPassed = false;
    });

  return {
    Permissions: { check, request },
    PositionService: {
      async getCurrentPosition(): Promise<Position> {
        if (!device.value.isLocationServiceOn) throw new Error('Location services are off');
        if (!mayLocate(device.value)) throw new Error('The app may not know the location');
        return findPosition(device.value.place, launchProperties.region);
      },
      requestAuthorization: async () => (mayLocate(device.value) ? 'granted' : 'denied'),
    },
    Geolocation: {
      ...eventSource,
      async verify(location: LocationCheck, reason: string): Promise<LocationVerdict> {
        emit('LocationLogged', { eventName: 'Location Check', logLevel: 'DetailedInfo', parameters: { reason } });
        const verdict = findVerdict(device.value, location);
        hasPassed = 'jwt' in verdict;
        return verdict;
      },
    },
  };
}
