import { getAppPart } from '#/config/dependencies/appPart';
import type { FlagValue } from '#/config/flags/flagTypes';

/**
 * What configuration asks of analytics, which is a room above. Handed in before the first render: components keep the
 * hook that they began with.
 */
export interface ConfigAnalytics {
  /** Runs the work and gives back its result; monitoring learns how long it took. */
  trackTimeSpent<Result>(name: string, work: () => Result): Result;
  /** A hook: a component has read a flag. */
  useFeatureFlagViewTracking(key: string, value: FlagValue): void;
  /** The app was started without a region; logged before the analytics service exists. */
  logLaunchRegionFallback(region: string | undefined, logToConsole: boolean): void;
}

const silent: ConfigAnalytics = {
  trackTimeSpent: (_name, work) => work(),
  useFeatureFlagViewTracking: () => undefined,
  logLaunchRegionFallback: () => undefined,
};
const current = () => getAppPart('configAnalytics') ?? silent;

export const trackTimeSpent: ConfigAnalytics['trackTimeSpent'] = (name, work) => current().trackTimeSpent(name, work);

export function useFeatureFlagViewTracking(key: string, value: FlagValue) {
  current().useFeatureFlagViewTracking(key, value);
}

export function logLaunchRegionFallback(region: string | undefined, logToConsole: boolean) {
  current().logLaunchRegionFallback(region, logToConsole);
}
