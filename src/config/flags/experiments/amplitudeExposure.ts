import type { FlagRecord } from '../flagTypes';
import type { RawExperiments } from './experimentTypes';

export interface AmplitudeExposure {
  flagKey: string;
  variant: string;
}

/** The experiments that the customer really sees: those whose value nothing has overwritten. */
export function getAmplitudeExposure(
  rawFlags: RawExperiments,
  experimentFlags: Readonly<FlagRecord>,
  resolvedFlags: Readonly<FlagRecord>,
): AmplitudeExposure[] {
  return Object.entries(rawFlags).flatMap(([flagKey, experiment]) => {
    const key = flagKey.toUpperCase();
    const isSeen = experiment?.value && resolvedFlags[key] === experimentFlags[key];
    return isSeen ? [{ flagKey, variant: experiment.value ?? '' }] : [];
  });
}
