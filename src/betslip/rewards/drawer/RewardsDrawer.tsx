import { type ReactNode, useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { type RewardItem, selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import { isEarlyWinReward } from '#/rewards/model/rewardKinds';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetSlipRunnerDetails } from '../../betCell/BetSlipRunnerDetails';
import { toggleReward } from '../../model/betRewards/toggleReward';
import type { BetLeg } from '../../model/betslipTypes';
import { getWagerValueFromBetKey } from '../../model/selectors/betKeySelectors';
import { BetInputs } from '../../wager/BetInputs';
import { EarlyWinTokenLegSelector } from '../earlyWin/EarlyWinTokenLegSelector';
import { findOnlyLeg } from '../earlyWin/findOnlyLeg';
import { getMappedSections } from './getMappedSections';
import { RewardButtonGroupHeading } from './RewardButtonGroupHeading';
import { RewardRow } from './RewardRow';
import { RewardsDrawerFrame } from './RewardsDrawerFrame';
import { useRewardDrawerModalNavigation } from './useRewardDrawerModalNavigation';
import { useRewardTrial } from './useRewardTrial';

interface RewardsDrawerProps {
  betKey: BetKey;
  /** What the bet is on. */
  runnerDetails?: ReactNode;
  /** It has gone from the screen. */
  onClosed: () => void;
}

/** All rewards that fit a bet. What is pressed is on the bet at once, with its price and winnings. */
export function RewardsDrawer({ betKey, runnerDetails, onClosed }: RewardsDrawerProps) {
  const dispatch = useStoreDispatch();
  const { rewardsByType } = useStateSelector(selectMultipleRewards(betKey));
  const wager = useStateSelector(getWagerValueFromBetKey(betKey));
  const { hasReward, restore, keep, dropReward } = useRewardTrial(betKey);
  const navigation = useRewardDrawerModalNavigation(onClosed);
  const [earlyWinId, setEarlyWinId] = useState('');

  const apply = (rewardId: string, leg?: BetLeg) => dispatch(toggleReward(betKey, rewardId, leg));
  function openLegSelector({ id }: RewardItem) {
    setEarlyWinId(String(id));
    navigation.onOpenEarlyWinLegSelector();
  }
  function choose(reward: RewardItem) {
    if (reward.isSelected) return;
    const leg = findOnlyLeg(reward);
    if (isEarlyWinReward(reward) && !leg) openLegSelector(reward);
    else apply(String(reward.id), leg);
  }
  return (
    <RewardsDrawerFrame
      navigation={navigation}
      header={runnerDetails ?? <BetSlipRunnerDetails betKey={betKey} isSteady />}
      inputs={<BetInputs betKey={betKey} betName={QVLocalisedString('generosity.promotionsHub.rewards')} />}
      hasReward={hasReward}
      onAddReward={keep}
      onDropReward={dropReward}
      onDismiss={restore}
      legSelector={
        <EarlyWinTokenLegSelector
          betKey={betKey}
          rewardId={earlyWinId}
          onCancel={navigation.onCloseEarlyWinLegSelector}
          onConfirm={(leg) => {
            apply(earlyWinId, leg);
            navigation.onCloseEarlyWinLegSelector();
          }}
        />
      }
    >
      {getMappedSections(rewardsByType).map(({ key, data }) => (
        <Column key={key} accessibilityRole="radiogroup">
          <RewardButtonGroupHeading
            reward={data[0]}
            onInfoIconInteraction={() => navigation.onInfoIconInteraction(data[0].id)}
          />
          {data.map((reward) => (
            <RewardRow
              key={reward.id}
              reward={reward}
              wager={wager}
              onChoose={() => choose(reward)}
              onOpenEarlyWinSelector={betKey.id === BetStateId.SINGLE ? undefined : () => openLegSelector(reward)}
            />
          ))}
        </Column>
      ))}
    </RewardsDrawerFrame>
  );
}
