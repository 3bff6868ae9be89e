import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';

/** Which kinds of promotion the service may send. */
export const usePromotionSwitches = () => ({
  isQvProEnabled: Boolean(useFeatureFlag(Multivariant.FEZZA_QVPRO_PHASE_II)),
  generosityGamesEnabled: useFeatureFlag(Flag.FEZZA_STIMULUS),
  adaptiveTokenEnabled: useFeatureFlag(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN),
});
