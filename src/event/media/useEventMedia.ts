import { useLiveVideoEligibility } from '#/content-components/streaming/useLiveVideoEligibility';
import { filterDataVizTypes } from '#/live/model/mediaTypes';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { useGetEventPageScore } from '../scoreboard/useGetEventPageScore';
import type { GameShown } from './LiveMedium';
import { useTracker } from './tracker/findTracker';

const noMedia: readonly MediaTypeEntry[] = [];

/** What the customer can follow a live event with. */
export function useEventMedia({ eventId, eventTypeId, competitionId }: GameShown) {
  const { data: eventStatus } = useGetEventStatus(eventId);
  const { data: score } = useGetEventPageScore({
    eventId,
    inPlay: true,
    isDalScoreAvailable: eventStatus?.isScoreAvailable,
  });
  const hasOwnTracker = useTracker({ eventTypeId, competitionId }) !== undefined;
  const media = useLiveVideoEligibility(eventId, filterDataVizTypes(score?.mediaTypes, hasOwnTracker)) ?? noMedia;
  return { media, eventStatus };
}
