import { useState } from 'react';
import type { ModuleNames } from '#/analytics';
import { Column, RowDivider } from '#/design-system/sportsbook';
import { areRewardsPending } from '#/rewards/model/rewardsSlice';
import { isBalanceHidden } from '#/store/session';
import { useStateSelector } from '#/store/useStateSelector';
import { GenerosityAccountCard } from './GenerosityAccountCard';
import { AwaitedRewards } from './AwaitedRewards';
import { useTrackRewardsAnalytic } from './generosityAnalytics';
import { RewardsTitle } from './RewardsTitle';
import { useGetGenerosityListItems } from './useGetGenerosityListItems';

interface GenerosityListProps {
  moduleName: ModuleNames;
  /** Of the popup that holds the list. */
  isOpen?: boolean;
}

/** The customer's rewards and bonuses; hidden together with the balance. */
export function GenerosityList({ moduleName, isOpen }: GenerosityListProps) {
  const isPending = useStateSelector(areRewardsPending);
  // What comes later than the list stays folded, or all below would move under the finger.
  const [isRewardsHidden, setIsRewardsHidden] = useState(isPending);
  const items = useGetGenerosityListItems(moduleName);
  const isHidden = useStateSelector(isBalanceHidden);
  useTrackRewardsAnalytic({ isOpen, isRewardsHidden, moduleName });
  if (isHidden || (items.length === 0 && !isPending)) return null;

  return (
    <Column backgroundColor="plain" borderTopWidth={1} borderTopColor="internal">
      <RewardsTitle isRewardsHidden={isRewardsHidden} setRewardState={setIsRewardsHidden} />
      {!isRewardsHidden &&
        items.map((item, index) => (
          <Column key={`${item.type}-${index}`}>
            {index > 0 && <RowDivider />}
            <GenerosityAccountCard {...item} />
          </Column>
        ))}
      {!isRewardsHidden && isPending && <AwaitedRewards />}
    </Column>
  );
}
