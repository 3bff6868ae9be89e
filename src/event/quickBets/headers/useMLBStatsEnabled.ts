import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';

/** Whether player cards show what the player has done so far. */
export function useMLBStatsEnabled(): boolean {
  const experiment = useFeatureFlag(Multivariant.TRAVOK_QUICK_BETS_MLB_2_117);
  return Boolean(experiment && experiment.stats === true);
}
