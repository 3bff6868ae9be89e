import { useDependencies } from '../dependencies/DependencyContext';
import type { StoredKey } from './storageKeys';
import { useStoredText } from './useStoredText';

/** Of a list that can't be read, nothing is known. */
function readIds(text: string): readonly unknown[] {
  try {
    const ids: unknown = JSON.parse(text || '[]');
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

/** A JSON list of ids that the device keeps, as of now, and what replaces it. */
export function useStoredIds(key: StoredKey) {
  const { storage } = useDependencies();
  return {
    ids: readIds(useStoredText(key)),
    keep: (ids: readonly unknown[]) => storage.setItem(key, JSON.stringify(ids)),
  };
}
