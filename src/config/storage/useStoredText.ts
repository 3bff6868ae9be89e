import { useOutsideState } from '../rendering/useOutsideState';
import { useDependencies } from '../dependencies/DependencyContext';
import type { StoredKey } from './storageKeys';

/** What the device keeps under the key, as of now; the empty text for nothing. */
export function useStoredText(storedKey: StoredKey): string {
  const { storage } = useDependencies();
  function subscribe(notify: () => void) {
    const subscription = storage.observe$.subscribe(({ key }) => key === storedKey && notify());
    return () => subscription.unsubscribe();
  }
  return useOutsideState(subscribe, () => storage.getItem(storedKey));
}
