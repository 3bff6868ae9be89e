import { getCurrentLocation, hasLocationPermission } from '../position/devicePosition';
import { getCurrentRetailLocation } from './detectVenue';
import type { DetectionOptions, OnVenueError, OnVenueResult, RetailVenue, RetailVenueResult } from './venueTypes';

export const NO_POSITION = 'Could not determine current location';

/** The venue that the device is in, of a list that the caller has. */
export async function getProviderlessRetailLocation(
  retailLocations: readonly RetailVenue[] | undefined,
  options: DetectionOptions = {},
  successCallback?: OnVenueResult,
  errorCallback?: OnVenueError,
): Promise<RetailVenueResult | undefined> {
  if (!(await hasLocationPermission()) || !retailLocations?.length) return undefined;
  const coords = await getCurrentLocation(options.cacheTime);
  if (coords) return getCurrentRetailLocation({ coords, successCallback, retailLocations, options });
  errorCallback?.(NO_POSITION);
  return undefined;
}
