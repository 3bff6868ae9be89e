import type { LiveEventStatusDocument } from '#/services/documents/live/scores';
import { isOver } from './eventStatus';

/** Each feature needs tables of its league's own. */
export const leaguesWithPlays: readonly string[] = ['NFL', 'NBA', 'NCAAF', 'NCAAB', 'MLB'];
export const leaguesWithBoxScore: readonly string[] = [...leaguesWithPlays, 'NHL'];

/** What can be told of a game while it is on. */
export function getLiveBettingFeatures(eventStatus: Partial<LiveEventStatusDocument> = {}) {
  const { comp = '', status, isBoxScoreAvailable, isPbpAvailable } = eventStatus;
  const isOn = !isOver(status);
  return {
    isBoxScoreAvailable: isOn && isBoxScoreAvailable === true && leaguesWithBoxScore.includes(comp),
    isPbpAvailable: isOn && isPbpAvailable === true && leaguesWithPlays.includes(comp),
  };
}
