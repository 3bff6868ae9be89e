import { useOwnSelector } from '#/store/useOwnSelector';
import { useLiveVideoEligibility } from '#/content-components/streaming/useLiveVideoEligibility';
import { createGetMediaTypes } from '#/live/model/liveRecordSelectors';
import { filterDataVizTypes, getMediaTypes } from '#/live/model/mediaTypes';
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
  // The list that the customer came from has often learnt it already.
  const known = useOwnSelector(createGetMediaTypes, { eventId });
  const hasOwnTracker = useTracker({ eventTypeId, competitionId }) !== undefined;
  const media =
    useLiveVideoEligibility(eventId, filterDataVizTypes(getMediaTypes(score, known), hasOwnTracker)) ?? noMedia;
  return { media, eventStatus, hasOwnTracker };
}
