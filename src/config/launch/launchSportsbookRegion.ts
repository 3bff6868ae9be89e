import { DEFAULT_SPORTSBOOK_REGION } from '#/config/environment/regions';
import { getDebugFlags } from '#/config/flags/debugFlags';
import type { AppStorage } from '#/config/storage/storageTypes';
import { logLaunchRegionFallback } from './configAnalytics';
import { setLastKnownLiveRegion } from './lastKnownLiveRegion';

/** The region that the sportsbook starts in, in upper case. */
export function getLaunchSportsbookRegion(_unused: unknown, storage: AppStorage, region: string | undefined): string {
  if (!region) logLaunchRegionFallback(region, getDebugFlags(storage).ANALYTICS_LOGGING_TO_CONSOLE === true);
  const launchRegion = (region || DEFAULT_SPORTSBOOK_REGION).toUpperCase();
  setLastKnownLiveRegion(launchRegion, storage);
  return launchRegion;
}
