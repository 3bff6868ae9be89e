import { type RefObject, useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { useHasValueChanged } from '#/config/rendering/useHasValueChanged';
import { useStateSelector } from '#/store/useStateSelector';
import { getReplayTimestamp } from '#/services/replay/debugSlice';
import { isReplayAvailable } from '#/services/replay/isReplayAvailable';
import { getFreezeForReplay, isFrozen, ReplayState } from '#/services/replay/replayFreeze';
import type { ReplayHeaders } from '#/services/replay/replayHeaders';
import { getReplayHeadersForAperture } from './pageReplayHeaders';

type HeaderBuilder = (tab?: string) => ReplayHeaders | undefined;

/** Builds the headers for a screen's requests. Whether there are any is settled when the screen is first drawn. */
export function useReplayHeaders(sourceName: string): RefObject<HeaderBuilder> {
  const { runtimeEnv, store } = useDependencies();
  const isAvailable = useRef(isReplayAvailable());
  const environment = useRef(runtimeEnv.target);
  return useRef<HeaderBuilder>((tab) =>
    isAvailable.current
      ? getReplayHeadersForAperture(sourceName, store.getState(), environment.current, tab)
      : undefined,
  );
}

/** Whether the data source keeps what it shows while another is played back. */
export function useFreezeForReplay(sourceName: string): ReplayState {
  const isOn = useFeatureFlag(Flag.USE_REPLAY);
  const record = useStateSelector(getReplayTimestamp);
  return isOn && isWeb ? getFreezeForReplay(sourceName, record) : ReplayState.IDLE;
}

/** How a data source takes part; whoever uses it hands its request to `useManualReplayRequest`. */
export function useReplay(sourceName: string) {
  const headers = useReplayHeaders(sourceName);
  const state = useFreezeForReplay(sourceName);
  return { headers, state, isHeld: isFrozen(state) };
}

/** Asks again as soon as another time is chosen to play back from. */
export function useManualReplayRequest(
  request: () => void,
  headers: RefObject<HeaderBuilder | undefined>,
  state: ReplayState,
) {
  const isOn = useFeatureFlag(Flag.USE_REPLAY) && isWeb;
  const hasTimeChanged = useHasValueChanged(useStateSelector(getReplayTimestamp)?.timestamp);
  const latestRequest = useRef(request);
  useEffect(() => {
    latestRequest.current = request;
  });
  useEffect(() => {
    if (!isOn || !hasTimeChanged || state === ReplayState.HOLD) return;
    if (headers.current?.()) latestRequest.current();
  }, [hasTimeChanged, state, isOn, headers]);
}
