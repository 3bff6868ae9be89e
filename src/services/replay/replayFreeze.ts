import type { ReplayRecord } from './debugSlice';
import { isReplayAvailable } from './isReplayAvailable';

/** While one data source is played back, all others keep what they last showed. */
export enum ReplayState {
  IDLE,
  HOLD,
  RELEASED,
}

export function getFreezeForReplay(sourceName: string, record: ReplayRecord | null | undefined): ReplayState {
  if (!record || !isReplayAvailable()) return ReplayState.IDLE;
  return record.sourceName === sourceName ? ReplayState.RELEASED : ReplayState.HOLD;
}

export const isFrozen = (state: ReplayState) => state === ReplayState.HOLD && isReplayAvailable();
