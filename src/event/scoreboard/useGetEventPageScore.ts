import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { calcScoreInterval, calcScoreStaleTime } from '#/live/scores/freshness';
import { structuralSharingByEtag } from '#/live/scores/structuralSharing';
import type { EventPageScore } from '#/services/documents/live/scores';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import type { Live } from '#/services/liveData/liveAnswers';

interface EventPageScoreRequest {
  eventId: number;
  inPlay: boolean;
  /** Without a score there may still be media. */
  isDalScoreAvailable?: boolean;
  isEnabled?: boolean;
}

/** The score at the head of an event's page and what the event can be followed with, current while it is played. */
export function useGetEventPageScore(request: EventPageScoreRequest) {
  const { eventId, inPlay, isDalScoreAvailable = true, isEnabled = inPlay } = request;
  const { getEventPageScore, getMediaTypes } = useDependencies().methods[HostType.QVX_API];
  const isOnScreen = useHostScreenIsActive();
  // The final score is a question of its own: the last one of the game may be hours old.
  const queryKey = `QVX_API_EVENT_PAGE_SCORE-${eventId}-${isDalScoreAvailable}-${inPlay}`;
  const { data } = useQueryAPI<Live<EventPageScore>>(
    {
      queryKey,
      request: () => (isDalScoreAvailable ? getEventPageScore : getMediaTypes).fetch(eventId),
      refetchInterval: ({ state }) => isOnScreen && calcScoreInterval(state, inPlay),
      staleTime: ({ state }) => calcScoreStaleTime(state.data, inPlay),
      notifyOnChangeProps: ['data'],
      structuralSharing: structuralSharingByEtag,
    },
    isEnabled,
  );
  return { data: useLastKnown(data), queryKey };
}
