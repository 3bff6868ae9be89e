import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';

const none: readonly string[] = [];

/** The leagues whose scores are followed game by game. The others' come with those of all live games, a little later. */
export function useFollowedLeagues(): readonly string[] {
  const scored = useFeatureFlag(Multivariant.VORN_DAL_SCORE);
  return (typeof scored === 'object' ? scored.supportedCompetitions : undefined) ?? none;
}
