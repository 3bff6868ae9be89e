import { isMobileWeb, isWeb } from '#/config/platform/platformChecks';
import { answerInTime } from '#/shell/bridge/answerInTime';
import type { GeolocationModule } from '#/shell/device/geolocation';
import { loadScript } from '#/shell/webPages/loadScript';
import type { LocationLibrary } from './getGeolocationWrapper';

/** The site's own server passes it on from the location service. */
const SCRIPT = '/location-compliance.js';
const LONGEST_LOADING_IN_MS = 20_000;

/** The location service's module in the page, which its script puts there. */
const findModule = () => (globalThis as { LocationCompliance?: GeolocationModule }).LocationCompliance;

let loading: Promise<void> | undefined;

/** A script that could not be loaded is asked for anew by the next check. */
async function loadModule(): Promise<GeolocationModule> {
  if (!findModule()) {
    loading ??= loadScript(SCRIPT).finally(() => (loading = undefined));
    await answerInTime(loading, LONGEST_LOADING_IN_MS);
  }
  const module = findModule();
  if (!module) throw new Error('The page has no location service');
  return module;
}

/** Does in a desktop browser what the shell's library does in the app. Phone browsers are sent to the app. */
export const pageLibrary: LocationLibrary | undefined =
  isWeb && !isMobileWeb && 'document' in globalThis
    ? {
        verify: async (check, reason) => (await loadModule()).verify(check, reason),
        // They come through the window, so that nobody has to wait for the module to hear them.
        addListener(eventName, listener) {
          const hear = ({ detail }: Event & { detail?: unknown }) => listener(detail as never);
          globalThis.addEventListener(eventName, hear);
          return { remove: () => globalThis.removeEventListener(eventName, hear) };
        },
      }
    : undefined;
