import type { OperationHandle } from '#/services/http/httpTypes';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import type { ReplayHeaders } from '#/services/replay/replayHeaders';
import { useManualReplayRequest, useReplay } from './replayHooks';

/** Keeps a page's data current; recorded answers of its source can be played back in place of new ones. */
export function useReplayedPolling<Result>(
  sourceName: string,
  start: (headers: ReplayHeaders | undefined) => OperationHandle<Result>,
  intervalInMs: number,
  isEnabled = true,
) {
  const { headers, state, isHeld } = useReplay(sourceName);
  const polling = usePollingAPI(() => start(headers.current()), intervalInMs, isEnabled && !isHeld);
  useManualReplayRequest(() => void polling.makeManualRequest(), headers, state);
  return polling;
}
