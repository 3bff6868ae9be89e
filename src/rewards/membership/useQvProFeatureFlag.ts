import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';

/** Whether the paid membership is on offer, and the group of customers that this one is in. */
export function useQvProFeatureFlag(): { enabled: boolean; cohort?: string } {
  const experiment = useFeatureFlag(Multivariant.FEZZA_QVPRO_PHASE_II);
  return experiment ? { enabled: true, cohort: experiment.sanity?.cohort } : { enabled: false };
}
