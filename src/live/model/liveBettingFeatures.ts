import type { LiveEventStatusDocument } from '#/services/documents/live/scores';

/** Each feature needs tables of its league's own. */
export const leaguesWithPlays: readonly string[] = ['NFL', 'NBA', 'NCAAF', 'NCAAB', 'MLB'];
export const leaguesWithBoxScore: readonly string[] = [...leaguesWithPlays, 'NHL'];

/** What can be told of a game while it is on. */
export function getLiveBettingFeatures(eventStatus: LiveEventStatusDocument = {}) {
  const { comp = '', status = '', isBoxScoreAvailable, isPbpAvailable } = eventStatus;
  const isOver = status.toLowerCase() === 'finished';
  return {
    isBoxScoreAvailable: !isOver && isBoxScoreAvailable === true && leaguesWithBoxScore.includes(comp),
    isPbpAvailable: !isOver && isPbpAvailable === true && leaguesWithPlays.includes(comp),
  };
}
