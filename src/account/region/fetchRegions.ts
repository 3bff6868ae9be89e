import { answerInTime } from '#/shell/bridge/answerInTime';
import type { Position } from '#/shell/device/positionService';
import { getCurrentLocation, hasLocationPermission } from '../position/devicePosition';
import { correctRegionOfConnection, manageCachedRegion } from './cachedRegion';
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
  /** The customer starts over: the device is asked again, and the cached region doesn't count. */
  forceNewLocation?: boolean;
  playStoreGeoBlockEnabled: boolean;
  runtimeEnv?: string;
  regionOverride?: string;
  deviceId?: string;
  logToConsole: boolean;
  forceUpdateCache?: boolean;
  /** Whether the customer may be asked where they are. */
  mayAsk?: boolean;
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
const LONGEST_SEARCH_IN_MS = 5_000;

/**
 * Nothing when the device needs long, as it does indoors: the region service then goes by the connection. The time
 * that the customer takes to answer whether the app may know doesn't count.
 */
async function findPosition({ forceNewLocation, mayAsk }: RegionLookup): Promise<Position | undefined> {
  if (!(await hasLocationPermission(mayAsk))) return undefined;
  return answerInTime(getCurrentLocation(forceNewLocation ? 0 : LAST_POSITION_IN_MS, mayAsk), LONGEST_SEARCH_IN_MS);
}

function decide(
  { isCountryCodeRestricted }: RegionAnswer,
  region: LiveRegion | undefined,
  needsUpdate: boolean,
  isStoreGeoBlocked: boolean,
): RenderScreenType {
  if (isCountryCodeRestricted && isStoreGeoBlocked) return RenderScreenType.INVALID_COUNTRY;
  // The selector also tells the customer to update the app.
  return region && !needsUpdate ? RenderScreenType.SPORTSBOOK : RenderScreenType.REGION_SELECTOR;
}

/**
 * Finds out in which region the app starts: that of the launch property, or where the customer is. Outside all live
 * regions it is the one where they played last, unless they start over: then they can choose anew.
 */
export async function fetchRegions(lookup: RegionLookup): Promise<ResolvedRegions> {
  const { appVersion, country, runtimeEnv, deviceId, forceNewLocation, forceUpdateCache, logToConsole } = lookup;
  const position = await findPosition(lookup);
  const request = mapGetRegionProps(appVersion, country, runtimeEnv, position?.latitude, position?.longitude, deviceId);
  const answer = await getRegion(request, { retry: true });

  // Another one's answer, such as the page of a public network: the customer would have nothing to choose from.
  const isUseful = answer.liveRegions?.length || answer.isCountryCodeRestricted || answer.clientForceAppUpdate;
  if (!isUseful) throw new Error('The region service has named no regions');
  const liveRegions = answer.liveRegions ?? [];
  const gpsRegion = answer.region ?? null;
  const findLive = (wanted: string | null | undefined) => liveRegions.find(({ region }) => region === wanted);
  const launchRegion = findLive(lookup.regionOverride?.toUpperCase());
  const userRegion = position ? gpsRegion : await correctRegionOfConnection(gpsRegion);
  const resolved = launchRegion ?? findLive(userRegion) ?? findLive(gpsRegion);

  const cached = await manageCachedRegion({
    userRegion: resolved?.region ?? null,
    isLiveRegion: resolved !== undefined,
    // Whoever launches the app in a region has answered the question where to play.
    forceUpdateCache: forceUpdateCache || launchRegion !== undefined,
    logToConsole,
  });
  const region = resolved ?? (forceNewLocation ? undefined : findLive(cached.previousCachedRegion));
  const needsUpdate = answer.clientForceAppUpdate === true || region?.isAppUpdateRequired === true;
  const displayState = decide(answer, region, needsUpdate, lookup.playStoreGeoBlockEnabled);
  return {
    displayState,
    appRegion: displayState === RenderScreenType.SPORTSBOOK && region ? region.region : null,
    gpsRegion,
    liveRegions,
    appStoreUrl: answer.appStoreUrl ?? '',
    clientForceAppUpdate: needsUpdate,
    cachedRegion: cached.previousCachedRegion,
    wasCachedRegionLive: cached.wasPreviousCachedRegionLive,
    willShowModal: cached.willShowModal,
  };
}
