import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { MediaTypes } from '#/live/model/liveVocabulary';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { useStreamingEligibility } from './useStreamingEligibility';

const isVideo = ({ mediaType }: MediaTypeEntry) => mediaType === MediaTypes.LIVE_VIDEO;

/** What an event can be followed with, without the video that the customer may not watch; each kind once. */
export function useLiveVideoEligibility(
  eventId: number,
  mediaTypes: readonly MediaTypeEntry[] | undefined,
): readonly MediaTypeEntry[] | undefined {
  const isChecked = useFeatureFlag(Flag.VORN_ENABLE_STREAMING_ELIGIBILITY);
  // Video stays beside other media until it is known to be blocked; alone it waits for the permission.
  const isVideoAlone = mediaTypes?.length === 1 && mediaTypes.every(isVideo);
  const canWatch = useStreamingEligibility(eventId, !isVideoAlone, mediaTypes !== undefined);
  if (!isChecked) return mediaTypes;
  return mediaTypes?.filter(
    (entry, index) =>
      (canWatch || !isVideo(entry)) && mediaTypes.findIndex(({ mediaType }) => mediaType === entry.mediaType) === index,
  );
}
