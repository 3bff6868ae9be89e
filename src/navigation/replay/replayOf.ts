import { EMPTY, type Observable } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { debugActions, getReplayTimestamp } from '#/services/replay/debugSlice';
import { isReplayAvailable } from '#/services/replay/isReplayAvailable';
import { getFreezeForReplay, isFrozen } from '#/services/replay/replayFreeze';
import type { ReplayHeaders } from '#/services/replay/replayHeaders';
import { getReplayHeadersForAperture } from './pageReplayHeaders';

interface Replay {
  /** Another time to play back from: ask at once. */
  timeChanges(): Observable<unknown>;
  /** True while another source is played back: this one keeps what it last brought. */
  isFrozen(): boolean;
  getHeaders(): ReplayHeaders | undefined;
}

/** How a stream takes part when recorded answers are played back. */
export function replayOf(
  sourceName: string,
  { store, runtimeEnv }: Pick<Dependencies, 'store' | 'runtimeEnv'>,
): Replay {
  return {
    timeChanges: () => (isReplayAvailable() ? store.observe(debugActions.setReplayTimestamp.type) : EMPTY),
    isFrozen: () => isFrozen(getFreezeForReplay(sourceName, getReplayTimestamp(store.getState()))),
    getHeaders: () => getReplayHeadersForAperture(sourceName, store.getState(), runtimeEnv.target),
  };
}
