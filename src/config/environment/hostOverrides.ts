import type { AppStorage } from '#/config/storage/storageTypes';
import type { HostType } from './hostTypes';
import type { HostTable } from './mockServer';

/** JSON: addresses by role, as a debug tool may have stored them. */
export const HOST_OVERRIDES_STORAGE_KEY = 'QVHostOverrides';

/** A text that is no JSON object holds no overrides. */
export function parseHostOverrides(text: string): HostTable {
  try {
    const overrides: unknown = JSON.parse(text || '{}');
    return typeof overrides === 'object' && overrides !== null ? overrides : {};
  } catch {
    return {};
  }
}

export function createHostOverrides(storage: AppStorage) {
  const read = () => parseHostOverrides(storage.getItem(HOST_OVERRIDES_STORAGE_KEY));
  return {
    getIsHostOverridden: (host: HostType) => Boolean(read()[host]),
    getIsAnyHostOverridden: () => Object.values(read()).some(Boolean),
    resetHost(host: HostType) {
      const { [host]: _reset, ...others } = read();
      storage.setItem(HOST_OVERRIDES_STORAGE_KEY, JSON.stringify(others));
    },
    resetAllHosts: () => storage.remove(HOST_OVERRIDES_STORAGE_KEY),
  };
}
