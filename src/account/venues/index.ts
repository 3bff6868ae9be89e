/** Where the maker's retail venues are, and whether the device is in one: for screens that serve customers in a venue. */
export { getDevicePosition as getCoordinates } from '../position/devicePosition';
export { DebugMenu } from './DebugMenu';
export { getClosestRetailLocation, getCurrentRetailLocation } from './detectVenue';
export { getProviderlessRetailLocation } from './getProviderlessRetailLocation';
export { LocationDisplay } from './LocationDisplay';
export { useRetailLocationContext } from './RetailLocationContext';
export { RetailLocationContextProvider } from './RetailLocationContextProvider';
export { useIsInRetailLocation, useNativeIsInRetailLocation } from './useIsInRetailLocation';
export { DistanceUnits, Environments, LocationTypes } from './venueTypes';
