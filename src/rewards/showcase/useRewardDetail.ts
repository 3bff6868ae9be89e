import { useState } from 'react';
import { EventNames, ModuleNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { generosityShowcaseAnalytics } from '../sheet/generosityShowcaseAnalytics';

export const RIBBON_MODULE = ModuleNames.MAIN_RIBBON;

/** What a press on the ribbon does: it leads to the page of rewards or, without one, shows them here. */
export function useRewardDetail(rewardsCount: number) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const hasPage = useFeatureFlag(Flag.FEZZA_REWARDS_HUB_LINK);
  const [isExpanded, setIsExpanded] = useState(false);
  const log = (event: EventName) =>
    generosityShowcaseAnalytics(analytics, { event, module: RIBBON_MODULE, rewardsCount });

  function toggleRewards() {
    if (hasPage) {
      log(EventNames.REWARDS_CONTEXTUAL_REWARDS_HUB_REDIRECT);
      navigate(RouteNames.PROMOTIONS);
      return;
    }
    log(isExpanded ? EventNames.REWARDS_CONTEXTUAL_CLOSED : EventNames.REWARDS_CONTEXTUAL_OPENED);
    setIsExpanded(!isExpanded);
  }
  return { toggleRewards, isExpanded };
}
