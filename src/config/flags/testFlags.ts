import { createTestStorage } from '#/config/storage/testStorage';
import { flagManager } from './flagManager';
import type { FlagRecord, FlagValues } from './flagTypes';

/** For tests: flags with these values, all others off, installed as `QVFeatureFlags` too. */
export function createTestFlags(values: FlagValues = {}) {
  globalThis.QVFeatureFlags = flagManager(createTestStorage(), values as FlagRecord, {}, {});
  return globalThis.QVFeatureFlags;
}
