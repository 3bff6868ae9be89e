import type { LiveStatsRecord, MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { MediaTypes } from './liveVocabulary';

const { INHOUSE_VISUALIZATION, VISUALIZATION } = MediaTypes;
const without = (mediaTypes: readonly MediaTypeEntry[], unwanted: MediaTypes) =>
  mediaTypes.filter(({ mediaType }) => mediaType !== unwanted);

/** Of the drawings of a game one is offered: our own where it knows the sport, else the supplier's. */
export function filterDataVizTypes(
  mediaTypes: readonly MediaTypeEntry[] | undefined,
  isNewDatavizSupported: boolean,
): readonly MediaTypeEntry[] | undefined {
  if (!mediaTypes) return mediaTypes;
  if (!isNewDatavizSupported) return without(mediaTypes, INHOUSE_VISUALIZATION);
  return without(mediaTypes, VISUALIZATION).map((entry) =>
    entry.mediaType === INHOUSE_VISUALIZATION ? { ...entry, mediaType: VISUALIZATION } : entry,
  );
}

export const getMediaTypes = (
  record: Partial<Pick<LiveStatsRecord, 'mediaTypes'>> | undefined,
  fallback: readonly MediaTypeEntry[] | undefined,
) => (record?.mediaTypes?.length ? record.mediaTypes : fallback);
