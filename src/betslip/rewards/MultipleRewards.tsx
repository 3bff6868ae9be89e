/*
 * Sums up the rewards of a bet in one button, which shows either the applied reward or the number
 * on offer, and opens the drawer with all of them. The parent holds the open state, because it
 * must keep this component drawn while the drawer is up even if the bet's rewards run out.
 */
import type { ReactNode } from 'react';
import { selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getWagerValueFromBetKey } from '../model/selectors/betKeySelectors';
import { flushAmounts } from '../wager/useAmountText';
import { RewardsDrawer } from './drawer/RewardsDrawer';
import { getRewardDetailsProperties } from './getRewardDetailsProperties';
import { MultipleRewardsCTA } from './pills/MultipleRewardsCTA';
import { RewardAppliedCTA } from './pills/RewardAppliedCTA';

interface MultipleRewardsProps {
  betKey: BetKey;
  /**
   * Not used here, only handed on to the drawer.
   */
  runnerDetails?: ReactNode;
  isDrawerOpen: boolean;
  setIsDrawerOpen: (isOpen: boolean) => void;
}

/** Says which reward the bet has, or how many it could have, and leads to all of them. */
export function MultipleRewards({ betKey, runnerDetails, isDrawerOpen, setIsDrawerOpen }: MultipleRewardsProps) {
  // availableRewards is a count: 1 picks the 'seeOne' label, and other numbers, 0 included, pick
  // 'seeAll'.
  const { availableRewards, selectedReward } = useStateSelector(selectMultipleRewards(betKey));
  const wager = useStateSelector(getWagerValueFromBetKey(betKey));
  function open() {
    // The drawer begins with the bet as it is now.
    flushAmounts();
    // The drawer is mounted only while this is true, so each opening starts it afresh.
    setIsDrawerOpen(true);
  }
  // With no reward selected both stay undefined and the button with the count is drawn. For a
  // value "$5" and a title "Bonus Bet" the label speaks of "$5 Bonus Bet"; without a value it is
  // the title alone.
  const { title, value } = selectedReward ? getRewardDetailsProperties(selectedReward, wager) : {};
  return (
    <>
      {selectedReward && title !== undefined ? (
        <RewardAppliedCTA
          icon={generosityIconMap[selectedReward.type].iconName}
          remoteIconUrl={selectedReward.type === 'ADAPTIVE' ? selectedReward.content?.group?.iconUrl : undefined}
          rewardLabel={title}
          rewardValue={value}
          accessibilityLabel={QVLocalisedString('generosity.betslip.accessibility.drawer.multipleRewardApplied', {
            reward: [value, title].filter(Boolean).join(' '),
          })}
          onTapTouchable={open}
        />
      ) : (
        <MultipleRewardsCTA
          numberOfRewards={availableRewards}
          accessibilityLabel={QVLocalisedString(
            `generosity.betslip.accessibility.drawer.${availableRewards === 1 ? 'seeOne' : 'seeAll'}`,
            { amount: availableRewards },
          )}
          onTapTouchable={open}
        />
      )}
      {isDrawerOpen && (
        <RewardsDrawer betKey={betKey} runnerDetails={runnerDetails} onClosed={() => setIsDrawerOpen(false)} />
      )}
    </>
  );
}
