/*
 * Fetches the score of one event through a cached query and reshapes the answer for its consumers.
 * Event, region and play state make up the cache key. The freshness helpers set the polling
 * interval and staleness, and see the last answer only while the optimisation flag is on. Besides
 * the interval, a manual replay or a return from the background can start a request.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getOtherStateModal } from '#/my-bets/model/myBetsSlice';
import { useManualReplayRequest, useReplay } from '#/navigation/replay/replayHooks';
import type { ScoreDocument } from '#/services/documents/live/scores';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import type { Live } from '#/services/liveData/liveAnswers';
import { getDevState } from '#/services/replay/debugSlice';
import { parseSportDetails } from '#/services/documents/live/sportDetails';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { calcScoreInterval, calcScoreStaleTime } from './freshness';
import { structuralSharingScoreByDAL } from './structuralSharing';

/** Asks once more when the customer comes back to the app. */
function useRetryFromBackground({ makeRequest, isEnabled }: { makeRequest(): unknown; isEnabled: boolean }) {
  const isOptimised = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_OPTIMIZATIONS);
  const isForced = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_FORCE_REFETCH_FROM_BACKGROUND);
  const isActive = isEnabled && (isOptimised || isForced);
  const wasInBackground = useRef(false);
  const ask = useEffectEvent(makeRequest);
  useEffect(() => {
    if (!isActive) return undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') wasInBackground.current = true;
      // Only a change to 'active' after a real 'background' counts. On iOS the state can also go
      // to 'inactive' and back, and that alone asks for nothing.
      if (state !== 'active' || !wasInBackground.current) return;
      wasInBackground.current = false;
      ask();
    });
    return () => subscription.remove();
  }, [isActive]);
}

export const SCORE_QUERY_KEY = 'QVX_API_SCORE';

/** The other region that the customer looks at; none asks for their own. */
const selectOtherRegion = (state: RootState) => getOtherStateModal(state) ?? (getDevState(state) ? 'DEV' : null);

function mapToIPSContract(answer: ScoreDocument | undefined) {
  if (!answer) return undefined;
  const { dataViz, playerProps } = answer;
  // An empty playerProps object is handed on as undefined, so callers have a single case of "none"
  // to check.
  const hasPlayerProps = playerProps && Object.keys(playerProps).length > 0;
  return {
    dataViz,
    sportDetails: parseSportDetails(answer),
    playerProps: hasPlayerProps ? playerProps : undefined,
  };
}

/** The score of one event, current while the event is on and its screen is in front. */
export function useGetScore(eventId: number | undefined, inPlay: boolean, isEnabled = true) {
  const { methods } = useDependencies();
  const isOptimised = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_OPTIMIZATIONS);
  const otherRegion = useStateSelector(selectOtherRegion);
  const ownRegion = useStateSelector(getSportsbookRegion);
  const replay = useReplay('Score');
  const isOnScreen = useHostScreenIsActive();
  // Without the optimisation an answer's own age doesn't count.
  const ageOf = (answer: Live<ScoreDocument> | undefined) => (isOptimised ? answer : undefined);

  // The final score is a question of its own: the last one of the game may be hours old.
  const queryKey = `${SCORE_QUERY_KEY}-${eventId}-${otherRegion ?? ownRegion}-${inPlay}`;
  // Event 42 in the customer's own region NY has the key QVX_API_SCORE-42-NY-true during play.
  // Once play ends the last part turns to false, and a separate cache entry is used.
  const { data, makeRequest } = useQueryAPI<Live<ScoreDocument>>(
    {
      queryKey,
      // The replay headers are read when the request is made, not at render, so a repeated request
      // carries the current ones.
      request: () => methods[HostType.QVX_API].getScore.fetch(eventId ?? '', otherRegion, replay.headers.current()),
      // Off screen this gives false instead of a number, which stops the polling.
      refetchInterval: ({ state }) => isOnScreen && calcScoreInterval({ ...state, data: ageOf(state.data) }, inPlay),
      staleTime: ({ state }) => calcScoreStaleTime(ageOf(state.data), inPlay),
      notifyOnChangeProps: ['data'],
      structuralSharing: structuralSharingScoreByDAL,
    },
    isEnabled && Boolean(eventId) && !replay.isHeld,
  );
  useManualReplayRequest(() => void makeRequest(), replay.headers, replay.state);
  useRetryFromBackground({ makeRequest, isEnabled: isEnabled && Boolean(eventId) });

  // A disabled hook gives no data even if the cache has some. The key goes along so that a caller
  // can watch the same query, for instance with useSilentSince.
  return { data: mapToIPSContract(isEnabled ? data : undefined), queryKey };
}
