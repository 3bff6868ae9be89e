import { useState } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import type { RewardOrXSellWallet } from '../model/rewardKinds';
import { rewardsActions } from '../model/rewardsSlice';

const updates = [rewardsActions.setRewards.type];

/**
 * Tells once what the customer holds: from the first answer on, as what is known before it may be old, and while they look
 * at it, as reports carry the name of the screen in front.
 */
export function useShowcaseAnalytics(rewards: readonly Pick<RewardOrXSellWallet, 'type'>[]) {
  const { analytics } = useDependencies();
  const [isCurrent, setIsCurrent] = useState(false);
  useObserveStoreAction(updates, () => setIsCurrent(true));
  const isInFront = useHostScreenIsActive();
  const [isTold, setIsTold] = useState(false);
  if (isCurrent && isInFront && !isTold) setIsTold(true);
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
