/*
 * Holds the last known position in memory and renews it in the background. A read returns what the
 * closure holds and, if that is too old, starts a refresh whose result later reads will see.
 */
import type { UserCoordinates } from '#/analytics/vendors/userCoordinates';
import { ageOf } from '#/config/dates/pastTime';
import type { Position } from '#/shell/device/positionService';
import { getDevicePosition } from './devicePosition';

/**
 * Passed to `getPosition` as the greatest age, in milliseconds, that a position may have.
 */
const COORDINATES_TIMEOUT_MS = 30_000;
const MAX_RETRY_COUNT = 2;
const DEFAULT_LOCATION_REFRESH_MS = 900_000;
const DEFAULT_COORDINATES = { latitude: '', longitude: '' };

/**
 * Analytics events carry the device's position, if the customer has allowed it for something else: a read answers at once
 * with the last one and never waits.
 */
export function createUserCoordinates(getPosition = getDevicePosition): UserCoordinates {
  let entry: { coordinates?: Position; timestamp: number; retryCount: number } = {
    timestamp: Date.now(),
    retryCount: 0,
  };
  // Reads that come during a request start no second one, so a slow device counts as one failure.
  let isRunning = false;

  async function setUserCoordinates() {
    if (isRunning) return;
    isRunning = true;
    let coordinates: Position | undefined;
    try {
      coordinates = await getPosition(COORDINATES_TIMEOUT_MS, false);
    } catch (error) {
      console.warn('Failed to get user coordinates:', error);
    }
    // Failures keep the old coordinates. The first two also keep the old timestamp, so an aged
    // entry is tried again at the next read; the third, with `retryCount` at 2, renews it and so
    // pauses the attempts.
    if (coordinates) entry = { coordinates, timestamp: Date.now(), retryCount: 0 };
    else if (entry.retryCount >= MAX_RETRY_COUNT) entry = { ...entry, timestamp: Date.now(), retryCount: 0 };
    else entry = { ...entry, retryCount: entry.retryCount + 1 };
    isRunning = false;
  }

  void setUserCoordinates();
  return {
    getUserCoordinates(maximumAgeInMs: number = DEFAULT_LOCATION_REFRESH_MS) {
      if (ageOf(entry.timestamp) > maximumAgeInMs) void setUserCoordinates();
      return entry.coordinates ?? DEFAULT_COORDINATES;
    },
  };
}
