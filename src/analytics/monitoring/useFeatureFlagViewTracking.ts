/*
 * Reports a flag and its value to monitoring after the component commits, and again when one of
 * the effect's dependencies changes.
 */
import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import type { FlagValue } from '#/config/flags/flagTypes';
import { sanitizeFeatureFlag } from './monitoringEnvironment';
import { getRumApi } from './trackedSession';

/** Tells monitoring which flags the screen reads. */
export function useFeatureFlagViewTracking(key: string, value: FlagValue) {
  const { featureFlags } = useDependencies();
  // A screen keeps the answer of its first drawing.
  const [isTracking] = useState(() => featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_FLAG_TRACKING));
  const trackedFlags = featureFlags.getAllTrackedFlags();

  useEffect(() => {
    // Tracked flags are looked up by lower-case key, while the report carries the key's own case,
    // sanitized.
    if (!isTracking || !trackedFlags.has(key.toLowerCase())) return;
    const { safeKey, safeValue } = sanitizeFeatureFlag(key, value);
    // The value goes out as text: `true` becomes 'true'.
    getRumApi()?.addFeatureFlagEvaluation(safeKey, String(safeValue));
  }, [isTracking, trackedFlags, key, value]);
}
