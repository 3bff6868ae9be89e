import { StorageKey } from './storageKeys';
import type { AppStorage } from './storageTypes';

/** The app's own id of this installation, made on first use. It tells installations apart and guards nothing. */
export function getGeneratedDeviceId(storage: AppStorage): string {
  const known = storage.getItem(StorageKey.QV_GENERATED_DEVICE_ID);
  if (known) return known;
  const created = `${randomUuid()}-${Date.now()}`;
  storage.setItem(StorageKey.QV_GENERATED_DEVICE_ID, created);
  return created;
}

function randomUuid() {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : (digit % 4) + 8).toString(16);
  });
}
