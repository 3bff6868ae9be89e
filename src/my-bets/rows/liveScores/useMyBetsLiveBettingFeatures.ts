import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { leaguesWithBoxScore, leaguesWithPlays } from '#/live/model/liveBettingFeatures';

/** What can be followed of a competition's games. */
export function useMyBetsLiveBettingFeatures(
  comp: string | undefined,
  hasPlayByPlay?: boolean,
  hasBoxScore?: boolean,
  hasScore?: boolean,
) {
  const isOnForNFL = useFeatureFlag(Flag.VORN_LSC_MY_BETS_NFL);
  const scored = useFeatureFlag(Multivariant.VORN_DAL_SCORE);
  const competitions = typeof scored === 'object' ? scored.supportedCompetitions : undefined;
  const isCovered = (list: readonly string[] | undefined) => comp !== undefined && list?.includes(comp) === true;
  return {
    isPlayByPlayAvailable: hasPlayByPlay === true && isCovered(leaguesWithPlays),
    isBoxScoreAvailable: hasBoxScore === true && isCovered(leaguesWithBoxScore),
    isScoreAvailable: hasScore === true && ((comp === 'NFL' && isOnForNFL) || isCovered(competitions)),
  };
}
