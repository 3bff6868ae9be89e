/*
 * Loads the venues, from the prop or else by a request, and shares them and their setter through
 * the context. Outside PROD it puts the test venues in front and adds a developer menu item for
 * the debug menu, which edits the same list.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { addDeveloperMenuItem } from '#/shell/developerMenu';
import { DebugMenu } from './DebugMenu';
import { fetchRetailLocations } from './fetchRetailLocations';
import { RetailLocationContext } from './RetailLocationContext';
import { testLocations } from './testLocations';
import { Environments, type RetailVenue } from './venueTypes';

interface RetailLocationContextProviderProps {
  environment: Environments;
  /** Spares the request for the venues. */
  retailLocations?: readonly RetailVenue[];
  children: ReactNode;
}

/** Tells all that is below it where the retail venues are. */
export function RetailLocationContextProvider({
  environment,
  retailLocations: givenLocations,
  children,
}: RetailLocationContextProviderProps) {
  const [retailLocations, setRetailLocations] = useState<readonly RetailVenue[]>();
  const [isMenuVisible, setIsMenuVisible] = useState(false);
  const isTestable = environment !== Environments.PROD;

  useEffect(() => {
    // Adopting a list runs this effect again, and so does each edit from the debug menu; this
    // check keeps both from starting another load.
    if (retailLocations) return undefined;
    const adopt = (venues: readonly RetailVenue[]) =>
      setRetailLocations(isTestable ? [...testLocations, ...venues] : venues);
    // A given list that is empty counts as none and leads to the request.
    if (givenLocations?.length) {
      adopt(givenLocations);
      return undefined;
    }
    // Turned off on unmounting or when a dependency changes, so a late answer can't overwrite
    // newer state.
    let isCurrent = true;
    fetchRetailLocations(environment).then(
      (venues) => isCurrent && adopt(venues),
      (error: unknown) => {
        console.warn('Locations Error', error instanceof Error ? error.message : '');
        // An empty list counts as loaded: the service isn't asked again.
        if (isCurrent) setRetailLocations([]);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [environment, givenLocations, isTestable, retailLocations]);

  useEffect(() => {
    if (isTestable) addDeveloperMenuItem('Qv-Geofencing Test Locations', () => setIsMenuVisible(true));
  }, [environment, isTestable]);

  return (
    <RetailLocationContext value={{ retailLocations, setRetailLocations }}>
      {children}
      {isTestable && <DebugMenu isVisible={isMenuVisible} onClose={() => setIsMenuVisible(false)} />}
    </RetailLocationContext>
  );
}
