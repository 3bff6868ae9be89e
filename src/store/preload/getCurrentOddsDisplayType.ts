import { StorageKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';
import { DEFAULT_ODDS_DISPLAY_TYPE, OddsDisplayType } from '../maths/displayOdds';

/** The customer's stored odds format; the app's own choice while there is none. */
export function getCurrentOddsDisplayType(storage: AppStorage): OddsDisplayType {
  const stored = storage.getItem(StorageKey.DISPLAY_ODDS_PREFERENCE);
  return Object.values(OddsDisplayType).find((type) => type === stored) ?? DEFAULT_ODDS_DISPLAY_TYPE;
}
