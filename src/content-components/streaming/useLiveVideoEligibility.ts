import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { isVideo, isVideoAlone, useStreamingEligibility } from './useStreamingEligibility';

/** What an event can be followed with, without the video that the customer may not watch; each kind once. */
export function useLiveVideoEligibility(
  eventId: number,
  mediaTypes: readonly MediaTypeEntry[] | undefined,
): readonly MediaTypeEntry[] | undefined {
  const isChecked = useFeatureFlag(Flag.VORN_ENABLE_STREAMING_ELIGIBILITY);
  const canWatch = useStreamingEligibility(eventId, !isVideoAlone(mediaTypes), mediaTypes !== undefined);
  if (!isChecked) return mediaTypes;
  return mediaTypes?.filter(
    (entry, index) =>
      (canWatch || !isVideo(entry)) && mediaTypes.findIndex(({ mediaType }) => mediaType === entry.mediaType) === index,
  );
}
