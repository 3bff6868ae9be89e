import { useOwnSelector } from '#/store/useOwnSelector';
import { createGetHasLiveSportDetails } from '#/live/model/scoreSelectors';
import type { MyBetsScoreboard } from '../../model/rows/rowTypes';
import { useMyBetsLiveBettingFeatures } from './useMyBetsLiveBettingFeatures';

interface ScoredEvent {
  comp?: string;
  isScoreAvailable?: boolean;
}

/** The scoreboard, as long as there is a score to show on it, and whether the event has a finer one than others. */
export function useLiveScoreboard(scoreboard: MyBetsScoreboard | undefined, { comp, isScoreAvailable }: ScoredEvent) {
  const hasScore = useOwnSelector(createGetHasLiveSportDetails, { eventId: scoreboard?.eventId ?? '' });
  const features = useMyBetsLiveBettingFeatures(comp, undefined, undefined, isScoreAvailable);
  return scoreboard && hasScore ? { ...scoreboard, isScoreSupported: features.isScoreAvailable } : undefined;
}
