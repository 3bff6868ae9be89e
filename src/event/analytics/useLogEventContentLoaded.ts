import { useLogContentLoadedWithParams } from '#/analytics';
import { useOwnSelector } from '#/store/useOwnSelector';
import { createGetMediaTypes } from '#/live/model/liveRecordSelectors';
import { MediaTypes } from '#/live/model/liveVocabulary';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventRecord } from '../model/eventRecordSelectors';

export const onDisplayValues: Readonly<Partial<Record<string, string>>> = {
  [MediaTypes.LIVE_VIDEO]: 'video_view',
  [MediaTypes.MATCH_STATS]: 'stats_view',
  [MediaTypes.VISUALIZATION]: 'match_view',
  [MediaTypes.INHOUSE_VISUALIZATION]: 'match_view',
};

interface EventShown {
  eventId: number;
  inPlay: boolean;
  /** It goes on to hold for the page: without it, later events would not know their tab. */
  tabActive?: string;
  /** What the event can be followed with; nothing until that is known. */
  mediaTypes: readonly string[] | undefined;
}

/** Before a game begins there is nothing to follow it with, whatever is announced. */
export function getEventScreenAnalyticsParameters({ eventId, inPlay, tabActive, mediaTypes = [] }: EventShown) {
  const shown = inPlay ? mediaTypes : [];
  return {
    isStatsAvailable: shown.some((type) => type !== MediaTypes.LIVE_VIDEO),
    onDisplay: onDisplayValues[shown[0] ?? ''] ?? 'none',
    isLive: inPlay,
    eventId,
    couponPillActive: '',
    tabActive,
  };
}

/** Tells once that the page of a game shows its content. */
export function useLogEventContentLoaded(eventId: number, inPlay: boolean, hasContent: boolean) {
  const mediaTypes = useOwnSelector(createGetMediaTypes, { eventId });
  const tabActive = useStateSelector((state) => getEventRecord(state, { eventId })?.selectedTabName);
  useLogContentLoadedWithParams(
    { eventId, inPlay, tabActive, mediaTypes: mediaTypes?.map(({ mediaType }) => mediaType) },
    (shown) => hasContent && (!inPlay || shown.mediaTypes !== undefined),
    getEventScreenAnalyticsParameters,
  );
}
