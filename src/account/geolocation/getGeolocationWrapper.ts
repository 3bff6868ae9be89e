import { safeNativeEventEmitter } from '#/shell/bridge/safeNativeEventEmitter';
import {
  geolocation,
  type GeolocationModule,
  type LocationCheck,
  type LocationVerdict,
} from '#/shell/device/geolocation';
import type { GeolocationLogger, GeolocationLoggingConfiguration, LogLevel } from './geolocationLogger';
import { pageLibrary } from './pageLibrary';

/** The location-compliance library: the shell's, or the one in a desktop browser's page. */
export interface GeolocationWrapper {
  verify(check: LocationCheck, reason: string): Promise<LocationVerdict>;
  /** Hears why the last verdict no longer holds. Returns what removes the listener. */
  onInvalidated(listener: (reason: unknown) => void): () => void;
  /** Has the library report of its own work. Returns what ends that. */
  reportTo(logger: GeolocationLogger): () => void;
}

export type LocationLibrary = GeolocationModule & ReturnType<typeof safeNativeEventEmitter>;

interface LibraryReport {
  eventName: string;
  logLevel: LogLevel;
  parameters?: Record<string, unknown>;
}

function findLibrary(): LocationLibrary | undefined {
  const module = geolocation();
  if (!module) return pageLibrary;
  return { ...safeNativeEventEmitter(module), verify: (check, reason) => module.verify(check, reason) };
}

/** Nothing in a phone's browser and on a shell without the library. */
export function getGeolocationWrapper(): GeolocationWrapper | undefined {
  const library = findLibrary();
  if (!library) return undefined;
  return {
    verify: (check, reason) => library.verify(check, reason),
    onInvalidated(listener) {
      const subscription = library.addListener<{ reason: unknown }>('LocationInvalidated', ({ reason }) =>
        listener(reason),
      );
      return () => subscription.remove();
    },
    reportTo(logger) {
      const subscriptions = [
        library.addListener<GeolocationLoggingConfiguration>('LocationLogConfigured', logger.setConfiguration),
        library.addListener<LibraryReport>('LocationLogged', ({ eventName, logLevel, parameters }) =>
          logger.log(eventName, logLevel, parameters),
        ),
      ];
      return () => subscriptions.forEach((subscription) => subscription.remove());
    },
  };
}
