/*
 * Tries detection and distances on a square of one degree and three venues: one with only an
 * address point, one with only an outline, one with both.
 */
import { expect, test, vi } from 'vitest';
import { getClosestRetailLocation, getCurrentRetailLocation } from './detectVenue';
import type { RetailVenue } from './venueTypes';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
const square = [at(40, -75), at(40, -74), at(41, -74), at(41, -75)];
const venue = (id: number, rest: Partial<RetailVenue>): RetailVenue => ({
  id,
  name: `Venue ${id}`,
  address: '',
  type: 'PROD',
  ...rest,
});
/**
 * Its address point is the middle of the square, the very position tested below, yet without an
 * outline it contains nothing.
 */
const withoutOutline = venue(1, { addressCoordinates: at(40.5, -74.5) });
const first = venue(2, { polygon: square, addressCoordinates: at(40.5, -74.2) });
const second = venue(3, { polygon: square });
const venues = [withoutOutline, first, second];

test('the venue around a position: the first of overlapping ones, never one without an outline', () => {
  const successCallback = vi.fn();
  const options = { includeClosestLocation: true };
  const inside = getCurrentRetailLocation({
    coords: at(40.5, -74.5),
    retailLocations: venues,
    successCallback,
    options,
  });
  expect(inside).toMatchObject({ id: 2, latitude: 40.5, closestLocation: first, distanceToClosestLocation: 0 });
  expect(successCallback).toHaveBeenCalledWith(inside);

  const outside = getCurrentRetailLocation({ coords: at(42, -74.5), retailLocations: venues, options });
  // From 42 to 40.5 degrees on one meridian is 1.5 × 111195.08 m, about 166793 m or 103.64 miles.
  // The other address point lies further east and so farther away.
  expect(outside).toMatchObject({ id: null, closestLocation: withoutOutline, distanceToClosestLocation: 103.64 });
});

test('before the venues have loaded nobody is told anything', () => {
  const successCallback = vi.fn();
  const setLoading = vi.fn();
  // The id is null for a position outside the venues too; the callback that isn't called tells the
  // two cases apart.
  expect(getCurrentRetailLocation({ coords: at(40.5, -74.5), successCallback, setLoading })).toMatchObject({
    id: null,
  });
  expect(successCallback).not.toHaveBeenCalled();
  expect(setLoading).toHaveBeenCalledWith(false);
});

test('distances in each unit; none without an address point', () => {
  const distanceIn = (unit?: 'METERS' | 'KILOMETERS') =>
    getClosestRetailLocation(venues, at(41.5, -74.5), unit).distance;
  // One degree of latitude in miles, the default, then in kilometres and metres, each rounded to
  // two decimals.
  expect([distanceIn(), distanceIn('KILOMETERS'), distanceIn('METERS')]).toEqual([69.09, 111.2, 111195.08]);
  expect(getClosestRetailLocation([second], at(0, 0))).toEqual({ location: second, distance: Infinity });
  expect(getClosestRetailLocation([], at(0, 0))).toEqual({ location: undefined, distance: Infinity });
});
