import { trackTimeSpent } from '#/config/launch/configAnalytics';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { MultivariantPayloads } from '../multivariant';
import type { ExperimentClient } from './experimentClient';
import type { RawExperiments } from './experimentTypes';
import { createCacheKey, createGenericCacheManager } from './genericCache';

/** The region follows, then the key that the caching experiment names; a new one makes every stored answer void. */
export const AMPLITUDE_FLAGS_CACHE_KEY_PREFIX = 'experiments';

const MAX_EXPIRY_SECONDS = 259_200;

/** The customer's experiments in a region: from storage for as long as the experiment service itself allows it. */
export async function getAmplitudeFlags(
  region: string,
  storage: AppStorage | undefined,
  client: ExperimentClient,
): Promise<RawExperiments> {
  const sharedFlags = await client.getSharedAmplitudeFlags();
  const caching = sharedFlags?.vorn_amplitude_feature_flag_caching?.payload as
    | MultivariantPayloads['VORN_AMPLITUDE_FEATURE_FLAG_CACHING']
    | undefined;
  const { cacheExpirySeconds, cacheBustKey } = caching ?? {};

  if (!storage || !isLifetime(cacheExpirySeconds) || !isValidCacheBustKey(cacheBustKey)) {
    return trackTimeSpent('fetchParsedAmplitudeExperiments', () =>
      client.fetchParsedAmplitudeExperiments(region, false),
    );
  }

  const cache = createGenericCacheManager(storage, {
    expirySeconds: cacheExpirySeconds,
    maxExpirySeconds: MAX_EXPIRY_SECONDS,
  });
  const regionKey = createCacheKey(`${AMPLITUDE_FLAGS_CACHE_KEY_PREFIX}_${region}_`);
  const key = `${regionKey}${cacheBustKey}` as const;
  // Answers under an older key would lie on the device for good.
  for (const stored of storage.getAllKeys()) {
    if (stored.startsWith(regionKey) && stored !== key) storage.remove(stored);
  }
  const fetcher = () =>
    trackTimeSpent('fetchParsedAmplitudeExperiments.cache', () => client.fetchParsedAmplitudeExperiments(region, true));
  return trackTimeSpent('getAmplitudeFlags.cacheManager', () =>
    cache.getOrFetch(key, fetcher, { backgroundRefresh: true }),
  );
}

/** An answer kept for a time that is no number would never go. */
const isLifetime = (seconds: unknown): seconds is number => typeof seconds === 'number' && seconds > 0;

function isValidCacheBustKey(key: unknown): key is string | number {
  return (typeof key === 'string' || typeof key === 'number') && /^[\w-]+$/.test(String(key));
}
