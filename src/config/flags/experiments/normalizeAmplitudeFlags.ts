import type { AppStorage } from '#/config/storage/storageTypes';
import { isFlag } from '../flag';
import type { FlagRecord, FlagValue } from '../flagTypes';
import type { RawExperiments } from './experimentTypes';
import {
  EXPERIMENTATION_FLAGS_STORAGE_KEY,
  type ExperimentationObjects,
  type LayoutConfiguration,
  transformExperimentationObject,
} from './screenLayoutExperiments';
import { withoutNulls } from './withoutNulls';

/** Experiments in the flags' own form: by name in upper case, a boolean for a flag, the payload for the others. */
export function normalizeAmplitudeFlags(storage: AppStorage, rawFlags: RawExperiments = {}): FlagRecord {
  storage.remove(EXPERIMENTATION_FLAGS_STORAGE_KEY);
  const layoutConfiguration = rawFlags.ddui_experimentation_flags?.payload as LayoutConfiguration | undefined;
  const flags: FlagRecord = {};
  const layoutExperiments: ExperimentationObjects = {};

  for (const [rawKey, experiment] of Object.entries(rawFlags)) {
    const key = rawKey.toUpperCase();
    // A limit of null would be one of 0.
    const decisive = withoutNulls(experiment?.payload ?? experiment?.value);
    if (isFlag(key)) {
      flags[key] = Boolean(decisive);
    } else {
      flags[key] = (decisive || false) as FlagValue;
      transformExperimentationObject(flags, key, layoutExperiments, layoutConfiguration);
    }
  }

  if (Object.keys(layoutExperiments).length > 0) {
    storage.setItem(EXPERIMENTATION_FLAGS_STORAGE_KEY, JSON.stringify(layoutExperiments));
  }
  return flags;
}
