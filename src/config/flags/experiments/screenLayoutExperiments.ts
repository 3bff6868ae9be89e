import type { AppStorage } from '#/config/storage/storageTypes';
import type { FlagRecord, FlagValue } from '../flagTypes';

/** JSON: what experiments change in the layout of data-driven pages. */
export const EXPERIMENTATION_FLAGS_STORAGE_KEY = 'experimentationFlags';
/** Stands for every page. */
export const EXPERIMENTATION_ALL_ROUTES_KEY = 'ALL_ROUTES';

/** Experiment values by page, then by experiment. */
export type ExperimentationObjects = Record<string, Record<string, FlagValue>>;

/** The pages that a layout experiment concerns; no page named means every page. */
export type LayoutConfiguration = Readonly<Partial<Record<string, readonly string[]>>>;

/** Adds the experiment to the collected objects, when the layout configuration knows it and it is on. */
export function transformExperimentationObject(
  flags: Readonly<FlagRecord>,
  key: string,
  collected: ExperimentationObjects,
  layoutConfiguration: LayoutConfiguration | undefined,
) {
  const routes = layoutConfiguration?.[key];
  const value = flags[key];
  if (!routes || !value) return;
  for (const route of routes.length > 0 ? routes : [EXPERIMENTATION_ALL_ROUTES_KEY]) {
    collected[route] = { ...collected[route], [key]: value };
  }
}

/** The experiments that change the layout of pages, as the device keeps them. */
export const getExperimentationObject = (storage: AppStorage) =>
  JSON.parse(storage.getItem(EXPERIMENTATION_FLAGS_STORAGE_KEY) || '{}') as ExperimentationObjects;
