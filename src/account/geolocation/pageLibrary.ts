import type { LocationLibrary } from './getGeolocationWrapper';

/** The app's shell has a library of its own. */
export const pageLibrary: LocationLibrary | undefined = undefined;
