import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useLiveVideoEligibility } from '#/content-components/streaming/useLiveVideoEligibility';
import { useTracker } from '#/event/media/tracker/findTracker';
import { MediaTypes } from '#/live/model/liveVocabulary';
import { filterDataVizTypes } from '#/live/model/mediaTypes';
import { useManualReplayRequest, useReplay } from '#/navigation/replay/replayHooks';
import type { LiveStatsDocument, MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';

const MEDIA_POLLING_INTERVAL = 60_000;
const noMedia: readonly MediaTypeEntry[] = [];

/**
 * The game may be on no list of the page, whose scores would bring this along. One that nobody knows has no media, nor
 * has one that is over: its page may stay open for days.
 */
function useMediaTypes(
  eventId: number | undefined,
  eventIds: readonly number[],
): readonly MediaTypeEntry[] | undefined {
  const { methods, runtimeEnv } = useDependencies();
  const hasEvents = eventIds.length > 0;
  const isActive = useHostScreenIsActive();
  const replay = useReplay('LiveStats');
  const { data, isErrored, makeRequest } = useQueryAPI<LiveStatsDocument>(
    {
      queryKey: `FEATURED_MEDIA.${eventIds.join()}`,
      request: () =>
        methods[HostType.IPS].getLiveStats.fetch(
          runtimeEnv.getApiKey(ApiKey.QUORVEL),
          [eventIds],
          replay.headers.current(),
        ),
      refetchInterval: isActive && MEDIA_POLLING_INTERVAL,
    },
    hasEvents && !replay.isHeld,
  );
  useManualReplayRequest(() => void (hasEvents && makeRequest()), replay.headers, replay.state);
  if (!data && !isErrored) return undefined;
  const { mediaTypes = noMedia, sportDetails } = data?.liveStats[eventId ?? 0] ?? {};
  return sportDetails?.status === 'FINISHED' ? noMedia : mediaTypes;
}

/** The tracker first: nobody has asked the page for a video. */
const shownMedia: readonly string[] = [MediaTypes.VISUALIZATION, MediaTypes.LIVE_VIDEO];

export interface PageOfGame {
  eventTypeId?: number;
  competitionId?: number;
  /** Those of all its tabs, which are asked about at once: who turns to another one doesn't wait. */
  eventIds?: readonly number[];
}

/**
 * The game above a page's markets, and what it can be followed with; no `media` until that is known. What nobody has
 * told of the game is that of its page.
 */
export function useFeaturedGame(eventId: number | undefined, page: PageOfGame) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const { eventTypeId = page.eventTypeId, competitionId = page.competitionId } = event ?? {};
  const game = { eventId: eventId ?? 0, eventTypeId, competitionId };
  const mediaTypes = useMediaTypes(eventId, page.eventIds ?? (eventId === undefined ? [] : [eventId]));
  const hasOwnTracker = useTracker(game) !== undefined;
  const types = useLiveVideoEligibility(game.eventId, filterDataVizTypes(mediaTypes, hasOwnTracker));
  const media = types && shownMedia.flatMap((shown) => types.filter(({ mediaType }) => mediaType === shown));
  return { game, media };
}
