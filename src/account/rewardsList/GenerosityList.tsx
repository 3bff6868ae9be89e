import { useState } from 'react';
import type { ModuleNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column, Icon, prepareLayoutTransition, RowDivider, Text, Touchable } from '#/design-system/sportsbook';
import { areRewardsPending, haveRewardsFailed, rewardsActions } from '#/rewards/model/rewardsSlice';
import { isBalanceHidden } from '#/store/session';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useHighlight } from '../useHighlight';
import { GenerosityAccountCard } from './GenerosityAccountCard';
import { useTrackRewardsAnalytic } from './generosityAnalytics';
import { useGetGenerosityListItems } from './useGetGenerosityListItems';

/** Where the customer's rewards will stand: they are on their way, or can't be had now. */
function AwaitedRewards() {
  const dispatch = useStoreDispatch();
  const haveFailed = useStateSelector(haveRewardsFailed);
  return (
    <Column minHeight={88} alignChildren="center" contentPosition="center" paddingX="screenEdge">
      {haveFailed ? (
        <>
          <Text textAlign="center">{QVLocalisedString('account.rewards.unavailable')}</Text>
          <Touchable
            accessibilityRole="button"
            minHeight={44}
            contentPosition="center"
            onInteraction={() => dispatch(rewardsActions.rewardsWanted())}
          >
            <Text color="link">{QVLocalisedString('emptyState.networkError.tryAgain')}</Text>
          </Touchable>
        </>
      ) : (
        <ProgressView />
      )}
    </Column>
  );
}

interface RewardsTitleProps {
  isRewardsHidden: boolean;
  setRewardState: (isHidden: boolean) => void;
}

function RewardsTitle({ isRewardsHidden, setRewardState }: RewardsTitleProps) {
  const { isHighlighted, highlightEvents } = useHighlight();
  const color = isHighlighted ? 'primaryAccent' : 'copy';
  return (
    <Touchable
      {...highlightEvents}
      accessibilityRole="button"
      accessibilityState={{ expanded: !isRewardsHidden }}
      direction="row"
      alignChildren="center"
      contentPosition="center"
      gap="siblingSpace"
      minHeight={48}
      onInteraction={() => {
        setRewardState(!isRewardsHidden);
        prepareLayoutTransition();
      }}
    >
      <Icon name="sportIconRewards" size={16} fill={color} />
      <Text fontVariation="bold" fontSize="subheading" color={color}>
        {LocalisedString('rewardsView.yourRewards')}
      </Text>
      <Icon name={isRewardsHidden ? 'arrowDown' : 'arrowUp'} size={16} fill={color} />
    </Touchable>
  );
}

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
