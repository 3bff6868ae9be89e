/** A flag is a boolean; an experiment may also carry a text, a number or a payload record. */
export type FlagValue = boolean | string | number | Readonly<Record<string, unknown>>;
export type FlagRecord = Record<string, FlagValue>;
export type FlagFilterMode = 'STARTS_WITH' | 'ENDS_WITH' | 'CONTAINS';

export interface FeatureFlags {
  /** The resolved value, or false when the flag is missing or falsy. Debug overrides never show here. */
  get(key: string): FlagValue;
  getByFilter(pattern: string, mode?: FlagFilterMode): FlagRecord;
  set(key: string, value: FlagValue): void;
  setAll(flags: FlagRecord): void;
  getAll(): FlagRecord;
  getAllExperiments(): FlagRecord;
  getAllTrackedFlags(): Set<string>;
  clearAll(): void;
  flagsWithActiveVariation: unknown;
}
