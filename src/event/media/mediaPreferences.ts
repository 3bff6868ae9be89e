import type { NewEventHeaderPills } from '#/config/flags/variants';
import type { AppStorage } from '#/config/storage/storageTypes';

const STREAMING_PREFERENCES = 'eventHeader_streamingPreferences';

interface MediaPreference {
  selectedPill: NewEventHeaderPills;
  userId: string;
}

/** By competition. Whoever chose last on the device is remembered. */
type Preferences = Partial<Record<string, MediaPreference>>;

function read(storage: AppStorage): Preferences {
  const text = storage.getItem(STREAMING_PREFERENCES);
  if (!text) return {};
  try {
    const stored: unknown = JSON.parse(text);
    if (typeof stored === 'object' && stored !== null && !Array.isArray(stored)) return stored;
    throw new Error('It is no object');
  } catch (error) {
    console.warn('Failed to parse streaming preferences, clearing corrupted storage:', error);
    storage.remove(STREAMING_PREFERENCES);
    return {};
  }
}

/** What a customer has last followed the games of a competition with. */
export function getMediaPreference(storage: AppStorage, competitionId: number, userId: string | undefined) {
  const preference = userId ? read(storage)[competitionId] : undefined;
  return preference?.userId === userId ? preference?.selectedPill : undefined;
}

/** Without a pill the competition is forgotten. */
export function setMediaPreference(
  storage: AppStorage,
  competitionId: number,
  preference: { selectedPill?: NewEventHeaderPills; userId: string | undefined },
) {
  const { selectedPill, userId } = preference;
  if (selectedPill && !userId) return;
  const { [competitionId]: _last, ...others } = read(storage);
  const all = selectedPill && userId ? { ...others, [competitionId]: { selectedPill, userId } } : others;
  storage.setItem(STREAMING_PREFERENCES, Object.keys(all).length > 0 ? JSON.stringify(all) : null);
}

export const clearAllMediaPreferences = (storage: AppStorage) => storage.remove(STREAMING_PREFERENCES);
