import { useRef, useState } from 'react';
import { RewardsDrawerFrame } from '#/betslip/rewards/drawer/RewardsDrawerFrame';
import { RewardButtonGroupHeading } from '#/betslip/rewards/drawer/RewardButtonGroupHeading';
import { useRewardDrawerModalNavigation } from '#/betslip/rewards/drawer/useRewardDrawerModalNavigation';
import { flushAmounts } from '#/betslip/wager/useAmountText';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BetInputField } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { ToWinField } from '../../betslip/amounts/ToWinField';
import { WagerField } from '../../betslip/amounts/WagerField';
import type { BetCombination, ObpBetKey } from '../../model/bets/betIds';
import type { ObpBetReward } from '../../model/builderRewards';
import { EntryValueUpdatedBy, findAppliedOffer } from '../../model/entries/entryValue';
import { getEntryValueFromBetKey } from '../../model/selectors/betslipSelectors';
import { applyRewardToBet, removeRewardFromBet } from '../changeReward';
import { RewardDrawerHeader } from './RewardDrawerHeader';
import { RewardDrawerLineItem } from './RewardDrawerLineItem';
import { getTrialEntry, pressReward, type RewardTrial, settleWinnings, startTrial } from './rewardTrial';

interface RewardDrawerProps {
  betKey: ObpBetKey;
  bet: BetCombination;
  rewards: readonly ObpBetReward[];
  /** It has gone from the screen. */
  onClosed: () => void;
}

const rewardTypes = ['PROFIT_BOOST', 'BONUS_BET'] as const;

/** All rewards that fit a bet. They can be tried here: the bet stays as it is until the customer keeps one. */
export function RewardDrawer({ betKey, bet, rewards, onClosed }: RewardDrawerProps) {
  const dispatch = useStoreDispatch();
  const entryOnBetslip = useStateSelector((state) => getEntryValueFromBetKey(state, betKey));
  const navigation = useRewardDrawerModalNavigation(onClosed);
  const [trial, setTrial] = useState(() => startTrial(rewards, entryOnBetslip));
  // An amount that is still being written arrives with the press on a button.
  const latest = useRef(trial);
  function change(next: RewardTrial) {
    latest.current = next;
    setTrial(next);
  }
  const write = (inputField: BetInputField) => (text: string) =>
    change({ ...latest.current, written: { inputField, text, updatedBy: EntryValueUpdatedBy.USER } });
  function settle() {
    flushAmounts();
    change(settleWinnings(latest.current, getTrialEntry(latest.current, bet)));
  }
  function choose(reward: ObpBetReward) {
    flushAmounts();
    change(pressReward(latest.current, reward, getTrialEntry(latest.current, bet)));
  }
  function addReward() {
    flushAmounts();
    const chosen = rewards.find(({ id }) => id === latest.current.rewardId);
    if (chosen) dispatch(applyRewardToBet(betKey, chosen, getTrialEntry(latest.current, bet).WAGER));
  }
  const { rewardId } = trial;
  const entry = getTrialEntry(trial, bet);
  const selected = rewards.find(({ id }) => id === rewardId);
  return (
    <RewardsDrawerFrame
      navigation={navigation}
      header={
        <RewardDrawerHeader
          betKey={betKey}
          bet={bet}
          boostedOdds={findAppliedOffer({ ...bet, appliedRewardId: rewardId })?.edgePrice}
        />
      }
      inputs={
        <Row gap="siblingSpace">
          <WagerField
            entry={entry.WAGER}
            hasBonusBet={selected?.type === 'BONUS_BET'}
            onChangeText={write(BetInputField.WAGER)}
          />
          <ToWinField
            entry={entry.TO_WIN}
            isBoosted={selected?.type === 'PROFIT_BOOST'}
            onChangeText={write(BetInputField.TO_WIN)}
            onBlur={settle}
          />
        </Row>
      }
      hasReward={selected !== undefined}
      onAddReward={addReward}
      onDropReward={() => bet.appliedRewardId !== undefined && dispatch(removeRewardFromBet(betKey))}
      onDismiss={() => undefined}
    >
      {rewardTypes.map((type) => {
        const ofType = rewards.filter((reward) => reward.type === type);
        const [first] = ofType;
        if (!first) return null;
        return (
          <Column key={type} accessibilityRole="radiogroup">
            <RewardButtonGroupHeading
              reward={{ type }}
              onInfoIconInteraction={() => navigation.onInfoIconInteraction(first.id)}
            />
            {ofType.map((reward) => (
              <RewardDrawerLineItem
                key={reward.id}
                reward={reward}
                isSelected={reward.id === rewardId}
                wager={entry.WAGER.decimal}
                onPress={() => choose(reward)}
              />
            ))}
          </Column>
        );
      })}
    </RewardsDrawerFrame>
  );
}
