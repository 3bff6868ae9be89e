/*
 * Builds the object that answers flag questions from two layers: resolved values, held in memory,
 * and debug overrides, also written to storage. Creation clears old single entries, loads the
 * overrides and fixes both the debug switch and the tracked flags for the manager's lifetime.
 * Later changes replace a layer's record instead of altering it, so the record the caller passed
 * in stays as it was.
 */
import type { AppStorage } from '#/config/storage/storageTypes';
import { DEBUG_FLAGS_STORAGE_KEY, getDebugFlags } from './debugFlags';
import { Flag, isFlag } from './flag';
import type { FeatureFlags, FlagFilterMode, FlagKey, FlagRecord, ValueOf } from './flagTypes';
import type { MultivariantPayloads } from './multivariant';

/** Answers for one run of the app. Debug overrides show in `getAll` and `getByFilter` alone, never in `get`. */
export function flagManager(
  storage: AppStorage,
  resolvedFlags: Readonly<FlagRecord>,
  experimentFlags: FlagRecord,
  flagsWithActiveVariation: Readonly<Record<string, string>>,
): FeatureFlags {
  removeSingleFlags(storage);
  let resolved = resolvedFlags;
  let overrides = getDebugFlags(storage);
  const areOverridesOn = Boolean(resolved[Flag.USE_LOCAL_STORAGE_FLAGS]);
  const trackedFlags = findTrackedFlags(resolved);

  // Overrides are spread last and win. Both cases give a copy, so callers can't alter the resolved
  // values through it.
  const withOverrides = () => (areOverridesOn ? { ...resolved, ...overrides } : { ...resolved });

  function changeOverrides(changed: FlagRecord) {
    overrides = changed;
    storage.setItem(DEBUG_FLAGS_STORAGE_KEY, JSON.stringify(changed));
  }

  return {
    get: <Key extends FlagKey>(key: Key) => (resolved[key] || false) as ValueOf<Key>,
    getByFilter(pattern, mode = 'STARTS_WITH') {
      const filter = createFilter(pattern, mode);
      return Object.fromEntries(Object.entries(withOverrides()).filter(([key]) => filter.test(key)));
    },
    set(key, value) {
      // The switch can be stored even while overrides are off; otherwise it could never be turned
      // on from here.
      if (areOverridesOn || key === Flag.USE_LOCAL_STORAGE_FLAGS) changeOverrides({ ...overrides, [key]: value });
    },
    setAll(flags) {
      // Ignored while overrides are on.
      if (!areOverridesOn) resolved = { ...resolved, ...flags };
    },
    // Put last, so neither an override nor setAll can make the switch read differently from what
    // is in force.
    getAll: () => ({ ...withOverrides(), [Flag.USE_LOCAL_STORAGE_FLAGS]: areOverridesOn }),
    getAllExperiments: () => experimentFlags,
    getAllTrackedFlags: () => trackedFlags,
    clearAll() {
      if (areOverridesOn) changeOverrides({});
    },
    flagsWithActiveVariation,
  };
}

/** Older versions kept each override under a key of its own. */
function removeSingleFlags(storage: AppStorage) {
  for (const key of storage.getAllKeys()) if (isFlag(key)) storage.remove(key);
}

function findTrackedFlags(resolved: Readonly<FlagRecord>): ReadonlySet<string> {
  const config = resolved.VORN_NATIVE_DATADOG_RUM_GLOBAL_ATTRIBUTES_FLAGS_CONFIG as
    | MultivariantPayloads['VORN_NATIVE_DATADOG_RUM_GLOBAL_ATTRIBUTES_FLAGS_CONFIG']
    | undefined;
  // The experiment service may send anything.
  return new Set(Array.isArray(config?.flags) ? config.flags.map((flag) => String(flag).toLowerCase()) : []);
}

function createFilter(pattern: string, mode: FlagFilterMode) {
  // The pattern goes in unescaped, so alternatives need parentheses: 'A|B' at the start becomes
  // '^A|B', which finds B anywhere.
  if (mode === 'CONTAINS') return new RegExp(pattern);
  return new RegExp(mode === 'ENDS_WITH' ? `${pattern}$` : `^${pattern}`);
}
