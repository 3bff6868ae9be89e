import { HostType } from '#/config/environment/hostTypes';
import type { UserGeolocation } from '#/services/customer/customerMethods';
import { HeaderName } from '#/services/http/headerNames';
import { Refusal } from '../../refusal.ts';
import { LIVE_REGIONS } from '../regions/regions.ts';
import { regionOf, requireRegion, service } from '../service.ts';

/** The market areas are numbered from here, in the order of the regions. */
const firstMarketArea = 501;

export const streamingLocationService = service(HostType.BVP_API, {
  /** Where the connection comes from: here always the customer's region. */
  'GET /userGeolocation': (call): UserGeolocation => {
    requireRegion(call);
    if (!call.headers[HeaderName.UNIQUE_ID]) throw new Refusal(400, 'The device is missing.');
    const region = regionOf(call);
    const index = LIVE_REGIONS.findIndex((live) => live.region === region);
    return {
      countryCode: LIVE_REGIONS[index]?.country ?? 'US',
      ...(index >= 0 && { subDivisionCode: region, dmaId: firstMarketArea + index }),
    };
  },
});
