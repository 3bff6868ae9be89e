import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useLiveVideoEligibility } from '#/content-components/streaming/useLiveVideoEligibility';
import { hasTracker, hasVideo } from '#/event/media/useSelectedMedia';
import { LiveMedia } from '#/event/model/eventPageOptions';
import type { LiveStatsDocument, MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';

const MEDIA_POLLING_INTERVAL = 60_000;
const noMedia: readonly MediaTypeEntry[] = [];

/**
 * The game may be on no list of the page, whose scores would bring this along. One that nobody knows has no media, nor
 * has one that is over: its page may stay open for days.
 */
function useMediaTypes(eventId: number | undefined): readonly MediaTypeEntry[] | undefined {
  const { methods, runtimeEnv } = useDependencies();
  const isActive = useHostScreenIsActive();
  const { data, isErrored } = useQueryAPI<LiveStatsDocument>(
    {
      queryKey: `FEATURED_MEDIA.${eventId}`,
      request: () => methods[HostType.IPS].getLiveStats.fetch(runtimeEnv.getApiKey(ApiKey.QUORVEL), [[eventId ?? 0]]),
      refetchInterval: isActive && MEDIA_POLLING_INTERVAL,
    },
    eventId !== undefined,
  );
  if (!data && !isErrored) return undefined;
  const { mediaTypes = noMedia, sportDetails } = data?.liveStats[eventId ?? 0] ?? {};
  return sportDetails?.status === 'FINISHED' ? noMedia : mediaTypes;
}

/** What the game above a page's markets can be followed with; nothing until that is known. */
export function useFeaturedMedia(eventId: number | undefined): readonly LiveMedia[] | undefined {
  const types = useLiveVideoEligibility(eventId ?? 0, useMediaTypes(eventId))?.map(({ mediaType }) => mediaType);
  return types && [...(hasTracker(types) ? [LiveMedia.TRACKER] : []), ...(hasVideo(types) ? [LiveMedia.STREAM] : [])];
}
