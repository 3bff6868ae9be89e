import type { AppStorage } from '#/config/storage/storageTypes';

const STORAGE_KEY = 'lastKnownLiveRegion';

/** The region that the app last started in; the empty text before its first start. */
export function getLastKnownLiveRegion(storage: AppStorage): string {
  return storage.getItem(STORAGE_KEY);
}

export function setLastKnownLiveRegion(region: string, storage: AppStorage) {
  storage.setItem(STORAGE_KEY, region);
}
