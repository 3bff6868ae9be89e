import { DEFAULT_SPORTSBOOK_REGION, findRegionZone } from '#/config/environment/regions';

/** The region's time zone by its IANA name, for requests; the empty text for a code that is no betting region. */
export function currentIANAForState(region: string | undefined): string {
  return findRegionZone(region) ?? '';
}

/** The zone in which times are shown to the region's customers. */
export function getCurrentIANAZoneForState(region: string | undefined): { name: string } {
  return { name: findRegionZone(region) ?? currentIANAForState(DEFAULT_SPORTSBOOK_REGION) };
}
