import type { GeolocationError } from '#/account/model/geolocationSlice';
import { nativeModule } from '../bridge/nativeModule';

export interface LocationCheck {
  product: string;
  userDetails: { userAuthToken: string; sessionId: string; userId: string };
}

/** Either a location token, or why there is none. */
export type LocationVerdict = { jwt: string } | { errors: GeolocationError[] };

export interface GeolocationModule {
  verify(check: LocationCheck, reason: string): Promise<LocationVerdict>;
}

/**
 * The location-compliance library: whether the customer may bet where the device is. Its event "LocationInvalidated"
 * carries the reason why the last verdict no longer holds. "LocationLogged" tells what the library does, and
 * "LocationLogConfigured" which service wants to know.
 */
export const geolocation = () => nativeModule<GeolocationModule>('Geolocation');
