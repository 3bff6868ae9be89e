import type { AppStorage } from '#/config/storage/storageTypes';
import { isFlag } from './flag';
import type { FlagRecord } from './flagTypes';
import { isMultivariant } from './multivariant';

/** JSON: a developer's own values, by flag or experiment. */
export const DEBUG_FLAGS_STORAGE_KEY = 'QVFeatureFlags';

/** What a developer has overridden. Start-up reads it before the flags themselves exist. */
export function getDebugFlags(storage: AppStorage): FlagRecord {
  const entries = Object.entries(parseRecord(storage.getItem(DEBUG_FLAGS_STORAGE_KEY)));
  return Object.fromEntries(entries.filter(([key]) => isFlag(key) || isMultivariant(key)));
}

function parseRecord(text: string): FlagRecord {
  try {
    return (JSON.parse(text) as FlagRecord | null) ?? {};
  } catch {
    return {};
  }
}
