import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useManualReplayRequest, useReplay } from '#/navigation/replay/replayHooks';
import type { LiveEventStatusDocument } from '#/services/documents/live/scores';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import type { Live } from '#/services/liveData/liveAnswers';
import { EventStatus } from '../model/eventStatus';
import { calcRemainingTtl, SHORTEST_POLL_IN_MS } from './freshness';
import { structuralSharingByEtag } from './structuralSharing';

const STATUS_QUERY_KEY = 'QVX_API_STATUS';
const STATUS_POLL_IN_MS = 60_000;

/** Whether an event is on, and what can be shown of it while it is. */
export function useGetEventStatus(eventId: number | undefined, isEnabled = true) {
  const { methods } = useDependencies();
  const isOptimised = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_OPTIMIZATIONS);
  const replay = useReplay('Status');
  const isOnScreen = useHostScreenIsActive();
  const { data, makeRequest } = useQueryAPI<Live<LiveEventStatusDocument>>(
    {
      queryKey: `${STATUS_QUERY_KEY}-${eventId}`,
      request: () => methods[HostType.QVX_API].getLiveEventStatus.fetch(eventId ?? '', replay.headers.current()),
      refetchInterval: ({ state }) =>
        isOnScreen && (isOptimised ? calcRemainingTtl(state.data, SHORTEST_POLL_IN_MS) : STATUS_POLL_IN_MS),
      notifyOnChangeProps: ['data'],
      structuralSharing: structuralSharingByEtag,
    },
    isEnabled && Boolean(eventId) && !replay.isHeld,
  );
  useManualReplayRequest(() => void makeRequest(), replay.headers, replay.state);
  return { data };
}

export const useIsEventLive = (eventId: number | undefined) =>
  useGetEventStatus(eventId).data?.status?.toLowerCase() === EventStatus.LIVE;
