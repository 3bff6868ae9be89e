import { StorageKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';
import { OddsDisplayType } from '../maths/displayOdds';

/** The customer's stored odds format; American odds while there is none. */
export function getCurrentOddsDisplayType(storage: AppStorage): OddsDisplayType {
  const stored = storage.getItem(StorageKey.DISPLAY_ODDS_PREFERENCE);
  return stored === OddsDisplayType.DECIMAL ? stored : OddsDisplayType.AMERICAN;
}
