/*
 * Lets the customer try rewards and amounts on a local trial, and dispatches only when a reward is
 * added or dropped. The trial starts from the bet's decision, is replaced by each press and each
 * typed amount, and is turned into the shown wager and winnings by getTrialEntry. It is stored
 * together with the bet's legs and no longer counts once those differ. Rendering reads the trial
 * from state, while the handlers read it from a ref, because a flushed amount and a press can
 * follow each other before the next render.
 */
import { useRef, useState } from 'react';
import { RewardsDrawerFrame } from '#/betslip/rewards/drawer/RewardsDrawerFrame';
import { RewardButtonGroupHeading } from '#/betslip/rewards/drawer/RewardButtonGroupHeading';
import { useRewardDrawerModalNavigation } from '#/betslip/rewards/drawer/useRewardDrawerModalNavigation';
import { flushAmounts } from '#/betslip/wager/useAmountText';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { rewardLists } from '#/rewards/model/selectedReward';
import { BetInputField } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { ToWinField } from '../../betslip/amounts/ToWinField';
import { WagerField } from '../../betslip/amounts/WagerField';
import type { BetCombination, ObpBetKey } from '../../model/bets/betIds';
import { isBoost, type ObpBetReward } from '../../model/betRewards/builderRewards';
import { decideAmount } from '../../model/decisions/betDecision';
import { findAppliedOffer } from '../../model/bets/betTerms';
import { obpActions } from '../../model/obpSlice';
import { getDecision } from '../../model/selectors/betslipSelectors';
import { RewardDrawerHeader } from './RewardDrawerHeader';
import { RewardDrawerLineItem } from './RewardDrawerLineItem';
import { findTrialReward, getTrialEntry, pressReward, type RewardTrial, startTrial } from './rewardTrial';

interface RewardDrawerProps {
  betKey: ObpBetKey;
  bet: BetCombination;
  rewards: readonly ObpBetReward[];
  /** It has gone from the screen. */
  onClosed: () => void;
}

/** All rewards that fit a bet. They can be tried here: the bet stays as it is until the customer keeps one. */
export function RewardDrawer({ betKey, bet, rewards, onClosed }: RewardDrawerProps) {
  const dispatch = useStoreDispatch();
  const decision = useStateSelector((state) => getDecision(state, betKey));
  const navigation = useRewardDrawerModalNavigation(onClosed);
  // The legs are copied first because sort works in place and the array belongs to the bet.
  // Sorting makes the text independent of order, so the same legs in another order keep the trial.
  const legs = [...(bet.legs ?? [])].sort().join();
  // The initialiser runs once per mount, so a later change of the rewards or the decision doesn't
  // overwrite a trial on the same legs.
  const [tried, setTried] = useState(() => ({ legs, trial: startTrial(rewards, decision) }));
  /** On other legs the bet is as the customer left it: what they have tried isn't meant for those. */
  const getTrial = (latestTried: typeof tried) =>
    latestTried.legs === legs ? latestTried.trial : startTrial(rewards, decision);
  // After a change of legs this is worked out afresh on each render, until the first change stores
  // a trial under the new legs.
  const trial = getTrial(tried);
  // An amount that is still being written arrives with the press on a button.
  const latest = useRef(tried);
  // The ref is set at once, whereas the state shows the new trial only from the next render. A
  // second change in the same event thus builds on the first instead of replacing it.
  function change(next: RewardTrial) {
    latest.current = { legs, trial: next };
    setTried(latest.current);
  }
  const write = (inputField: BetInputField) => (text: string) =>
    change(decideAmount(getTrial(latest.current), { inputField, text }, bet));
  // The flush has to come first: it passes a pending amount through write, and the press then adds
  // its reward to a trial that already holds that amount.
  function choose(reward: ObpBetReward) {
    flushAmounts();
    change(pressReward(getTrial(latest.current), reward));
  }
  // The trial is read after the flush, so an amount typed just before the press is kept too. If
  // the tried reward is no longer among the rewards, nothing is dispatched.
  function addReward() {
    flushAmounts();
    const kept = getTrial(latest.current);
    const chosen = findTrialReward(rewards, kept);
    if (chosen) dispatch(obpActions.keepTrial({ betKey, id: chosen.id, amount: kept.amount }));
  }
  const entry = getTrialEntry(trial, bet, rewards);
  const selected = findTrialReward(rewards, trial);
  return (
    <RewardsDrawerFrame
      navigation={navigation}
      header={
        <RewardDrawerHeader
          betKey={betKey}
          bet={bet}
          boostedOdds={findAppliedOffer({ ...bet, appliedRewardId: selected?.id })?.edgePrice}
        />
      }
      inputs={
        <Row gap="siblingSpace">
          <WagerField
            entry={entry?.WAGER}
            hasBonusBet={selected?.type === 'BONUS_BET'}
            onChangeText={write(BetInputField.WAGER)}
          />
          <ToWinField
            entry={entry?.TO_WIN}
            isBoosted={selected !== undefined && isBoost(selected)}
            onChangeText={write(BetInputField.TO_WIN)}
          />
        </Row>
      }
      hasReward={selected !== undefined}
      onAddReward={addReward}
      onDropReward={() => dispatch(obpActions.removeReward({ betKey }))}
    >
      {Object.keys(rewardLists).map((type) => {
        // Groups follow the key order of rewardLists, and a reward whose type is no key there gets
        // no row. A type without rewards gets no heading either.
        const ofType = rewards.filter((reward) => reward.type === type);
        const [first] = ofType;
        if (!first) return null;
        return (
          <Column key={type} accessibilityRole="radiogroup">
            <RewardButtonGroupHeading
              reward={{ type: first.type }}
              onInfoIconInteraction={() => navigation.onInfoIconInteraction(first.id)}
            />
            {ofType.map((reward) => (
              <RewardDrawerLineItem
                key={reward.id}
                reward={reward}
                isSelected={reward === selected}
                wager={entry?.WAGER.decimal}
                onPress={() => choose(reward)}
              />
            ))}
          </Column>
        );
      })}
    </RewardsDrawerFrame>
  );
}
