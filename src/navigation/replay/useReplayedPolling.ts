import type { OperationHandle } from '#/services/http/httpTypes';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { isFrozen } from '#/services/replay/replayFreeze';
import type { ReplayHeaders } from '#/services/replay/replayHeaders';
import { useFreezeForReplay, useManualReplayRequest, useReplayHeaders } from './replayHooks';

/** Keeps a page's data current; recorded answers of its source can be played back in place of new ones. */
export function useReplayedPolling<Result>(
  sourceName: string,
  start: (headers: ReplayHeaders | undefined) => OperationHandle<Result>,
  intervalInMs: number,
  isEnabled = true,
) {
  const headers = useReplayHeaders(sourceName);
  const freeze = useFreezeForReplay(sourceName);
  const polling = usePollingAPI(() => start(headers.current()), intervalInMs, isEnabled && !isFrozen(freeze));
  useManualReplayRequest(() => void polling.makeManualRequest(), headers, freeze);
  return polling;
}
