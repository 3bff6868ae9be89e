import { type RegionLookup, RenderScreenType, type ResolvedRegions } from '#/account/region/fetchRegions';
import { parseTarget } from '#/config/environment/getRuntimeEnv';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { alertWindow } from '#/shell/alertWindow';
import type { EarlyAnalytics } from './earlyAnalytics';
import type { RootProperties } from './rootTypes';

function refuseCountry() {
  // Without buttons: there is no way on.
  alertWindow(
    QVLocalisedString('app.dialogMessages.INVALID_COUNTRY.title'),
    QVLocalisedString('app.dialogMessages.INVALID_COUNTRY.message'),
    [],
  );
}

interface RegionSearch extends Pick<RegionLookup, 'forceNewLocation' | 'forceUpdateCache'> {
  root: RootProperties;
  analytics: EarlyAnalytics;
  fetchAndSetRegions(lookup: RegionLookup): Promise<ResolvedRegions>;
  setAppRegion(region: string | null): void;
  /** Otherwise the app runs in a region already, and leaves it only if it can't stay there. */
  shouldUpdateAppRegion?: boolean;
  /** Whether the customer still waits for the region. */
  isNeeded(): boolean;
  /** Before the next look. */
  onFailure?(): void;
}

function handleDisplayStateUpdate(
  { displayState, appRegion }: ResolvedRegions,
  { analytics, setAppRegion, shouldUpdateAppRegion = true }: RegionSearch,
) {
  if (displayState === RenderScreenType.INVALID_COUNTRY) refuseCountry();
  if (displayState === RenderScreenType.SPORTSBOOK && shouldUpdateAppRegion) setAppRegion(appRegion);
  if (displayState === RenderScreenType.REGION_SELECTOR) {
    if (!shouldUpdateAppRegion) return setAppRegion(null);
    analytics.logViewingRegionSelector();
    analytics.logRegionSelectorViewed();
  }
}

/** However often the app has to look: who refuses their location twice is never asked again, not for a bet either. */
let wasAsked = false;

/** Looks for the customer until they are found, or nobody needs to know any longer. */
export async function findRegions(search: Omit<RegionSearch, 'setAppRegion' | 'shouldUpdateAppRegion'>) {
  const { analytics, forceNewLocation, forceUpdateCache, isNeeded, onFailure } = search;
  const { launch } = search.root;
  analytics.logPermissionStatusSafe();
  analytics.logStartFetchRegions();

  async function lookUp() {
    const mayAsk = !wasAsked;
    wasAsked = true;
    try {
      return await search.fetchAndSetRegions({
        appVersion: launch.appVersion ?? '',
        country: launch.country,
        forceNewLocation,
        playStoreGeoBlockEnabled: launch.playStoreGeoBlockEnabled === 'true',
        runtimeEnv: parseTarget(launch.runtimeEnv),
        regionOverride: launch.region,
        deviceId: launch.amplitudeDeviceId,
        logToConsole: analytics.logToConsoleFlag,
        forceUpdateCache,
        mayAsk,
      });
    } catch (error) {
      console.warn('Error fetching regions:', error instanceof Error ? error.message : 'Unknown error');
      onFailure?.();
      throw error;
    }
  }
  const found = await askUntilAnswered(lookUp, isNeeded);
  if (found) analytics.logEndFetchRegions();
  return found;
}

/** Looks for the region that the app is to start in until it is found, and goes on as far as it is known. */
export async function renderWithoutRegion(search: RegionSearch) {
  const found = await findRegions(search);
  if (found) handleDisplayStateUpdate(found, search);
}
