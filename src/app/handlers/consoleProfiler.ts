import type { ProfilerOnRenderCallback } from 'react';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';

export const alwaysProfileLog: ProfilerOnRenderCallback = (id, phase, actualDurationInMs, baseDurationInMs) =>
  console.info(
    `Profiler id:${id} ${phase} actual:${actualDurationInMs.toFixed(1)}ms base:${baseDurationInMs.toFixed(1)}ms`,
  );

/** Writes how long drawings take, from the moment the flag is on. */
export const consoleProfiler =
  ({ get }: Pick<FeatureFlags, 'get'>): ProfilerOnRenderCallback =>
  (...timing) => {
    if (get(Flag.PERFORMANCE_LOG_RENDERS)) alwaysProfileLog(...timing);
  };
