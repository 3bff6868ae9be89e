/*
 * Finds the venue whose outline contains a position and, on request, the closest one by address
 * point. Outlines and address points are used apart, as a venue may have one without the other.
 * With a list loaded, the result is returned and also handed on in a fixed order: setLocation,
 * successCallback, then the end of loading.
 */
import type { Position } from '#/shell/device/positionService';
import { getDistanceInMetres, isPointInPolygon } from './geometry';
import {
  type DetectionOptions,
  DistanceUnits,
  type OnVenueResult,
  type RetailVenue,
  type RetailVenueResult,
} from './venueTypes';

/**
 * Partial, so a unit that isn't listed here, miles included, falls back to the miles factor below.
 */
const perMetre: Partial<Record<string, number>> = { [DistanceUnits.METERS]: 1, [DistanceUnits.KILOMETERS]: 0.001 };
const MILES_PER_METRE = 0.000621371;

/** Without any address point the first venue stands for the closest, infinitely far away. */
export function getClosestRetailLocation(
  retailLocations: readonly RetailVenue[] | undefined,
  position: Position,
  unit: DistanceUnits = DistanceUnits.MILES,
): { location?: RetailVenue; distance?: number } {
  // No list gives no distance at all, unlike an empty one, which gives Infinity.
  if (!retailLocations) return {};
  let location = retailLocations[0];
  let metres = Infinity;
  for (const venue of retailLocations) {
    if (!venue.addressCoordinates) continue;
    const distance = getDistanceInMetres(position, venue.addressCoordinates);
    // Strictly less, so the earlier of two equally close venues stays.
    if (distance < metres) [location, metres] = [venue, distance];
  }
  // Converted first, then rounded to two decimals: 111195.08 m × 0.000621371 × 100 is about
  // 6909.34, which rounds to 6909 and gives 69.09 miles. Infinity stays Infinity.
  return { location, distance: Math.round(metres * (perMetre[unit] ?? MILES_PER_METRE) * 100) / 100 };
}

const nowhere = {
  id: null,
  name: null,
  abbreviation: null,
  launchDate: null,
  address: null,
  addressCoordinates: null,
  polygon: null,
};

interface Detection {
  coords: Position;
  successCallback?: OnVenueResult;
  /** Nothing until the venues have loaded. */
  retailLocations?: readonly RetailVenue[];
  /** Remembers the result. */
  setLocation?: OnVenueResult;
  options?: DetectionOptions;
  setLoading?: (isLoading: boolean) => void;
}

/** Which venue the position is in; of overlapping ones the first of the list. */
export function getCurrentRetailLocation({
  coords,
  successCallback,
  retailLocations,
  setLocation,
  options: { includeClosestLocation = false, distanceUnit } = {},
  setLoading,
}: Detection): RetailVenueResult {
  const { latitude, longitude } = coords;
  // Spread after the venue or the empty fields, so the result bears the position and time of this
  // detection.
  const place = { latitude, longitude, timestamp: new Date().toISOString() };

  function detect(venues: readonly RetailVenue[]): RetailVenueResult {
    const venue = venues.find(({ polygon }) => polygon && isPointInPolygon(coords, polygon));
    if (!venue) {
      const closest = includeClosestLocation ? getClosestRetailLocation(venues, coords, distanceUnit) : {};
      return {
        ...nowhere,
        ...place,
        closestLocation: closest.location,
        distanceToClosestLocation: closest.distance,
      };
    }
    // Being inside counts as distance 0, even if another venue's address point is nearer.
    return {
      ...venue,
      ...place,
      ...(includeClosestLocation && { closestLocation: venue, distanceToClosestLocation: 0 }),
    };
  }

  // Without a list there is no answer yet: neither setLocation nor successCallback is called, only
  // the loading ends.
  if (!retailLocations) {
    setLoading?.(false);
    return { ...nowhere, ...place };
  }
  const result = detect(retailLocations);
  setLocation?.(result);
  successCallback?.(result);
  setLoading?.(false);
  return result;
}
