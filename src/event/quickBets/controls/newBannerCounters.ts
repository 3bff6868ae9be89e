import type { AppStorage } from '#/config/storage/storageTypes';

const STORAGE_KEY = 'new_qb_banner_counter';
const MOST_SHOWINGS = 3;

type Counters = Readonly<Record<string, unknown>>;

/** How often each banner may still be shown. What can't be read counts as nothing, so that all begin again. */
function readCounters(storage: AppStorage): Counters {
  try {
    const stored: unknown = JSON.parse(storage.getItem(STORAGE_KEY));
    return typeof stored === 'object' && stored !== null && !Array.isArray(stored) ? (stored as Counters) : {};
  } catch {
    return {};
  }
}

export function countShowingsLeft(storage: AppStorage, contextKey: string): number {
  const count = readCounters(storage)[contextKey];
  return typeof count === 'number' ? count : MOST_SHOWINGS;
}

export const setShowingsLeft = (storage: AppStorage, contextKey: string, count: number) =>
  storage.setItem(STORAGE_KEY, JSON.stringify({ ...readCounters(storage), [contextKey]: count }));
