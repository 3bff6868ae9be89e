/*
 * Tells the client which region it is in, which regions are live in its country and, in a response
 * header, whether its position lies outside the served area.
 */
import { MockService } from '#/config/environment/mockService';
import { DEFAULT_REGION, findRegionAt, LIVE_REGIONS } from './regions.ts';
import { Answer, service } from '../service.ts';

/** North America, generously. */
const isInServedCountry = (latitude: number, longitude: number) =>
  latitude > 15 && latitude < 84 && longitude > -180 && longitude < -50;

export const regionService = service(MockService.REGION_SERVICE, {
  'GET /qv-regions/region': ({ query, headers }) => {
    // The country comes from the header alone, even when a position is given, and it decides which
    // live regions are listed.
    const country = headers['x-country'] === 'CA' ? 'CA' : 'US';
    // A missing parameter becomes NaN here, so hasPosition tests the raw query values instead of
    // these numbers.
    const [latitude, longitude] = [Number(query.lat), Number(query.long)];
    // Without a position the address of the connection tells the region: here always the same one.
    const hasPosition = query.lat !== undefined && query.long !== undefined;
    // A position out of reach of the live regions gives undefined, sent as null below; it doesn't
    // fall back to the default region.
    const region = hasPosition ? findRegionAt(latitude, longitude)?.region : country === 'CA' ? 'ON' : DEFAULT_REGION;
    const isRestricted = hasPosition && !isInServedCountry(latitude, longitude);
    const body = {
      region: region ?? null,
      liveRegions: LIVE_REGIONS.filter((live) => live.country === country).map((live) => ({
        region: live.region,
        regionName: live.regionName,
        isAppUpdateRequired: false,
      })),
      appStoreUrl: 'https://play.example/store/apps/details?id=example.quorvel.sportsbook',
      clientForceAppUpdate: false,
    };
    return new Answer(body, { 'country-code-restricted': String(isRestricted) });
  },
});
