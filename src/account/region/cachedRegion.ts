import AsyncStorage from '@react-native-async-storage/async-storage';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { logEarlyAmplitude } from '#/analytics';
import { isRegionCode } from '#/config/environment/regions';

const REGION_KEY = 'cachedRegion';
const IS_LIVE_KEY = 'isCachedRegionLive';
/** Where the customer was located when they said that they are in the cached region. */
const CORRECTED_KEY = 'correctedRegion';
/** "false" switches the feature off on this device. */
const SWITCH_KEY = 'isCachedRegionEnabled';

/** Where the customer played last. It is read before the app's own storage exists. */
export const cachedRegionManager = () => ({
  getIsCachedRegionEnabled: async () => (await AsyncStorage.getItem(SWITCH_KEY)) !== 'false',
  getCachedRegion: async () => {
    const text = await AsyncStorage.getItem(REGION_KEY);
    return isRegionCode(text) ? text : null;
  },
  getIsCachedRegionLive: async () => (await AsyncStorage.getItem(IS_LIVE_KEY)) === 'true',
  setCachedRegion: async ({ cachedRegion }: { cachedRegion: string | null }) => {
    if (cachedRegion === null) await AsyncStorage.removeItem(REGION_KEY);
    else await AsyncStorage.setItem(REGION_KEY, cachedRegion);
  },
  setIsCachedRegionLive: ({ isLive }: { isLive: boolean }) => AsyncStorage.setItem(IS_LIVE_KEY, String(isLive)),
  getCorrectedRegion: () => AsyncStorage.getItem(CORRECTED_KEY),
  setCorrectedRegion: (region: string | null) =>
    region === null ? AsyncStorage.removeItem(CORRECTED_KEY) : AsyncStorage.setItem(CORRECTED_KEY, region),
});

interface RegionToCache {
  userRegion: string | null;
  isLiveRegion: boolean;
  logToConsole?: boolean;
}

/** Nobody waits for the device: the next start asks again anyway. */
function writeBehind(...writes: Promise<void>[]) {
  Promise.all(writes).catch((error: unknown) => console.warn('The region could not be kept:', error));
}

export function setCacheRegionWithAnalytics(
  { userRegion, isLiveRegion, logToConsole = false }: RegionToCache,
  cache = cachedRegionManager(),
) {
  const params = { cachedRegion: String(userRegion) };
  logEarlyAmplitude({ event: EventNames.REGION_CACHED, params, logToConsole });
  writeBehind(
    cache.setCachedRegion({ cachedRegion: userRegion }),
    cache.setIsCachedRegionLive({ isLive: isLiveRegion }),
  );
}

interface ChosenRegion {
  region: string;
  /** Where they were located. */
  gpsRegion: string | null;
  logToConsole?: boolean;
}

/** The customer has said where they are. */
export function keepChosenRegion({ region, gpsRegion, logToConsole }: ChosenRegion) {
  setCacheRegionWithAnalytics({ userRegion: region, isLiveRegion: true, logToConsole });
  writeBehind(cachedRegionManager().setCorrectedRegion(gpsRegion));
}

/**
 * Where the customer is whose connection is located in `region`. Many are located in another state, such as those of
 * companies: what the customer has said to that once holds for as long as nothing else speaks against it.
 */
export async function correctRegionOfConnection(region: string | null): Promise<string | null> {
  const cache = cachedRegionManager();
  const correctedRegion = await cache.getCorrectedRegion().catch(() => null);
  return region !== null && region === correctedRegion ? (await readCache(cache)).cachedRegion : region;
}

interface ResolvedRegion extends RegionToCache {
  /** Writes the region whatever was cached, and asks nothing. */
  forceUpdateCache?: boolean;
}

/** What the device can't read counts as nothing stored: the app starts all the same. */
async function readCache(cache: ReturnType<typeof cachedRegionManager>) {
  const isEnabled = await cache.getIsCachedRegionEnabled().catch(() => false);
  if (!isEnabled) return { isEnabled, cachedRegion: null, wasLive: false };
  return {
    isEnabled,
    cachedRegion: await cache.getCachedRegion().catch(() => null),
    wasLive: await cache.getIsCachedRegionLive().catch(() => false),
  };
}

/** Where the app can start before anybody has said where the customer is. */
export async function getLastLiveRegion(): Promise<string | null> {
  const { cachedRegion, wasLive } = await readCache(cachedRegionManager());
  return wasLive ? cachedRegion : null;
}

/** Remembers the region. A customer who has travelled from one live region to another is asked first. */
export async function manageCachedRegion(
  { userRegion, isLiveRegion, forceUpdateCache = false, logToConsole = false }: ResolvedRegion,
  cache = cachedRegionManager(),
) {
  const { isEnabled: isCachedRegionEnabled, cachedRegion, wasLive } = await readCache(cache);

  const hasTravelled = Boolean(cachedRegion) && wasLive && isLiveRegion && cachedRegion !== userRegion;
  const willShowModal = hasTravelled && !forceUpdateCache;

  if (cachedRegion === userRegion) {
    const params = { cachedRegion: String(cachedRegion), userRegion: String(userRegion) };
    logEarlyAmplitude({ event: EventNames.CACHED_REGION_MATCHED_QV_REGION, params, logToConsole });
  }

  if (cachedRegion !== userRegion) writeBehind(cache.setCorrectedRegion(null));

  const isFirst = cachedRegion === null && userRegion !== null;
  const isRenewal = cachedRegion !== null && (forceUpdateCache || (userRegion !== null && !willShowModal));
  if (isFirst || isRenewal) setCacheRegionWithAnalytics({ userRegion, isLiveRegion, logToConsole }, cache);

  return {
    previousCachedRegion: cachedRegion,
    wasPreviousCachedRegionLive: wasLive,
    willShowModal,
    isCachedRegionEnabled,
  };
}
