import { geolocation, type LocationCheck, type LocationVerdict } from '#/shell/device/geolocation';
import { safeNativeEventEmitter } from '#/shell/bridge/safeNativeEventEmitter';

/** The shell's location-compliance library. */
export interface GeolocationWrapper {
  verify(check: LocationCheck, reason: string): Promise<LocationVerdict>;
  /** Hears why the last verdict no longer holds. Returns what removes the listener. */
  onInvalidated(listener: (reason: unknown) => void): () => void;
}

/** Nothing in a plain browser and on a shell without the library. */
export function getGeolocationWrapper(): GeolocationWrapper | undefined {
  const library = geolocation();
  if (!library) return undefined;
  return {
    verify: (check, reason) => library.verify(check, reason),
    onInvalidated(listener) {
      const subscription = safeNativeEventEmitter(library).addListener<{ reason: unknown }>(
        'LocationInvalidated',
        ({ reason }) => listener(reason),
      );
      return () => subscription.remove();
    },
  };
}
