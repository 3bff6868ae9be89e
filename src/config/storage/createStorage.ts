import AsyncStorage from '@react-native-async-storage/async-storage';
import { Subject } from 'rxjs';
import { otherTabs } from '#/shell/webPages/otherTabs';
import type { AppStorage, DeviceStore, StorageChange } from './storageTypes';

/** Resolves once the device's store has been read; from then on the mirror is the truth for every read. */
export async function createStorage(deviceStore: DeviceStore = AsyncStorage): Promise<AppStorage> {
  return mirrorStorage(await readAll(deviceStore), deviceStore);
}

export default createStorage;

/** Reads and changes the mirror at once, the device in the background. */
export function mirrorStorage(
  mirror: Map<string, string | null>,
  deviceStore: Pick<DeviceStore, 'setItem' | 'removeItem'>,
): AppStorage {
  const changes = new Subject<StorageChange>();
  otherTabs?.followStore(mirror, (key, value) => {
    if (value === undefined) mirror.delete(key);
    else mirror.set(key, value);
    changes.next({ key, value, isOfOtherTab: true });
  });

  function remove(key: string) {
    mirror.delete(key);
    runInBackground(deviceStore.removeItem(key), {
      storeRefused: `Failed to remove item ${key} from storage:`,
      otherwise: `Failed to remove key: ${key}`,
    });
    changes.next({ key });
  }

  return {
    getItem: (key) => mirror.get(key) ?? '',
    setItem(key, value) {
      if (value == null) return remove(key);
      mirror.set(key, value);
      runInBackground(deviceStore.setItem(key, value), {
        storeRefused: `Failed to set item ${key} in storage:`,
        otherwise: `Failed to set key: ${key}`,
      });
      changes.next({ key, value });
    },
    remove,
    getAllKeys: () => [...mirror.keys()],
    observe$: changes.asObservable(),
  };
}

async function readAll(deviceStore: DeviceStore) {
  try {
    const entries = await deviceStore.multiGet(await deviceStore.getAllKeys());
    return new Map<string, string | null>(entries);
  } catch (error) {
    console.error('Error initialising synced storage:', error);
    return new Map<string, string | null>();
  }
}

/** Nobody waits for the device, so a failure ends here: the mirror keeps the new value. */
function runInBackground(work: Promise<void>, messages: { storeRefused: string; otherwise: string }) {
  work.catch((error: unknown) => {
    const isStoreFailure = error instanceof Error && error.message.includes('Failed to write');
    console.error(isStoreFailure ? messages.storeRefused : messages.otherwise, error);
  });
}
