import { LocationTypes, type RetailVenue } from './venueTypes';

type Corner = readonly [latitude: number, longitude: number];

function testVenue(id: number, name: string, address: string, middle: Corner, corners: readonly Corner[]): RetailVenue {
  const toPosition = ([latitude, longitude]: Corner) => ({ latitude, longitude });
  return {
    id,
    name,
    abbreviation: null,
    launchDate: null,
    address,
    addressCoordinates: toPosition(middle),
    polygon: corners.map(toPosition),
    type: LocationTypes.DEV,
  };
}

/** Places at which developers and testers can stand. */
export const testLocations: readonly RetailVenue[] = [
  testVenue(
    1001,
    'Test Office',
    '1 Test Plaza, Jersey City, NJ',
    [40.7162, -74.0335],
    [
      [40.7157, -74.0341],
      [40.7157, -74.0329],
      [40.7167, -74.0329],
      [40.7167, -74.0341],
    ],
  ),
  testVenue(
    1002,
    'Test Car Park',
    '',
    [39.9512, -75.1663],
    [
      [39.9507, -75.167],
      [39.9506, -75.1657],
      [39.9513, -75.1654],
      [39.9518, -75.1661],
      [39.9516, -75.1671],
    ],
  ),
  testVenue(
    1003,
    'Test Arena',
    '3 Practice Road, Denver, CO',
    [39.7487, -105.0077],
    [
      [39.748, -105.0083],
      [39.748, -105.0071],
      [39.7487, -105.0067],
      [39.7494, -105.0071],
      [39.7494, -105.0083],
      [39.7487, -105.0087],
    ],
  ),
  testVenue(
    1004,
    'Test Field',
    '',
    [36.1627, -86.7816],
    [
      [36.162, -86.7822],
      [36.162, -86.781],
      [36.1625, -86.7806],
      [36.1631, -86.7808],
      [36.1635, -86.7815],
      [36.1632, -86.7823],
      [36.1626, -86.7826],
    ],
  ),
];
