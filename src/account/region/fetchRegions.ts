import { getDevicePosition } from '../position/devicePosition';
import { manageCachedRegion } from './cachedRegion';
import { getRegion, type LiveRegion, type RegionAnswer } from './getRegion';
import { mapGetRegionProps } from './regionModule';

/** What start-up shows. */
export const RenderScreenType = {
  INVALID_COUNTRY: 'invalidCountry',
  REGION_SELECTOR: 'regionSelector',
  SPORTSBOOK: 'sportsbook',
  LOADING: 'loading',
} as const;
export type RenderScreenType = (typeof RenderScreenType)[keyof typeof RenderScreenType];

export interface RegionLookup {
  appVersion: string;
  country?: string;
  /** Asks the device again instead of taking its last position. */
  forceNewLocation?: boolean;
  playStoreGeoBlockEnabled: boolean;
  runtimeEnv?: string;
  regionOverride?: string;
  deviceId?: string;
  logToConsole: boolean;
  forceUpdateCache?: boolean;
}

export interface ResolvedRegions {
  displayState: RenderScreenType;
  /** To start in; only with the state "sportsbook". */
  appRegion: string | null;
  /** Where the customer is. */
  gpsRegion: string | null;
  liveRegions: LiveRegion[];
  appStoreUrl: string;
  clientForceAppUpdate?: boolean;
  cachedRegion: string | null;
  wasCachedRegionLive: boolean;
  willShowModal: boolean;
}

const LAST_POSITION_IN_MS = 60_000;

function decide(
  { isCountryCodeRestricted, clientForceAppUpdate }: RegionAnswer,
  region: string | null,
  live: LiveRegion | undefined,
  isStoreGeoBlocked: boolean,
): RenderScreenType {
  if (isCountryCodeRestricted && isStoreGeoBlocked) return RenderScreenType.INVALID_COUNTRY;
  // The selector also tells the customer to update the app.
  const needsUpdate = clientForceAppUpdate === true || live?.isAppUpdateRequired === true;
  return region && live && !needsUpdate ? RenderScreenType.SPORTSBOOK : RenderScreenType.REGION_SELECTOR;
}

/** Finds out in which region the app starts: the launch property's, or where the customer is if it is live there. */
export async function fetchRegions(lookup: RegionLookup): Promise<ResolvedRegions> {
  const { appVersion, country, runtimeEnv, deviceId, forceNewLocation, forceUpdateCache, logToConsole } = lookup;
  const position = await getDevicePosition(forceNewLocation ? 0 : LAST_POSITION_IN_MS);
  const request = mapGetRegionProps(appVersion, country, runtimeEnv, position?.latitude, position?.longitude, deviceId);
  const answer = await getRegion(request, { retry: true });

  const { liveRegions = [], appStoreUrl = '', clientForceAppUpdate } = answer;
  const gpsRegion = answer.region ?? null;
  const region = lookup.regionOverride?.toUpperCase() || gpsRegion;
  const live = liveRegions.find((candidate) => candidate.region === region);
  const displayState = decide(answer, region, live, lookup.playStoreGeoBlockEnabled);

  const cached = await manageCachedRegion({
    userRegion: region,
    isLiveRegion: live !== undefined,
    forceUpdateCache,
    logToConsole,
  });
  return {
    displayState,
    appRegion: displayState === RenderScreenType.SPORTSBOOK ? region : null,
    gpsRegion,
    liveRegions,
    appStoreUrl,
    clientForceAppUpdate,
    cachedRegion: cached.previousCachedRegion,
    wasCachedRegionLive: cached.wasPreviousCachedRegionLive,
    willShowModal: cached.willShowModal,
  };
}
