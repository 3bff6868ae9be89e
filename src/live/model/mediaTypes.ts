/*
 * Works out which media an event offers, from its live record, a fallback list and the status
 * given by the live service. The functions don't depend on each other's order and build new lists
 * instead of changing those passed in.
 */
import type { LiveStatsRecord, MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import type { LiveEventStatusDocument } from '#/services/documents/live/scores';
import { getLiveBettingFeatures } from './liveBettingFeatures';
import { MediaTypes } from './liveVocabulary';

const { BOX_SCORE, INHOUSE_VISUALIZATION, PLAY_BY_PLAY, VISUALIZATION } = MediaTypes;
const without = (mediaTypes: readonly MediaTypeEntry[], unwanted: MediaTypes) =>
  mediaTypes.filter(({ mediaType }) => mediaType !== unwanted);

/** Of the drawings of a game one is offered: our own where it knows the sport, else the supplier's. */
export function filterDataVizTypes(
  mediaTypes: readonly MediaTypeEntry[] | undefined,
  isNewDatavizSupported: boolean,
): readonly MediaTypeEntry[] | undefined {
  if (!mediaTypes) return mediaTypes;
  // Without support the supplier's entry stays and the in-house one must go.
  if (!isNewDatavizSupported) return without(mediaTypes, INHOUSE_VISUALIZATION);
  // The supplier's entries have to go before the renaming; afterwards both would be VISUALIZATION
  // and be dropped together.
  return without(mediaTypes, VISUALIZATION).map((entry) =>
    entry.mediaType === INHOUSE_VISUALIZATION ? { ...entry, mediaType: VISUALIZATION } : entry,
  );
}

/**
 * An empty list counts as missing and gives way to the fallback.
 */
export const getMediaTypes = (
  record: Partial<Pick<LiveStatsRecord, 'mediaTypes'>> | undefined,
  fallback: readonly MediaTypeEntry[] | undefined,
) => (record?.mediaTypes?.length ? record.mediaTypes : fallback);

/** The live service may know of statistics that a game's list of media lacks. */
export function withStatistics(media: readonly MediaTypeEntry[], eventStatus: LiveEventStatusDocument | undefined) {
  // Without a status both flags are false, so nothing is added.
  const { isBoxScoreAvailable, isPbpAvailable } = getLiveBettingFeatures(eventStatus);
  const statistics = [
    ...(isBoxScoreAvailable ? [{ mediaType: BOX_SCORE, vizType: 'boxScore' }] : []),
    ...(isPbpAvailable ? [{ mediaType: PLAY_BY_PLAY, vizType: 'playByPlay' }] : []),
  ];
  // Entries already listed win and keep their place; only missing types are appended.
  return [...media, ...statistics.filter(({ mediaType }) => media.every((known) => known.mediaType !== mediaType))];
}
