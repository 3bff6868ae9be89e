import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column, Text, Touchable } from '#/design-system/sportsbook';
import { haveRewardsFailed, rewardsActions } from '#/rewards/model/rewardsSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Where the customer's rewards will stand: they are on their way, or can't be had now. */
export function AwaitedRewards() {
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
