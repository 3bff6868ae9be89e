import { geolocation, type LocationCheck, type LocationVerdict } from '#/shell/device/geolocation';
import { safeNativeEventEmitter } from '#/shell/bridge/safeNativeEventEmitter';
import type { GeolocationLogger, GeolocationLoggingConfiguration, LogLevel } from './geolocationLogger';

/** The shell's location-compliance library. */
export interface GeolocationWrapper {
  verify(check: LocationCheck, reason: string): Promise<LocationVerdict>;
  /** Hears why the last verdict no longer holds. Returns what removes the listener. */
  onInvalidated(listener: (reason: unknown) => void): () => void;
  /** Has the library report of its own work. Returns what ends that. */
  reportTo(logger: GeolocationLogger): () => void;
}

interface LibraryReport {
  eventName: string;
  logLevel: LogLevel;
  parameters?: Record<string, unknown>;
}

/** Nothing in a plain browser and on a shell without the library. */
export function getGeolocationWrapper(): GeolocationWrapper | undefined {
  const library = geolocation();
  if (!library) return undefined;
  const events = safeNativeEventEmitter(library);
  return {
    verify: (check, reason) => library.verify(check, reason),
    onInvalidated(listener) {
      const subscription = events.addListener<{ reason: unknown }>('LocationInvalidated', ({ reason }) =>
        listener(reason),
      );
      return () => subscription.remove();
    },
    reportTo(logger) {
      const subscriptions = [
        events.addListener<GeolocationLoggingConfiguration>('LocationLogConfigured', logger.setConfiguration),
        events.addListener<LibraryReport>('LocationLogged', ({ eventName, logLevel, parameters }) =>
          logger.log(eventName, logLevel, parameters),
        ),
      ];
      return () => subscriptions.forEach((subscription) => subscription.remove());
    },
  };
}
