import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useWhenSeen } from '#/analytics/screens/useWhenSeen';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStateSelector } from '#/store/useStateSelector';
import type { RewardOrXSellWallet } from '../model/rewardKinds';
import { areRewardsPending } from '../model/rewardsSlice';

/** Tells once what the customer holds. */
export function useShowcaseAnalytics(rewards: readonly Pick<RewardOrXSellWallet, 'type'>[]) {
  const { analytics } = useDependencies();
  const isKnown = !useStateSelector(areRewardsPending);
  useWhenSeen(isKnown || undefined, () =>
    analytics.log(EventNames.REWARDS_MODULE_VIEWED, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: rewards.length,
      module: ModuleNames.REWARDS_DRAWER,
      userRewards: rewards.length > 0 ? rewards.map(({ type }) => type) : ['none'],
      rewardsCount: rewards.length > 0 ? String(rewards.length) : 'none',
    }),
  );
}
