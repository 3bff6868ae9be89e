/*
 * Serves a fixed list of three retail venues, each with its coordinates and a square outline
 * computed around them.
 */
import { MockService } from '#/config/environment/mockService';
import { service } from '../service.ts';

/** A square of about 200 metres around its middle. */
function venue(id: number, name: string, address: string, latitude: number, longitude: number) {
  // Signs for north and east, going round the square from the south-west corner by way of the
  // south-east, so that consecutive corners share a side and the outline doesn't cross itself.
  const corners = [
    [-1, -1],
    [-1, 1],
    [1, 1],
    [1, -1],
  ] as const;
  // Both offsets come to about 100 metres: a degree of longitude is shorter than one of latitude
  // at around 40 degrees north, so the eastward number is larger.
  return {
    id,
    name,
    abbreviation: null,
    launchDate: '2024-03-01',
    address,
    addressCoordinates: { latitude, longitude },
    polygon: corners.map(([north, east]) => ({
      latitude: latitude + north * 0.0009,
      longitude: longitude + east * 0.0012,
    })),
    type: 'PROD',
  };
}

export const retailVenuesService = service(MockService.RETAIL_VENUES, {
  'GET /otr/retailLocations/all': () => [
    venue(1, 'Harbor Street Lounge', '12 Harbor Street, Trenton, NJ', 40.2171, -74.7429),
    venue(2, 'Capitol Sports Hall', '400 State Street, Albany, NY', 42.6526, -73.7562),
    venue(3, 'Riverside Racetrack', '9 River Road, Harrisburg, PA', 40.2732, -76.8867),
  ],
});
