/*
 * Joins what the caller says a game offers with the leagues each feature covers, and gives one
 * flag each for plays, box score and score.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { leaguesWithBoxScore, leaguesWithPlays } from '#/live/model/liveBettingFeatures';
import { useFollowedLeagues } from '#/live/scores/useFollowedLeagues';

/** What can be followed of a competition's games. */
export function useMyBetsLiveBettingFeatures(
  comp: string | undefined,
  hasPlayByPlay?: boolean,
  hasBoxScore?: boolean,
  hasScore?: boolean,
) {
  const isOnForNFL = useFeatureFlag(Flag.VORN_LSC_MY_BETS_NFL);
  const followedLeagues = useFollowedLeagues();
  const isCovered = (leagues: readonly string[]) => comp !== undefined && leagues.includes(comp);
  // Only a strict true counts, so an omitted argument switches its feature off. NFL scores pass by
  // the feature flag alone, or without it if the followed leagues include NFL.
  return {
    isPlayByPlayAvailable: hasPlayByPlay === true && isCovered(leaguesWithPlays),
    isBoxScoreAvailable: hasBoxScore === true && isCovered(leaguesWithBoxScore),
    isScoreAvailable: hasScore === true && ((comp === 'NFL' && isOnForNFL) || isCovered(followedLeagues)),
  };
}
