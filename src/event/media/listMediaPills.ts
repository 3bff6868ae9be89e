import { EventTypeId } from '#/config/sports/eventTypeId';
import { getLiveBettingFeatures } from '#/live/model/liveBettingFeatures';
import { MediaTypes } from '#/live/model/liveVocabulary';
import type { MediaPill } from '#/event/media/NewPillBar';
import type { LiveEventStatusDocument } from '#/services/documents/live/scores';
import { LiveMedia } from '../model/eventPageOptions';
import { hasTracker, hasVideo } from './useSelectedMedia';

interface PillsRequest {
  currentEventMediaTypes: readonly string[];
  eventTypeId: number;
  eventStatus: LiveEventStatusDocument | undefined;
}

/** What a live event can be followed with. Our own statistics come before a supplier's. */
export function listMediaPills({ currentEventMediaTypes, eventTypeId, eventStatus }: PillsRequest): MediaPill[] {
  const { isBoxScoreAvailable, isPbpAvailable } = getLiveBettingFeatures(eventStatus);
  const hasStats = isBoxScoreAvailable || isPbpAvailable;
  const stats = { title: QVLocalisedString('event.pillBar.stats'), icon: 'dataVizStats' } as const;
  return [
    {
      id: LiveMedia.STREAM,
      title: QVLocalisedString('event.pillBar.streamLive'),
      toggledTitle: QVLocalisedString('event.pillBar.hideStream'),
      icon: 'videoStreaming',
      shouldRender: hasVideo(currentEventMediaTypes),
    },
    {
      id: LiveMedia.TRACKER,
      title: QVLocalisedString('event.pillBar.trackLive'),
      toggledTitle: QVLocalisedString('event.pillBar.hideTracker'),
      icon: eventTypeId === EventTypeId.FOOTBALL ? 'soccerPitch' : 'dataVizSelector',
      shouldRender: hasTracker(currentEventMediaTypes),
    },
    {
      ...stats,
      id: LiveMedia.EXTERNAL_STATS,
      shouldRender: !hasStats && currentEventMediaTypes.includes(MediaTypes.DATA_VISUALIZATION),
    },
    { ...stats, id: LiveMedia.STATS, shouldRender: hasStats },
  ];
}
