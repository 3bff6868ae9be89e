import type { SportEvent } from '../../world/worldTypes.ts';
import { hasScore } from '../wire/scores.ts';

/** The leagues for which the client has scoreboards and statistics of their own. */
const leagueCodes: Readonly<Partial<Record<number, string>>> = {
  12101: 'NFL',
  12102: 'NCAAF',
  12201: 'NBA',
  12202: 'NCAAB',
  12301: 'MLB',
  12401: 'NHL',
};

export const leagueCodeOf = ({ competitionId }: { competitionId: number }) => leagueCodes[competitionId];

/** What there is to see of an event beside its odds. The client has no plays for ice hockey. */
export function availabilityOf(event: SportEvent) {
  const code = leagueCodeOf(event);
  const isScoreAvailable = hasScore(event);
  const hasStatistics = code !== undefined && isScoreAvailable;
  return {
    isScoreAvailable,
    isBoxScoreAvailable: hasStatistics,
    isPbpAvailable: hasStatistics && code !== 'NHL',
    isQuickBetsAvailable: event.phase === 'live',
  };
}
