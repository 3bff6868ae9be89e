import { useDependencies } from '#/config/dependencies/DependencyContext';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

export const defaultPreLiveStateConfig = {
  message: QVLocalisedString('preLiveState.message.defaultBannerMessage'),
  betButtonMessage: QVLocalisedString('preLiveState.message.defaultBetButtonMessage'),
};

/** What to say while betting hasn't begun in the customer's region; nothing once it has. */
export function usePreLiveStateConfig() {
  const isPreLive = useFeatureFlag(Flag.ZEP_PRE_LIVE_STATE);
  const { config, runtimeEnv } = useDependencies();
  const region = useStateSelector(getSportsbookRegion)?.toUpperCase() ?? '';
  if (!isPreLive) return undefined;
  const launch = config.preLiveStateLaunch;
  const regions = runtimeEnv.target === EnvironmentFlag.PROD ? launch?.prod : launch?.test;
  const ownConfig = regions?.includes(region) ? launch?.states[region] : undefined;
  return ownConfig ?? defaultPreLiveStateConfig;
}
