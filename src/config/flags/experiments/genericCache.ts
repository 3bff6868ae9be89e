import { ageOf } from '#/config/dates/pastTime';
import type { AppStorage } from '#/config/storage/storageTypes';

const KEY_PREFIX = 'cache/';

type CacheKey = `${typeof KEY_PREFIX}${string}`;

export const createCacheKey = (text: string): CacheKey => `${KEY_PREFIX}${text}`;

interface CacheEntry {
  data: unknown;
  /** Milliseconds since the epoch. */
  storedAt: number;
}

type CacheListener = (event: { data: unknown }) => void;
const listeners = new Map<string, Set<CacheListener>>();
/** In the order in which they were stored. */
const stored = new Map<string, unknown>();

const isAbout = (storedKey: string, key: string) => storedKey === key || storedKey.startsWith(`${key}_`);

/** Tells whenever a value has been stored. */
export const cacheEventEmitter = {
  /**
   * Hears of the key and of every key that extends it by an underscore and more. Who comes late hears the latest value
   * at once: some are stored before anything is on screen. Returns the way to stop.
   */
  subscribe(key: string, listener: CacheListener): () => void {
    const keyListeners = listeners.get(key) ?? new Set();
    listeners.set(key, keyListeners.add(listener));
    const latest = [...stored].findLast(([storedKey]) => isAbout(storedKey, key));
    if (latest) listener({ data: latest[1] });
    return () => void keyListeners.delete(listener);
  },
};

function announce(storedKey: string, data: unknown) {
  stored.delete(storedKey);
  stored.set(storedKey, data);
  for (const [key, keyListeners] of listeners) {
    if (isAbout(storedKey, key)) keyListeners.forEach((listener) => listener({ data }));
  }
}

interface CacheLimits {
  expirySeconds: number;
  maxExpirySeconds: number;
}

/** Keeps answers across starts of the app. */
export function createGenericCacheManager(storage: AppStorage, { expirySeconds, maxExpirySeconds }: CacheLimits) {
  const lifetimeInMs = Math.min(expirySeconds, maxExpirySeconds) * 1000;

  async function refresh<Data>(key: CacheKey, fetcher: () => Promise<Data>): Promise<Data> {
    const data = await fetcher();
    storage.setItem(key, JSON.stringify({ data, storedAt: Date.now() } satisfies CacheEntry));
    announce(key, data);
    return data;
  }

  return {
    /**
     * The stored value while it is fresh, else the fetcher's answer. With `backgroundRefresh` a fresh value is renewed
     * for the next start; when that fails, it stays.
     */
    async getOrFetch<Data>(
      key: CacheKey,
      fetcher: () => Promise<Data>,
      { backgroundRefresh }: { backgroundRefresh: boolean },
    ): Promise<Data> {
      const entry = parseEntry(storage.getItem(key));
      if (!entry || ageOf(entry.storedAt) >= lifetimeInMs) return refresh(key, fetcher);
      if (backgroundRefresh) refresh(key, fetcher).catch(() => undefined);
      return entry.data as Data;
    },
  };
}

function parseEntry(text: string): CacheEntry | undefined {
  try {
    return text ? (JSON.parse(text) as CacheEntry) : undefined;
  } catch {
    return undefined;
  }
}
