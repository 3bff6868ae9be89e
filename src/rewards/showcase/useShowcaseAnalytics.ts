import { useState } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useStateSelector } from '#/store/useStateSelector';
import type { RewardOrXSellWallet } from '../model/rewardKinds';
import { areRewardsPending } from '../model/rewardsSlice';

/** Tells once what the customer holds: while they look at it, as reports carry the name of the screen in front. */
export function useShowcaseAnalytics(rewards: readonly Pick<RewardOrXSellWallet, 'type'>[]) {
  const { analytics } = useDependencies();
  const isPending = useStateSelector(areRewardsPending);
  const isInFront = useHostScreenIsActive();
  const [isTold, setIsTold] = useState(false);
  // The next customer's are others.
  if (isTold ? isPending : !isPending && isInFront) setIsTold(!isTold);
  useWhenOpened(isTold || undefined, () =>
    analytics.log(EventNames.REWARDS_MODULE_VIEWED, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: rewards.length,
      module: ModuleNames.REWARDS_DRAWER,
      userRewards: rewards.length > 0 ? rewards.map(({ type }) => type) : ['none'],
      rewardsCount: rewards.length > 0 ? String(rewards.length) : 'none',
    }),
  );
}
