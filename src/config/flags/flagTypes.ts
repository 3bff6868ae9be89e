import type { Flag } from './flag';
import type { Multivariant, MultivariantPayloads } from './multivariant';

/** A flag is a boolean; an experiment may also carry a text, a number, a list or a record. */
export type FlagValue = boolean | string | number | readonly unknown[] | object;
export type FlagRecord = Record<string, FlagValue>;
export type FlagFilterMode = 'STARTS_WITH' | 'ENDS_WITH' | 'CONTAINS';

export type FlagKey = Flag | Multivariant;
/** True or false for a flag; the payload, or false while it is off, for an experiment. */
export type ValueOf<Key extends FlagKey> = Key extends Multivariant ? MultivariantPayloads[Key] | false : boolean;

/** Values for some of the keys, as defaults and tests give them. */
export type FlagValues = { [Key in FlagKey]?: ValueOf<Key> };

/**
 * Components and hooks read a flag with `useFeatureFlag`, as monitoring wants to know what a screen has seen. What is given
 * the container asks its `featureFlags`; parsers and slices, which are given none, ask `QVFeatureFlags`.
 */
export interface FeatureFlags {
  /** The resolved value, or false when the flag is missing or falsy. Debug overrides never show here. */
  get<Key extends FlagKey>(key: Key): ValueOf<Key>;
  /** The pattern is a regular expression: the way to the experiments that are in neither list of keys. */
  getByFilter(pattern: string, mode?: FlagFilterMode): FlagRecord;
  /** Stores a debug override. */
  set(key: FlagKey, value: FlagValue): void;
  setAll(flags: FlagRecord): void;
  getAll(): FlagRecord;
  getAllExperiments(): FlagRecord;
  /** The flags that monitoring reports, in lower case. */
  getAllTrackedFlags(): ReadonlySet<string>;
  /** Drops the debug overrides. */
  clearAll(): void;
  /** The remotely configured flags that have a variation in force, by flag. */
  flagsWithActiveVariation: Readonly<Record<string, string>>;
}

declare global {
  /** It exists once the dependencies are built. */
  var QVFeatureFlags: FeatureFlags;
}
