import type { LiveRegion } from '../getRegion';

/** The region where the customer played last comes first, the others by name. */
export function sortRegionList(regions: readonly LiveRegion[], lastKnownLiveRegion = ''): LiveRegion[] {
  const isLast = ({ region }: LiveRegion) => region.toLowerCase() === lastKnownLiveRegion.toLowerCase();
  return [...regions].sort(
    (first, second) =>
      Number(isLast(second)) - Number(isLast(first)) || first.regionName.localeCompare(second.regionName),
  );
}
