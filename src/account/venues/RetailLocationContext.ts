/*
 * Carries the venue list and its setter from the provider to the components below it.
 */
import { createContext, useContext } from 'react';
import type { RetailVenue } from './venueTypes';

interface RetailLocations {
  /** Nothing until they have loaded. */
  retailLocations?: readonly RetailVenue[];
  setRetailLocations: (retailLocations: readonly RetailVenue[]) => void;
}

export const RetailLocationContext = createContext<RetailLocations | undefined>(undefined);

/**
 * Throws outside a provider, so an undefined retailLocations means only that no list is set yet.
 */
export function useRetailLocationContext(): RetailLocations {
  const value = useContext(RetailLocationContext);
  if (!value) throw new Error('Retail venues are known only below a RetailLocationContextProvider.');
  return value;
}
