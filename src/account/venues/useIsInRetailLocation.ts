import { useState } from 'react';
import type { Position } from '#/shell/device/positionService';
import { getCurrentLocation, hasLocationPermission } from '../position/devicePosition';
import { getCurrentRetailLocation } from './detectVenue';
import { NO_POSITION } from './getProviderlessRetailLocation';
import { useRetailLocationContext } from './RetailLocationContext';
import type { DetectionOptions, OnVenueError, OnVenueResult, RetailVenueResult } from './venueTypes';

/** For a screen that knows where the device is. */
export function useIsInRetailLocation() {
  const { retailLocations } = useRetailLocationContext();
  const [location, setLocation] = useState<RetailVenueResult>();
  return {
    getRetailLocation: (coords: Position, successCallback?: OnVenueResult, options?: DetectionOptions) =>
      getCurrentRetailLocation({ coords, successCallback, retailLocations, setLocation, options }),
    getCachedRetailLocation: () => location,
    resetRetailLocation: () => setLocation(undefined),
  };
}

/** For a screen that has the device find out where it is. */
export function useNativeIsInRetailLocation() {
  const { retailLocations } = useRetailLocationContext();
  const [location, setLocation] = useState<RetailVenueResult>();
  const [isLoading, setLoading] = useState(false);

  async function getNativeRetailLocation(
    successCallback?: OnVenueResult,
    errorCallback?: OnVenueError,
    options: DetectionOptions = {},
  ): Promise<RetailVenueResult | undefined> {
    setLoading(true);
    const isAllowed = await hasLocationPermission();
    const coords = isAllowed ? await getCurrentLocation(options.cacheTime) : undefined;
    if (coords) {
      return getCurrentRetailLocation({ coords, successCallback, retailLocations, setLocation, options, setLoading });
    }
    setLocation(undefined);
    if (isAllowed) errorCallback?.(NO_POSITION);
    setLoading(false);
    return undefined;
  }

  return {
    isLoading,
    getNativeRetailLocation,
    getCachedRetailLocation: () => location,
    resetRetailLocation: () => setLocation(undefined),
  };
}
